// The timeline of a Sentence at its target: how large and how dense each of its layers is at each moment.
import { SENTENCE } from '../../../../game/content/abilities/power';
import { clamp01 } from '../../../../game/content/shared/numbers';
import { ease } from '../base/timing';

// Seconds.
export const BURST_AT = 0.24;
const IMPACT = 0.9;
/** The cataclysm outlasts all else. */
const FULL_IMPACT = 1.1;

const LAYERS = [
  'vortex',
  'eye',
  'iris',
  'flash',
  'crown',
  'wave',
  'secondaryWave',
  'pillar',
  'sparks',
  'residue',
  'souls',
] as const;
/** Only at full Condemnation: when each begins to fade and in how long, its density, its size and growth, and its size at rest. */
const CATACLYSM = {
  cataclysmCore: { from: 0.5, over: 0.4, density: 0.9, size: 0.45, growth: 3.2, still: 2.4 },
  detonationFlash: { from: 0.34, over: 0.36, density: 0.9, size: 1.2, growth: 5.5, still: 4.5 },
  cataclysmShell: { from: 0.58, over: 0.44, density: 0.95, size: 0.9, growth: 4.6, still: 5.2 },
  starburst: { from: 0.5, over: 0.36, density: 0.92, size: 1, growth: 5.4, still: 6.2 },
  rupture: { from: 0.56, over: 0.52, density: 0.88, size: 1.2, growth: 7, still: 11 },
  verticalHalos: { from: 0.5, over: 0.48, density: 0.9, size: 1, growth: 4.5, still: 5.2 },
};
type CataclysmLayer = keyof typeof CATACLYSM;
const CATACLYSM_LAYERS = Object.keys(CATACLYSM) as CataclysmLayer[];

type Layer = { opacity: number; scale: number };
export type ImpactPlan = Record<(typeof LAYERS)[number] | CataclysmLayer, Layer> & {
  rotation: number;
  powerScale: number;
};

export function createImpactPlan(): ImpactPlan {
  const layers = [...LAYERS, ...CATACLYSM_LAYERS].map((name) => [name, { opacity: 0, scale: 0 }]);
  return { ...Object.fromEntries(layers), rotation: 0, powerScale: 0.76 };
}

export const impactSeconds = (condemnation: number): number => (condemnation >= SENTENCE.most ? FULL_IMPACT : IMPACT);

function set(layer: Layer, opacity: number, scale: number): void {
  layer.opacity = opacity;
  layer.scale = scale;
}

export function planImpact(plan: ImpactPlan, age: number, condemnation: number, still: boolean): ImpactPlan {
  const maximum = condemnation >= SENTENCE.most;
  const share = clamp01(age / IMPACT);
  const power = clamp01((condemnation - SENTENCE.least) / (SENTENCE.most - SENTENCE.least));
  const size = 0.76 + 0.24 * power;
  const attack = ease(clamp01(age / BURST_AT) / 0.62);
  const opacity = attack * (1 - ease((share - 0.36) / 0.34));
  const swell = Math.sin(Math.PI * share);
  const sinceBurst = age - BURST_AT;
  const push = maximum ? ease(sinceBurst / 0.32) : 0;
  const after = ease(sinceBurst / 0.08);
  const late = clamp01(sinceBurst / (IMPACT - BURST_AT));
  const waves = attack * (1 - ease((share - 0.12) / 0.7));

  plan.powerScale = size;
  plan.rotation = still ? 0 : 1.65 * Math.PI * share;
  set(plan.vortex, opacity, size * (still ? 0.55 : 1.25 - 0.82 * attack + 0.15 * share));
  set(plan.eye, opacity, size * (still ? 1.5 : 0.42 + 1.05 * attack + 0.26 * swell));
  set(plan.iris, opacity, size * (still ? 1.2 : 0.52 + 0.72 * attack + 0.38 * swell));
  set(plan.flash, attack * (1 - ease((share - 0.02) / 0.24)) * (0.78 + 0.22 * power), 1);
  set(
    plan.crown,
    attack * (1 - ease((share - 0.4) / 0.5)) * (0.76 + 0.24 * power),
    size * (still ? 1.4 : 0.6 + 0.5 * attack + 1.5 * share),
  );
  set(plan.wave, waves, size * (still ? 4 : (0.55 + 5.8 * share) * (1 + 0.75 * push)));
  set(plan.secondaryWave, waves, size * (still ? 5.2 : (0.85 + 7 * share) * (1 + 0.75 * push)));
  set(
    plan.pillar,
    attack * (1 - ease((share - 0.45) / 0.4)) * (0.72 + 0.28 * power),
    size * (still ? 1.25 : (0.6 + 0.5 * attack + 0.5 * swell) * (1 + 0.7 * push)),
  );
  set(plan.sparks, opacity, size * (still ? 2.4 : (0.25 + 5 * share) * (1 + 0.9 * push)));
  set(
    plan.residue,
    after * (1 - ease((late - 0.28) / 0.72)) * (0.52 + 0.28 * power),
    size * (still ? 2.15 : 0.72 + 2.2 * ease(late / 0.48)),
  );
  set(
    plan.souls,
    after * (1 - ease((late - 0.42) / 0.58)) * (0.6 + 0.34 * power),
    size * (still ? 1.4 : 0.25 + 4.2 * late),
  );
  for (const name of CATACLYSM_LAYERS) {
    const row = CATACLYSM[name];
    const density = maximum ? ease(sinceBurst / 0.1) * (1 - ease((age - row.from) / row.over)) * row.density : 0;
    set(plan[name], density, still ? row.still : row.size + row.growth * push);
  }
  return plan;
}
