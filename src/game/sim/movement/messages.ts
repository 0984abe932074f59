export const movementMessages = {
  falling: 'Falling',
  drowning: 'Drowning',
  fatigue: 'Fatigue',
  tiring: 'You are too far from shore and growing tired.',
  followStopped: 'You stop following.',
  followNobody: 'There is no one to follow.',
  followInCombat: 'You stop following - you are in combat.',
  followTooFar: '{name} is too far away to follow.',
} as const;
