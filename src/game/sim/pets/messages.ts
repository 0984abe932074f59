/** The pets' sentences that the client never asks for by key; the others are in `world/keyedMessages.ts`. */
export const petMessages = {
  cannotTame: 'You cannot tame that.',
  onlyBeasts: 'Only beasts can be tamed.',
  tooStrong: 'That beast is too strong to tame.',
  tooHighLevel: 'That beast is too high level for you to tame.',
  dungeonCreature: 'You cannot tame dungeon creatures.',
  alreadyHasPet: 'You already have a pet.',
  tamed: '{name} is now your loyal companion.',
  noPetToAsk: 'You do not have a pet.',
  status: '{unit}, level {level} {family}: {health}/{maxHealth} health.',
  statusDead: '{unit}, level {level} {family}, is dead.',
  mustCalm: 'Your beast must calm before building Ferocity again.',
  cannotReach: 'Your pet cannot reach that target.',
  crashes: '{unit} crashes into the battle.',
} as const;

export const SUMMON_COLOR = '#b894ff';
