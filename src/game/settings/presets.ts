import { classifyGpu, type DeviceProfile, isTouchFirst } from './device';
import { clampSetting, type NumericKey, SETTING_DEFS } from './settingDefs';

export const GRAPHICS_TIERS = ['low', 'medium', 'high', 'ultra', 'insane'] as const;
export type GraphicsTier = (typeof GRAPHICS_TIERS)[number];

/** Values of the setting `graphicsPreset`. */
export const PRESET_NUMBERS = { low: 1, medium: 2, high: 3, ultra: 4, custom: 5, insane: 6 } as const;

/** Each governed key's level under the presets, low to insane. */
const PRESET_LEVELS = {
  terrainDetail: [1, 2, 3, 4, 5],
  foliageDensity: [1, 2, 3, 4, 5],
  effectsQuality: [1, 2, 3, 4, 4],
  shadowQuality: [1, 2, 3, 4, 4],
  surfaceDetail: [0, 1, 2, 2, 2],
  antiAliasing: [1, 1, 2, 2, 2],
  bloomQuality: [0, 1, 1, 2, 2],
  ambientOcclusion: [0, 0, 1, 2, 2],
  viewDistance: [1, 2, 3, 4, 5],
  waterQuality: [1, 2, 3, 4, 5],
  characterDetail: [1, 2, 3, 3, 3],
  dynamicLights: [1, 2, 3, 3, 3],
  particleEffects: [1, 2, 3, 4, 4],
} satisfies Partial<Record<NumericKey, number[]>>;

export type GovernedKey = keyof typeof PRESET_LEVELS;
export type GraphicsKey = 'graphicsPreset' | GovernedKey;
export type GraphicsLevels = Record<GovernedKey, number>;
export type GraphicsSettings = Record<GraphicsKey, number>;

const GOVERNED_KEYS = Object.keys(PRESET_LEVELS) as GovernedKey[];
export const GRAPHICS_KEYS: GraphicsKey[] = ['graphicsPreset', ...GOVERNED_KEYS];

const AMPLE_MEMORY_GB = 8;
const AMPLE_CORES = 8;

/** Null for a custom mix. */
export function tierOfPreset(preset: number): GraphicsTier | null {
  return GRAPHICS_TIERS.find((tier) => PRESET_NUMBERS[tier] === Math.round(preset)) ?? null;
}

export function presetLevels(tier: GraphicsTier): GraphicsLevels {
  const column = GRAPHICS_TIERS.indexOf(tier);
  return Object.fromEntries(GOVERNED_KEYS.map((key) => [key, PRESET_LEVELS[key][column]])) as GraphicsLevels;
}

/** The fourteen graphics keys of a larger record, each in its range. */
export function graphicsSettingsOf(record: GraphicsSettings): GraphicsSettings {
  return Object.fromEntries(GRAPHICS_KEYS.map((key) => [key, clampSetting(key, record[key])])) as GraphicsSettings;
}

/** What is in force: a named preset's own levels, else the stored ones. */
export function effectiveGraphics(record: GraphicsSettings): GraphicsSettings {
  const tier = tierOfPreset(record.graphicsPreset);
  return { ...graphicsSettingsOf(record), ...(tier && presetLevels(tier)) };
}

/** The preset of a first start. */
export function pickGraphicsPreset(inputs: DeviceProfile & { gpuRenderer?: string }): GraphicsTier {
  const gpu = classifyGpu(inputs.gpuRenderer);
  const ampleMemory = (inputs.deviceMemory ?? 0) >= AMPLE_MEMORY_GB;
  const ampleCores = (inputs.hardwareConcurrency ?? 0) >= AMPLE_CORES;
  if (gpu === 'software' || gpu === 'weak' || isTouchFirst(inputs)) return 'low';
  if (gpu === 'strongDesktop') return inputs.deviceMemory === undefined || ampleMemory || ampleCores ? 'ultra' : 'high';
  if (gpu === 'flagshipMobile' || (gpu === 'unknown' && ampleMemory && ampleCores)) return 'high';
  return 'medium';
}

/** Changing one level leaves the named preset for a custom mix that starts from it. Saves nothing. */
export function applyGraphicsSetting<Settings extends GraphicsSettings>(
  record: Settings,
  key: GraphicsKey,
  value: number,
  previous?: GraphicsSettings | null,
): Settings {
  const inForce = effectiveGraphics(record);
  if (inForce[key] === value) return record;
  const withGraphics = (base: GraphicsSettings): Settings => ({
    ...record,
    ...graphicsSettingsOf({ ...base, [key]: value }),
  });
  if (key !== 'graphicsPreset') return withGraphics({ ...inForce, graphicsPreset: PRESET_NUMBERS.custom });

  const hasOwnMix =
    (previous && !tierOfPreset(previous.graphicsPreset)) ||
    GOVERNED_KEYS.some((governed) => record[governed] !== SETTING_DEFS[governed].def);
  return withGraphics(Math.round(value) === PRESET_NUMBERS.custom && !hasOwnMix ? inForce : record);
}
