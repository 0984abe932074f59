// What to do about a finding, for the player and for whoever mends the code. `diagnosis.test.ts` sees that the files exist.
import type { DoctorFindingId } from './perfDoctor';

/**
 * One finding's advice, split by reader: `tryNow` speaks to the player at the machine, while
 * `codeFix` and `files` speak to whoever changes the code.
 */
interface SystemAdvice {
  /**
   * Separate steps, each a full sentence that can be shown alone; some findings have one and
   * others two.
   */
  tryNow: string[];
  codeFix: string;
  /**
   * Paths starting at `src/`. They are plain strings that the compiler can't follow, so a moved or
   * renamed file has to be changed here by hand.
   */
  files: string[];
}

/**
 * Paths that several findings share are named once, so that a move is mended in one place.
 * `GOVERNOR` also stands inside the `codeFix` sentence of `high-dpi`, which therefore follows
 * along.
 */
const PROFILE = 'src/game/settings/graphics.ts';
const GOVERNOR = 'src/render/pacing/governor.ts';
const RENDERER = 'src/render/worldRenderer.ts';
const LOADERS = 'src/render/assets/loaders.ts';

/**
 * Keyed by the whole union of finding ids: a new id in `perfDoctor` without advice here, or a
 * leftover key that the union lacks, fails the type check.
 */
const SYSTEM_ADVICE: Record<DoctorFindingId, SystemAdvice> = {
  'hardware-acceleration': {
    tryNow: [
      'Enable browser hardware acceleration, restart the browser, and update the GPU driver.',
      'On Windows, set the browser to High performance under Settings > System > Display > Graphics.',
    ],
    codeFix:
      'Keep software renderer detection mapped to the low graphics tier and avoid effects that bypass that tier.',
    files: ['src/game/settings/device.ts', PROFILE],
  },
  'integrated-gpu': {
    tryNow: [
      'If the machine has a gaming GPU, set the browser to High performance in Windows graphics settings and restart it.',
      'Retest in the desktop app, which already requests the high-performance GPU.',
    ],
    codeFix: 'Keep the integrated GPU path within the current graphics budget and LOD limits.',
    files: [PROFILE, GOVERNOR],
  },
  'high-dpi': {
    tryNow: [
      'Retest on Low graphics. A large improvement confirms pixel cost as the primary bottleneck.',
      'Reduce browser zoom or display scaling only as a temporary confirmation step.',
    ],
    codeFix: `Tune dynamic resolution through ${GOVERNOR}. Do not add a second resolution governor.`,
    files: [GOVERNOR, PROFILE],
  },
  'forced-high-graphics': {
    tryNow: ['Remove the forced gfx query or select Auto or Low graphics and rerun the scan.'],
    codeFix: 'Keep new cosmetic work behind the shared graphics tier and render budget.',
    files: [PROFILE, GOVERNOR],
  },
  'low-memory': {
    tryNow: ['Close other tabs and applications, then reload and rerun the scan on Low graphics.'],
    codeFix:
      'Release decoded asset caches after extraction, keep world assets in the deferred preload lane, and avoid retaining cloned textures.',
    files: ['src/render/assets/preloads.ts', LOADERS],
  },
  'browser-stalls': {
    tryNow: ['Disable extensions for localhost and rerun the scan in a clean browser profile.'],
    codeFix: 'Enable the local dev trace, find the nearest named main-thread scope, then split or defer it.',
    files: ['src/game/perf/monitor/devTrace.ts', 'src/game/start/frame.ts'],
  },
  'heap-pressure': {
    tryNow: ['Reload the game, close other tabs, and compare a fresh 15-second scan.'],
    codeFix:
      'Inspect long-lived caches and per-frame allocation. Reuse scratch arrays and vectors in renderer hot paths.',
    files: [RENDERER, LOADERS],
  },
  'context-loss': {
    tryNow: ['Switch to Low graphics, update the GPU driver, and restart the browser.'],
    codeFix:
      'Reduce peak GPU memory and upload bursts. Verify context restoration does not recreate duplicate resources.',
    files: [RENDERER, LOADERS],
  },
};

/**
 * Narrows a loose string to a finding id, with the table itself as the list of ids.
 * `Object.hasOwn` rather than `in`, because `in` would also accept inherited names such as
 * `toString`.
 */
export const isDoctorFinding = (id: string): id is DoctorFindingId => Object.hasOwn(SYSTEM_ADVICE, id);

/**
 * Needs no fallback, since the parameter type admits only keys of the table; a loose string goes
 * through `isDoctorFinding` first. The entry itself is returned, not a copy, so a caller that
 * changed its arrays would change the advice for everyone.
 */
export const systemFindingAdvice = (id: DoctorFindingId): SystemAdvice => SYSTEM_ADVICE[id];

