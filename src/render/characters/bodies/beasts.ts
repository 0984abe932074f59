// All that has no hands to fight with: beasts, spirits, elementals, things.
import { WAKING_PEAK_STRIDES } from '../../../game/content/models/strides';
import { type BodyTable, creature, lightlyTinted, rooted, untinted, variants } from './bodyRows';

/**
 * Goes in as the last argument of `creature`, whose spread comes last, so the weak tint strength
 * and the hover are added while height, clips and face stay as the row gives them.
 */
const afloat = { ...lightlyTinted, hover: 0.18 };
/**
 * The strides replace the default references of 2.5 and 7 from `asAuthored`. They come from the
 * game's own content, so the body follows when those numbers change. `untinted` works although its
 * value is undefined, because a spread copies the key and so overwrites the default 'entity'.
 */
const giant = { ...untinted, walkRef: WAKING_PEAK_STRIDES.walk, runRef: WAKING_PEAK_STRIDES.run };

/**
 * Plain rows are found by visual key, those inside `variants` by template id with a prefix:
 * `mire_prowler` is stored as `variant_mire_prowler`. A row without a fourth argument keeps the
 * full entity tint. One file may serve several rows at different sizes, as `bear_form` does at 1.6
 * and 1.7. Some of these keys are also listed in `classCompanionKeys`, so a renamed row must be
 * renamed there too.
 */
export const beastBodies: BodyTable = {
  mob_wolf: creature('wolf', 1.15, [0.04, 0.1, 0.2]),
  greyjaw: creature('greyjaw', 1.3, [0.04, 0.1, 0.2]),
  mob_boar: creature('wild_boar', 1.2, [0, 0.16, 0.27]),
  mob_bear: creature('bear_form', 1.6, [0, 0.14, 0.36]),
  // A player's own blow mustn't keep him waiting as a bear's may.
  form_bear: creature('bear_form', 1.7, [0, 0.14, 0.36], { ...untinted, attackTimeScale: 1.35 }),
  form_cat: creature('cat_form', 1, [0.02, 0.08, 0.22], untinted),
  form_ghost_wolf: creature('wolf', 1.25, [0.04, 0.1, 0.2], { tint: 0xa9d4ff, tintStrength: 0.75, seeThrough: true }),
  mob_devu_cat: creature('house_cat', 0.6, [0.02, 0.08, 0.22], untinted),
  form_travel: creature('stag', 2, [0.04, 0.12, 0.28], untinted),
  mob_alpaca: creature('alpaca', 1.5, [0, 0.1, 0.24]),
  form_sheep: creature('alpaca', 1.1, [0, 0.1, 0.24], untinted),
  mob_stable_horse: creature('stable_horse', 2, [-0.08, 0.14, 0.36]),
  mob_spider: creature('spider', 1.08, [0.02, 0.1, 0.26]),
  mob_gloomshade: creature('gloomshade', 1.8, [0.08, 0.04, 0.3], { ...untinted, hover: 0.2 }),
  mob_spider_egg_sac: creature('spider_egg_sac', 1, [0.5, 0, 0.56], rooted),
  mob_training_dummy: creature('training_dummy', 1.8, [0.14, 0.04, 0.3], rooted),
  mob_elemental: creature('storm_elemental', 2.2, [0.12, 0.08, 0.34], afloat),
  mob_water_elemental: creature('water_elemental', 2, [0.2, 0.1, 0.42], lightlyTinted),
  mob_gravewing: creature('dragonevolved', 1.4, [0.04, 0.1, 0.24], { ...lightlyTinted, hover: 0.48 }),
  mob_dragonkin: creature('fire_drake', 2, [0.06, 0.2, 0.42]),
  ...variants({
    mire_prowler: creature('mire_prowler', 1.1, [0.04, 0.12, 0.24], untinted),
    mire_widow: creature('mire_widow', 1.25, [0.02, 0.1, 0.26], untinted),
    widow_hatchling: creature('widow_hatchling', 1.2, [0.02, 0.1, 0.26], untinted),
    mirefen_broodmother: creature('broodmother', 1.6, [0.08, 0.1, 0.34], untinted),
    bog_bloat: creature('bog_bloat', 1.5, [0.88, 0.25, 0.55], untinted),
    ridge_stalker: creature('ridge_stalker', 1.3, [0.04, 0.12, 0.28], untinted),
    old_cragmaw: creature('old_cragmaw', 2, [0, 0.14, 0.38], untinted),
    shardlord_kazzix: creature('shardlord', 2.6, [0.16, 0.08, 0.38], afloat),
    thunzharr_stormling: creature('stormling', 1.6, [0.04, 0.1, 0.46], afloat),
    thunzharr_waking_peak: creature('waking_peak', 2.2, [0.1, 0.12, 0.34], giant),
    voskar_emberwing: creature('emberwing', 2.3, [0.06, 0.2, 0.46], untinted),
  }),
};
