export const worldMessages = {
  invalidRequest: 'That is not a valid request.',
  cannotDoThat: "You can't do that right now.",
  unknownAbility: "You don't know that ability.",
  noSuchTarget: 'There is no such target.',
  skinNotOwned: "You don't own that skin.",
  notEarned: 'You have not earned that.',
  heroicSet: 'Dungeon difficulty set to Heroic.',
  normalSet: 'Dungeon difficulty set to Normal.',
  corpseGone: 'Your body is gone. Only the Pale Keeper can bring you back now.',
  noHealerNear: 'The Pale Keeper is not near.',
  resurrectionSickness: 'Resurrection Sickness',
  unstuckSickness: 'Unstuck Sickness',
} as const;

/** What is refused here, and obeyed elsewhere. */
export const closedMessages = {
  online: 'That needs an online realm.',
  profile: 'That belongs to another game profile.',
} as const;