/**
 * Unlike `SystemAdvice` it has no steps for the player, but a `label` that names the bucket in
 * readable words.
 */
interface SceneAdvice {
  label: string;
  fix: string;
  files: string[];
}

/**
 * Keyed by plain strings, so the compiler neither reports a missing category nor warns that a
 * lookup may find nothing. `sceneBucketAdvice` checks for the key before it reads.
 */
const SCENE_ADVICE: Record<string, SceneAdvice> = {
  terrain: {
    label: 'ground',
    fix: 'Draw near ground in fewer, larger chunks, and let the far ground take over sooner.',
    files: ['src/render/terrain/ground.ts'],
  },
  far: {
    label: 'far land',
    fix: 'Merge far tiles, and let more of what stands on the hills come from the sprite atlas.',
    files: ['src/render/terrain/farGround.ts', 'src/render/terrain/impostors/farSprites.ts'],
  },
  water: {
    label: 'water',
    fix: 'Merge the sheets of neighbouring zones, and hide those behind the hills.',
    files: ['src/render/terrain/water/createWaterView.ts'],
  },
  foliage: {
    label: 'trees and bushes',
    fix: 'Shorten the reach of small plants, and share parts between models so that they fall into one batch.',
    files: ['src/render/terrain/plants/foliageManager.ts'],
  },
  grass: {
    label: 'grass',
    fix: 'Grow the meadow in larger squares, and thin it out sooner with the distance.',
    files: ['src/render/terrain/plants/grassChunkStreamer.ts'],
  },
  props: {
    label: 'towns and scenery',
    fix: 'Merge what never moves into one mesh a material, and draw repeated things as instances.',
    files: ['src/render/dressing/dressing.ts', 'src/render/zoneFeatures.ts'],
  },
  dungeon: {
    label: 'halls',
    fix: 'Cast more of the hall into its few big meshes, and hide the rooms that no door shows.',
    files: ['src/render/interiors/interiorBuilder.ts'],
  },
  sky: {
    label: 'sky',
    fix: 'Paint what the sky shows in the dome itself instead of in things of their own.',
    files: ['src/render/look/sky.ts'],
  },
  weather: {
    label: 'weather',
    fix: 'Keep all drops of a kind in one cloud of points, and let the governor thin it.',
    files: ['src/render/look/weather.ts'],
  },
  vfx: {
    label: 'spell effects',
    fix: 'Draw effects from the shared pools, and cap how many may play at once.',
    files: ['src/render/vfx/spellEffects.ts'],
  },
  ui3d: {
    label: 'marks on the ground',
    fix: 'Reuse the marks of the pool, and hide those that are faded out.',
    files: ['src/render/overlay/groundMarks.ts'],
  },
  prewarm: {
    label: 'things being made ready',
    fix: 'Nothing that is only made ready should be drawn after it was: see that each group is taken out again.',
    files: ['src/render/pacing/prewarm/zonePrewarm.ts'],
  },
};

/**
 * The colon belongs to the prefix: a category that is just `entity` doesn't match and gets the
 * general advice.
 */
const ENTITY = 'entity:';

/**
 * Answers every string, from the narrowest case to the widest: entity buckets by prefix, then
 * known categories, then general advice.
 */
export function sceneBucketAdvice(category: string): SceneAdvice {
  // What follows the prefix goes into the label: `entity:mob` loses its first 7 characters and
  // becomes "mob entity views". All such buckets share one fix and one list of files.
  if (category.startsWith(ENTITY))
    return {
      label: `${category.slice(ENTITY.length)} entity views`,
      fix: 'Reuse character rigs, avoid rebuilding views, and move distant actors through the existing crowd LOD bands before reducing gameplay information.',
      files: ['src/render/views.ts', 'src/render/characters/', 'src/render/characters/lodPlan.ts'],
    };
  // Own keys only, or a category called `constructor` would return a built-in function instead of
  // advice.
  if (Object.hasOwn(SCENE_ADVICE, category)) return SCENE_ADVICE[category];
  // A category without an entry keeps its raw name as label, so a new bucket still shows up under
  // a name that can be searched for.
  return {
    label: category,
    fix: 'Inspect this scene bucket for unshared materials, repeated uninstanced meshes, missing culling, or work performed while its subtree is hidden.',
    files: [RENDERER],
  };
}

/**
 * The two calls at the end reach the advice that stands in no table: the bare prefix takes the
 * entity branch, and the empty string falls through to the general one. Paths named by several
 * entries come out several times, as `RENDERER` does, and `src/render/characters/` is a folder, so
 * a check of the list has to accept both.
 */
export const allAdvisedFiles = (): string[] =>
  [
    ...Object.values(SYSTEM_ADVICE),
    ...Object.values(SCENE_ADVICE),
    sceneBucketAdvice(ENTITY),
    sceneBucketAdvice(''),
  ].flatMap(({ files }) => files);
