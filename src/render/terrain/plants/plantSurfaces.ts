/** Surfaces that take a plant's leaf tint; all others take that of its solid parts. */
export const LEAFY: ReadonlySet<string> = new Set(['Leaves', 'Fern']);

const LEAF_GLOW: Record<string, number | undefined> = { pine: 0.22, fern: 0.3 };

/** How much sunlight comes through a model's leaves. */
export const leafGlowOf = (model: string): number => LEAF_GLOW[model.split('_')[0]] ?? 0.35;
