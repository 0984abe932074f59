export const movementMessages = {
  falling: 'Falling',
  drowning: 'Drowning',
  fatigue: 'Fatigue',
  lava: 'Lava',
  tiring: 'You are too far from shore and growing tired.',
  followStopped: 'You stop following.',
  followNobody: 'There is no one to follow.',
  followInCombat: 'You stop following - you are in combat.',
  followTooFar: '{player} is too far away to follow.',
} as const;
