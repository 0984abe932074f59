import { riftTales } from '../../../content/instances/rifts/riftTales';

export const riftMessages = {
  ...riftTales,

  tooLow: 'Only adventurers of level 20 or higher may enter this rift.',
  stillFighting: 'Your party is still in combat. The dead may re-enter once the fighting stops.',
  notWhileDead: 'You cannot enter a rift while dead.',
  alreadyCleared: 'This rift has already been cleared by {names}.',
  anotherParty: 'another party',
  unstable: 'All rifts are unstable right now. Try again soon.',
  notInside: 'You are not in a rift.',
  leaveFirst: 'You must leave this place first.',

  stepThrough: 'You step through the rift into {floor}.',
  descend: 'You descend deeper into {floor}.',
  leave: 'You step out of the rift.',
  wayDown: 'The way down tears open.',
  wayHome: 'The rift shudders. A way home tears open behind the fallen.',

  pylonLit: 'A pylon wakes. {lit} of {total} are lit.',
  pylonsLit: 'The last pylon wakes. The way stirs.',
  runesOut: 'The runes fall dark. They wake in their order, from the way in toward the dais.',
  runesLit: 'The last rune wakes. The way stirs.',
  sigilReached: 'The sigil flares under your feet. The way stirs.',
  socketsShut: 'The sockets grind shut. The way stirs.',
  pylonsLeft: 'All are slain, yet the way down stays shut. Walk up to each pylon to wake it.',
  runesLeft: 'All are slain, yet the way down stays shut. Step on the runes in order, from the way in toward the dais.',
  sigilLeft: 'All are slain, yet the way down stays shut. Slide across the ice until you stop on the sigil.',
  bouldersLeft:
    'All are slain, yet the way down stays shut. Walk against the boulders to push them into their sockets.',
  gateOpens: 'The gate grinds open.',
  orbWakes: "The pentagram's flame gutters out. Something wakes on the altar.",

  moltenRift: 'Molten Rift',
  rollingBoulder: 'Rolling Boulder',
  deathZone: 'Death Zone',

  moveToChest: 'Move closer to the chest.',

  tearsOpen: 'A {tier}-rank rift tears open in {zone}!',
  /** Of a rank that is spoken with a vowel. */
  tearsOpenAn: 'An {tier}-rank rift tears open in {zone}!',
  sealed: 'The {tier}-rank rift in {zone} has been sealed.',
  collapses: 'The {tier}-rank rift in {zone} collapses.',
  raceWon: '{names} won the {tier}-rank Rift race in {seconds}s!',
  aParty: 'A party',

  notRiftGear: 'That is not rift gear.',
  fullyUpgraded: 'That piece cannot be upgraded any further.',
  needsEssence: 'You need {count} Rift Essence for that.',
  invalidStat: 'Rift gear cannot be enchanted with that.',
  invalidGem: 'You have no such Rift gem.',
  socketsFull: 'All its sockets are filled.',
  upgraded: '{item} is now at upgrade {level} of {most}.',
  enchanted: '{item} has been enchanted.',
  socketed: '{gem} now sits in {item}.',
} as const;

/** Lines about a floor, by what they tell. */
export const RIFT_COLORS = {
  solved: '#adf',
  orb: '#f97',
  travel: '#b9f',
  lore: '#d9c7ff',
  home: '#fd7',
  portal: '#d9f',
  sealed: '#9f9',
  collapsed: '#a9c',
  race: '#ffd76a',
} as const;
