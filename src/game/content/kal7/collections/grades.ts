export const KAL7_GRADE_KEYS = ['common', 'uncommon', 'rare', 'epic', 'legendary', 'mythic'] as const;
export type Kal7GradeKey = (typeof KAL7_GRADE_KEYS)[number];

/** From this grade on a find waits until its finder has seen and taken it. */
export const KAL7_CONFIRMED_GRADE = 4;
export const KAL7_FUSION_COPIES = 4;
export const KAL7_FUSION_CHANCE = 0.2;

/** Finds that may wait at one time. */
export const KAL7_PENDING_LIMITS = { mount: 128, spirit: 256 } as const;
/** In one command. */
export const KAL7_MOST_FUSIONS = 25_000;
export const KAL7_HIGHEST_FUSED_GRADE = 5;
/** Lent for the lesson of fusing, in the ledger of rewards. */
export const KAL7_SPIRIT_REPLICA = 'bound-spirit-replica';
