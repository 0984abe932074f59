/** What stands round every page of the guide. */
export const frameTexts = {
  'guide.brand': 'Ostravel',
  'guide.docTitle': '{page} · {brand} Wiki',
  'guide.tagline': 'How to begin, and everything worth looking up, read from the game itself.',

  'guide.nav.home': 'Player Guide',
  'guide.nav.how-to-play': 'How to Play',
  'guide.nav.classes': 'Classes',
  'guide.nav.gear': 'Gear',
  'guide.nav.companions': 'Companions',
  'guide.nav.world': 'Regions',
  'guide.nav.quests': 'Quests',
  'guide.nav.dungeons': 'Dungeons',
  'guide.nav.faq': 'Questions',

  'guide.group.begin': 'Begin',
  'guide.group.character': 'Character',
  'guide.group.world': 'World',
  'guide.group.help': 'Help',

  'guide.description.home': 'Learn to play Ostravel, and look up its classes, regions, quests, gear and dungeons.',
  'guide.description.how-to-play':
    'First steps in Ostravel: controls, fighting, the first quest, and what happens when you die.',
  'guide.description.classes': 'Every class of Ostravel with its weapon, its reach and all of its skills.',
  'guide.description.gear':
    'What each rank of gear costs to forge, where its metal is mined, and what enhancing risks.',
  'guide.description.companions':
    'Mounts and spirits in Ostravel: how they are called, at what odds, and what fusing them does.',
  'guide.description.world': 'Every region of the campaign with its levels, people, creatures, metals and quests.',
  'guide.description.quests':
    'Every quest of Ostravel: the main story, the errands, and the daily orders of the notice boards.',
  'guide.description.dungeons': 'Where the dungeons of Ostravel are entered, what a ticket opens, and for whom.',
  'guide.description.faq': 'Answers about accounts, saving, playing with friends, speed and more.',

  'guide.play': 'Play',
  'guide.skip': 'Skip to the page',
  'guide.menu.open': 'Menu',
  'guide.menu.label': 'Pages',

  'guide.search.label': 'Search the wiki',
  'guide.search.placeholder': 'Search',
  'guide.search.noResults': 'No results in the KAL7 wiki. Try another word.',
  'guide.search.typePage': 'Page',
  'guide.search.typeClass': 'Class',
  'guide.search.typeAbility': 'Skill',
  'guide.search.typeZone': 'Region',

  'guide.language.label': 'Language',
  'guide.language.select': 'Choose a language',

  'guide.breadcrumb.label': 'Where you are',
  'guide.breadcrumb.home': 'KAL7 Wiki',
  'guide.seq.label': 'Read on',
  'guide.seq.prev': 'Before this',
  'guide.seq.next': 'Read next',
  'guide.toc.heading': 'On this page',

  'guide.notFound.title': 'This page does not exist',
  'guide.notFound.body':
    'The address may be old, or have a letter too many. Search for what you had in mind, or begin at the front.',
  'guide.notFound.search': 'Search the wiki',
  'guide.notFound.home': 'To the front page',
} as const;
