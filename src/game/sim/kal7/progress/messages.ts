import type { Kal7Refusal } from '../combat/attacks';

/** The page adds all of these to what it can translate. */
export const kal7Messages = {
  cannotNow: 'You cannot do that right now.',
  unknownItem: 'Unknown item.',
  alreadyEquipped: 'Already equipped.',
  starterEquipped: 'Starter weapon equipped.',
  wrongClass: 'Your class cannot use this.',
  levelNeeded: 'You must be level {n} to equip that.',
  tooYoungToDrink: 'You must be level {n} to drink that.',
  equipped: '{name} equipped.',
  unequipped: 'Equipment removed.',
  gaugeNotFull: 'Your Ultimate gauge is not full.',
  tooFar: 'Too far away.',
  alreadyOwned: 'You own that already.',
  notEnoughMoney: "You can't afford that.",
  materialsRequired: 'You lack the materials for that.',
  wayShut: 'Your story has not opened this way yet.',
  // As the portals between the campaign's maps put it.
  returned: 'Returned to {name}.',
  escortLost: 'Your escort is lost. Wait at the place where you met for another try.',
  questAccepted: '{name} accepted.',
  clueFound: '{name}: clue {n} of {m}.',
  allCluesFound: '{name}: all clues found. Return to the giver.',
  cluesLeft: 'Inspect the remaining clues: {n}.',
  questComplete: '{name} complete.',
  questDone: 'You have already finished this task.',
  nothingHere: 'Nothing to do here.',
  journeyGivenUp: 'Auto Journey has stopped after three deaths in a row. Better gear will help.',
  noTickets: 'No KAL7 dungeon tickets remain. Daily reset: 05:00.',
} as const;

export const kal7SkillRefusals: Readonly<Record<Kal7Refusal, string>> = {
  'unknown-skill': "You don't know that skill.",
  'wrong-class': 'That belongs to another class.',
  'not-unlocked': "You haven't learned that skill yet.",
  dead: "You can't do that while dead.",
  controlled: 'You are not in control of yourself.',
  silenced: 'You are silenced.',
  'on-cooldown': 'That skill is not ready yet.',
  'on-gcd': 'You are busy.',
  'no-mp': 'Not enough mana!',
  'no-target': 'You have no target.',
  'out-of-range': 'Out of range.',
};
