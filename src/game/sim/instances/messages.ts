export const instanceMessages = {
  exitName: '{name} Exit',
  notInside: 'You are not in a dungeon.',

  noRaidsHere: 'Raid groups cannot enter standard dungeons.',
  raidOnly: 'You must convert your party to a raid group first.',
  royalDoorSealed: 'The royal door is sealed to you.',
  royalDoorShut: 'Nythraxis is engaged — the royal door has sealed shut.',
  royalDoorHolds: 'The royal door is sealed — Nythraxis must fall first.',
  lockedToHeroic: 'You are locked to Heroic {name}.',
  lockedTo: 'You are locked to {name}.',
  resetTooSoon: 'Instances can only be reset once every 5 minutes.',
  allBusy: 'All instances of {name} are busy. Try again soon.',
  isHeroic: 'This instance is set to Heroic difficulty. Use Reset All Instances to start a fresh Normal run.',
  isNormal: 'This instance is set to Normal difficulty. Use Reset All Instances to start a fresh Heroic run.',
  needsParty: '{name} is meant for a full party of {count}. Tread carefully.',
  partyFighting: 'Your party is still in combat. You may resurrect once the fighting stops.',

  nothingToReset: 'You have no instances to reset.',
  sameDifficulty:
    'Change dungeon difficulty before resetting these instances. Empty instances reset on their own after 5 minutes.',
  someoneInside: 'You cannot reset instances while someone is still inside.',
  lootInside: 'You cannot reset instances while loot remains inside.',
  allReset: 'All instances have been reset.',
} as const;
