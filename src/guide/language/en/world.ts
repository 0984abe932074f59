/** Regions, quests and dungeons. */
export const worldTexts = {
  'guide.ostravel.world.lead':
    'The campaign leads through {regions} regions, one after the other. Each ends at a gate that opens once its story is told.',
  'guide.ostravel.world.levels': 'Levels {first} to {last}',
  'guide.ostravel.world.city': 'City',
  'guide.ostravel.world.people': 'People',
  'guide.ostravel.world.creatures': 'Creatures',
  'guide.ostravel.world.metals': 'Metals',
  'guide.ostravel.world.quests': 'Quests',
  'guide.ostravel.world.mapAlt': 'Map of {region}',

  'guide.ostravel.world.land.vale': 'River valley',
  'guide.ostravel.world.land.marsh': 'Marsh',
  'guide.ostravel.world.land.gale': 'Windy highland',
  'guide.ostravel.world.land.dusk': 'Twilight woods',
  'guide.ostravel.world.land.cave': 'Rocky hollow',
  'guide.ostravel.world.land.haunt': 'Haunted ground',
  'guide.ostravel.world.land.peaks': 'Mountains',
  'guide.ostravel.world.land.fen': 'Fen',
  'guide.ostravel.world.land.jungle': 'Jungle',
  'guide.ostravel.world.land.desert': 'Desert',
  'guide.ostravel.world.land.volcano': 'Volcano',
  'guide.ostravel.world.land.ember': 'Scorched land',
  'guide.ostravel.world.land.frost': 'Snowfields',
  'guide.ostravel.world.land.night': 'Land of night',

  'guide.ostravel.world.region.m01-vila-do-vau':
    'A village at a ford that has never locked its doors, until the wolves came down to the water at noon. Every journey begins on its square, close to the first of the sparks.',
  'guide.ostravel.world.region.m02-trilha-dos-juncos':
    'A causeway through reeds and slow water, on which laden carts vanish between one flood post and the next. An old gate joins it to the ford, and beyond the hanging bridge the forest begins.',
  'guide.ostravel.world.region.m03-bosque-do-vale':
    'An old forest that fell silent when its first tree was cut down for the sake of a straight road. Hunters live here who trust nobody that arrives by it, and homeless spirits who would like to go with you.',
  'guide.ostravel.world.region.m04-ruinas-da-encosta':
    'A city on terraces, with a gate that somebody opened from the inside. What it stands on is older than its walls, and has been sawn through.',
  'guide.ostravel.world.region.m05-clareira-da-fenda':
    'The ground tore open here in a single night, and the dead got up to look. Most of them are only curious, which makes them no easier to send home.',
  'guide.ostravel.world.region.m06-criptas-de-pedra-vela':
    'Candles burn along the stairs of these crypts, one for each of the dead. Lately they have been going out, and those who knew the way down went first.',
  'guide.ostravel.world.region.m07-galerias-do-ossario':
    'In these galleries of bone somebody weighs what people were buried with, and writes a label for it. One of the doors has snow on its threshold.',
  'guide.ostravel.world.region.m08-fortaleza-de-brumapedra':
    'A fortress in the fog, besieged by the dead, who never tire of drumming. Its commander wears his gloves indoors, and has a reason.',
  'guide.ostravel.world.region.m09-pantano-das-lanternas':
    'Lanterns mark the one safe channel through this fen, and lately there are more of them than the lamplighter has lit. Follow the wrong one, and you meet the barges.',
  'guide.ostravel.world.region.m10-charcos-do-rei-bog':
    'A drowned valley, ruled from its bottom by a king who has had no company for a hundred years. Whoever wants to pass pays him with a light.',
  'guide.ostravel.world.region.m11-mangue-das-sanguessugas':
    'Warm, still water between roots as high as houses, with sunken barges in it and something very large lying on top of them. The lamplighter Ada has gone ahead, as always.',
  'guide.ostravel.world.region.m12-porto-dos-juncos':
    'A harbor city without any trade, since a ship that stands in nobody’s book has taken all its berths. She sails with the next spring tide.',
  'guide.ostravel.world.region.m13-dunas-de-vidro':
    'Where a false noon burned for the length of a breath, the sand has melted to glass that still holds the shadows. Water is scarce here, and some people charge for shade.',
  'guide.ostravel.world.region.m14-necropole-de-akhet':
    'The tombs of a whole people, whose kings have begun to talk at night. One of them has been made an offer.',
  'guide.ostravel.world.region.m15-caldeira-de-cinerita':
    'A volcano asleep under a thin crust, to be crossed only in somebody else’s footsteps. On its slope the best smith in the world is hammering as slowly as he can.',
  'guide.ostravel.world.region.m16-forja-do-sol-partido':
    'A forge the size of a city, in which hundreds of people are making a sun. None of them is a prisoner, and that makes it harder.',
  'guide.ostravel.world.region.m17-tundra-dos-uivos':
    'Wolves and reindeer flee side by side across this snow, and everything has two shadows. Bring wool, and step aside for whoever is in a hurry.',
  'guide.ostravel.world.region.m18-passo-do-jarl':
    'A pass whose gate once stayed shut on those who were freezing before it. Its jarl has not slept well since, and a storm locks the way north.',
  'guide.ostravel.world.region.m19-veu-da-noite':
    'It is always the hour before morning here, and clocks do not take the last step. People find each other along a thread, and sometimes a child is laughing.',
  'guide.ostravel.world.region.m20-bastilha-do-eclipse':
    'A small town with yellow windows, kept tidy through twelve winters for people who have not woken up yet. Above its lantern tower the sun is being covered, stone by stone.',

  'guide.ostravel.quests.lead':
    'Every quest of the campaign, in the order in which you meet them. Nothing here tells you how the story ends.',
  'guide.ostravel.quests.catalog': 'How many there are',
  'guide.ostravel.quests.group.main': 'Main story',
  'guide.ostravel.quests.group.side': 'Side quests',
  'guide.ostravel.quests.group.repeatable': 'Repeatable quests',
  'guide.ostravel.quests.campaign.title': 'How the campaign goes',
  'guide.ostravel.quests.campaign.body':
    'The main story is one chain: each of its quests follows the one before, and the last of a region opens the road to the next. It alone gives you enough experience to keep up with the land. Side quests are short errands for the people whom you meet on the way, and can be done in any order.\nRepeatable quests are the daily orders at the notice board of each region. They come back every day, and each time the board picks {boardPicks} of its tasks for you.',
  'guide.ostravel.quests.objectives.title': 'What you will be asked to do',
  'guide.ostravel.quests.objectives.body':
    'Fights are only a part of it. You follow tracks, mend what is broken, carry messages, hold a place until help comes, and walk beside people who must arrive unharmed. The things and enemies that belong to your quest are yours alone, and nobody can take them from you.\nSome steps are lessons. They wait until you have done the thing yourself, such as drinking a potion or forging a piece, and they bring along whatever it uses up.',

  'guide.ostravel.dungeons.lead':
    'Some dungeons stand open to everybody, and others belong to the campaign and open with a ticket.',
  'guide.ostravel.dungeons.open': 'Open dungeons',
  'guide.ostravel.dungeons.openBody': 'In the lands of Classic. No ticket needed.',
  'guide.ostravel.dungeons.ticketed': 'Ticketed dungeons',
  'guide.ostravel.dungeons.ticketedBody':
    'They have no door of their own. Where a quest of the campaign sends you into one, it begins as soon as you reach the place. You go in alone, and it takes {cost} of your daily tickets. You have {cap} of them, and they are filled up every day at {hour}:00 UTC. These quests of the main story need no ticket: {freeQuests}. Combat power is one number for your health, attack, defense and aim: compare yours, in the character window ([[key:char]]), with what is recommended. You can go in with less.',
  'guide.ostravel.dungeons.ticketName': 'Trial {tier}',
  'guide.ostravel.dungeons.ticketMeta': 'Level {level}, rated for {players} players',
  'guide.ostravel.dungeons.recommended': 'Recommended combat power: {power}',
} as const;
