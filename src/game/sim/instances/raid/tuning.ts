// The numbers of the king's fight. Seconds and yards, unless a name says otherwise.

export const BOSS = 'nythraxis_scourge_of_thornpeak';
export const WARDSTONE = 'bastion_ward_stone';
export const ROYAL_GUARD = 'nythraxis_skeleton_warrior';
export const COMPANION = 'brother_aldric_raid';
/** Each in his own place beside the king. */
export const SPIRITS = [
  { templateId: 'nythraxis_heroic_warrior_add', x: -8, z: 8 },
  { templateId: 'nythraxis_heroic_priest_add', x: 0, z: 10 },
  { templateId: 'nythraxis_heroic_rogue_add', x: 8, z: 8 },
] as const;

/** Cast bars that belong to no ability. */
export const CAST_RAGE = 'nythraxis_deathless_rage';
export const CAST_SPIRITS = 'nythraxis_heroic_summon';
export const CAST_WARD = 'nythraxis_ward_channel';

export const PARTICIPANT_RADIUS = 260;
export const ADD_THREAT = 749;

export const PHASE = {
  transitionAt: 0.6,
  transitionSeconds: 18,
  stunMargin: 1,
  /** How far before his seat the companion stops. */
  companionStop: 20,
  introGap: 3,
  lineGap: 3,
} as const;

export const GRAVEBREAKER = {
  first: 8,
  every: 12,
  afterTransition: 3,
  /** At least so long before the blow he raises his blade. */
  warning: 1.5,
  radius: 12,
  halfAngle: Math.PI / 3,
  factor: 1,
} as const;
export const RAISE_FALLEN = { first: 30, every: 45, places: [-12, 12], ahead: 16 } as const;
export const SOUL_REND = {
  first: 8,
  every: 25,
  retry: 3,
  seconds: 6,
  shareRadius: 8,
  normal: { marks: 2, share: 1 },
  heroic: { marks: 4, share: 1.5 },
} as const;
export const RAGE = {
  first: 20,
  every: 60,
  cast: 16,
  lockout: 20,
  stun: 10,
  channel: 5,
  breakDistance: 6,
  /** Of the victim's whole health. On normal a shield may still save him. */
  normal: 1,
  heroic: 5,
} as const;
export const FINAL_STAND = { at: 0.2, seconds: 600, haste: 1.45 } as const;
export const DREAD_CURSE = { every: 10, step: 0.15, most: 10, seconds: 25 } as const;
export const SPIRIT_CHANNEL = 3;
/** A skill that may not start yet is tried again. */
export const RETRY = 1;
