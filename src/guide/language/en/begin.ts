// A line break begins a new paragraph. [[quests]] is a link to that page, [[quest:…]] one to a quest, and [[key:…]] the
// key that is bound to an action. What stands in braces is filled in from the game's tables.

/** The front page, and how one begins. */
export const beginTexts = {
  'guide.ostravel.home.eyebrow': 'Player guide',
  'guide.ostravel.home.title': 'Find your feet, then find your road',
  'guide.ostravel.home.lead':
    'Wolves stand in the ford at noon, and somebody is carrying off the light. Here you learn how to go after them, and can look up whatever you meet on the way.',
  'guide.ostravel.home.play': 'Play now',
  'guide.ostravel.home.learn': 'Learn to play',
  'guide.ostravel.home.facts': 'The game in four numbers',
  'guide.ostravel.home.factClasses': 'Classes',
  'guide.ostravel.home.factMaps': 'Regions',
  'guide.ostravel.home.factQuests': 'Quests',
  'guide.ostravel.home.factCap': 'Highest level',
  'guide.ostravel.home.journey': 'One long road',
  'guide.ostravel.home.journeyBody':
    'It begins at {firstRegion}, leads through {regions} regions and ends under a darkened sun at {lastRegion}. You can walk it yourself, or let your character take the next step while you watch.',
  'guide.ostravel.home.systems': 'Which game is this?',
  'guide.ostravel.home.systemsBody':
    'Ostravel holds two games under one roof, and this wiki is about KAL7: its campaign, its forge and its companions. Classic is the other choice on the start screen, with lands, classes and rules of its own.',
  'guide.ostravel.home.pages': 'Look something up',

  'guide.ostravel.how-to-play.lead':
    'No download and no account: a minute after opening the page you stand at the ford. This is all that you need for the first evening.',

  'guide.ostravel.how-to-play.modes.title': 'Offline or online',
  'guide.ostravel.how-to-play.modes.body':
    'Offline, the whole world runs in your browser, for you alone and at once. It lasts as long as its page is open: close it, and the character is gone. Only your settings, your keys, your action bars and your last look are remembered.\nOnline, you share a realm with others. You register with a name and a password, and the realm keeps your character with everything that it owns, so you can go on from another machine.',

  'guide.ostravel.how-to-play.choosing.title': 'Choosing KAL7',
  'guide.ostravel.how-to-play.choosing.body':
    'Offline, the screen on which you choose your class has two buttons above the classes: Classic and KAL7. Take KAL7, one of its {classes} classes, a name, and enter. The page remembers the choice for the next time.\nOnline, each realm plays one of the two games, and the list of realms says which. The [[classes]] page shows how the classes differ; if you would rather not think about it, take the {firstClass}.',

  'guide.ostravel.how-to-play.moving.title': 'Moving, targeting and fighting',
  'guide.ostravel.how-to-play.moving.body':
    'Walk with [[key:forward]], [[key:back]], [[key:strafeLeft]] and [[key:strafeRight]]. Hold the right mouse button and drag to look around and to steer; the wheel brings you closer.\nPress [[key:target]] for the nearest enemy, or click it. Then [[key:attack]] begins your attack, and the number keys use the skills on your action bar. Each skill costs mana and then needs a while before you can use it again. Your blows also fill a gauge, and when it is full, your ultimate is ready.\nWalk up to a person, or to something that you need for a quest, and press [[key:interact]]. What your enemies drop is yours at once: there is no need to bend down for it.',

  'guide.ostravel.how-to-play.keys.title': 'The keys',
  'guide.ostravel.how-to-play.keys.body':
    'These are the keys with which the game comes. You can change each of them in the game menu, under Key Bindings.',
  'guide.ostravel.how-to-play.keys.action': 'What it does',
  'guide.ostravel.how-to-play.keys.key': 'Key',

  'guide.ostravel.how-to-play.devices.title': 'By touch, or with a gamepad',
  'guide.ostravel.how-to-play.devices.body':
    'On a phone or tablet your left thumb walks and your right thumb looks around. A ring of buttons in the lower right corner holds your attack and your skills, and everything else is behind the button More.\nA gamepad works as soon as you press one of its buttons. The left stick walks and the right one looks; hold a trigger and press a direction or a face button to use a skill. In windows the left stick moves from control to control.',

  'guide.ostravel.how-to-play.quest.title': 'Your first quest',
  'guide.ostravel.how-to-play.quest.body':
    'You begin on the square of {firstRegion}. Look for {firstGiver} and press [[key:interact]]: the story begins with {firstQuest}. The tracker on your screen says what comes next, and the map ([[key:map]]) shows where.\nThe first quests also teach you the rest, one thing at a time: to drink a potion, to wear what you find, and to make it stronger. All of them are on the [[quests]] page.',

  'guide.ostravel.how-to-play.auto.title': 'Auto Battle and Auto Journey',
  'guide.ostravel.how-to-play.auto.body':
    'Press [[key:toggleAutoBattle]], and your character clears the ground around the spot where they stand. They choose their own skills, drink potions when they run low, and come back to that spot when nothing is left. Walk with your own keys and they obey at once; let go, and they defend the place to which you have led them.\nAuto Journey goes further. Start it in the quest tracker, and your character walks the road, talks to people, gathers and fights through the story. It waits for you where only you can decide: at lessons, in the workshop, and when goods have to be handed in.',

  'guide.ostravel.how-to-play.dying.title': 'Dying, and coming back',
  'guide.ostravel.how-to-play.dying.body':
    'Everybody dies now and then, and it costs you neither gear nor experience. Release your spirit and you wake in the graveyard of the region. Run back to your body, and you stand up beside it with a part of your health.\nIf it lies among too many enemies, speak to the Pale Keeper at the graveyard instead. You are back at once, but after your first few levels that leaves you weak for a while.',
} as const;
