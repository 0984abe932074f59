export const KAL7_GRADE_KEYS = ['common', 'uncommon', 'rare', 'epic', 'legendary', 'mythic'] as const;
export type Kal7GradeKey = (typeof KAL7_GRADE_KEYS)[number];

/** From this grade on a find waits until its finder has seen and taken it. */
export const KAL7_CONFIRMED_GRADE = 4;
export const KAL7_FUSION_COPIES = 4;
export const KAL7_FUSION_CHANCE = 0.2;
