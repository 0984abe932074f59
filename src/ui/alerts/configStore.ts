// How each of a character's alerts looks and where it stands.
import type { PlayerClass } from '../../game/content/shared/constants';
import { clamp } from '../../game/content/shared/numbers';
import { isRecord } from '../../game/content/shared/records';
import { readRecord, type StorageKey, writeJson } from '../../game/settings/storage';
import { everyProcOf } from './procDefs';

const LAYOUT_VERSION = 1;

export const SIZE_RANGE = { min: 0.65, max: 1.6, step: 0.05 };
export const OPACITY_RANGE = { min: 0.25, max: 1, step: 0.05 };
const FRACTION = { min: 0, max: 1 };

export interface AuraOverlayConfig {
  enabled: boolean;
  showIcon: boolean;
  showArcs: boolean;
  showGroundRing: boolean;
  /** The icon's centre, as fractions of the screen. */
  iconPosX: number;
  iconPosY: number;
  opacity: number;
  /** Of the icon. */
  scale: number;
  arcsScale: number;
  /** From the innermost ring outwards. */
  groundOrder: number;
  color: string;
}

export interface AuraOverlayLayout {
  crescentBlockScale: number;
  groundRingBlockScale: number;
}

const DEFAULT_LAYOUT: AuraOverlayLayout = { crescentBlockScale: 1, groundRingBlockScale: 1 };

const RANGES: Record<string, { min: number; max: number }> = {
  iconPosX: FRACTION,
  iconPosY: FRACTION,
  opacity: OPACITY_RANGE,
  scale: SIZE_RANGE,
  arcsScale: SIZE_RANGE,
  groundOrder: { min: 0, max: 100 },
  crescentBlockScale: SIZE_RANGE,
  groundRingBlockScale: SIZE_RANGE,
};

/** By the proc's place among all of its class. */
const COLORS = ['#ff7a3c', '#ffd24a', '#5fc8ff', '#7ef0c8', '#c48bff', '#ff5fa8', '#8cf05a', '#ff4438', '#f2f2ff'];
/** The icons stand in two columns left of the character: to his right are the birds and banks of the casters. */
const ICONS = { x: 0.335, y: 0.6, across: -0.05, up: -0.09, inColumn: 4 };
const CRESCENTS = { smallest: 0.75, apart: 0.08 };

function defaultsOf(place: number, idle = false): AuraOverlayConfig {
  return {
    enabled: !idle,
    showIcon: true,
    showArcs: true,
    showGroundRing: true,
    iconPosX: ICONS.x + ICONS.across * Math.floor(place / ICONS.inColumn),
    iconPosY: ICONS.y + ICONS.up * (place % ICONS.inColumn),
    opacity: 0.85,
    scale: 0.8,
    arcsScale: CRESCENTS.smallest + CRESCENTS.apart * place,
    groundOrder: place,
    color: COLORS[place % COLORS.length],
  };
}

function soundValue(field: string, value: unknown, usual: unknown): unknown {
  if (typeof usual === 'boolean') return typeof value === 'boolean' ? value : usual;
  if (typeof usual === 'string') return typeof value === 'string' && /^#[\da-f]{6}$/i.test(value) ? value : usual;
  if (typeof value !== 'number' || !Number.isFinite(value)) return usual;
  return clamp(field === 'groundOrder' ? Math.round(value) : value, RANGES[field].min, RANGES[field].max);
}

function normalised<Fields extends object>(raw: unknown, defaults: Fields): Fields {
  const stored = isRecord(raw) ? raw : {};
  const fields = Object.entries(defaults).map(([field, usual]) => [field, soundValue(field, stored[field], usual)]);
  return Object.fromEntries(fields);
}

/** Every change is saved at once; where it can't be, it lasts as long as the page. */
export class AuraOverlayConfigStore {
  private readonly key: StorageKey;
  private readonly defaults: ReadonlyMap<string, AuraOverlayConfig>;
  private readonly record: Record<string, unknown>;

  constructor(cls: PlayerClass, name: string) {
    this.key = `qel_aura_overlays:${cls}:${name}`;
    this.defaults = new Map(everyProcOf(cls).map(({ id, idle }, place) => [id, defaultsOf(place, idle)]));
    const stored = readRecord(this.key);
    this.record = stored?.__layoutVersion === LAYOUT_VERSION ? stored : { __layoutVersion: LAYOUT_VERSION };
    if (this.record !== stored) this.save();
  }

  get(id: string): AuraOverlayConfig {
    return normalised(this.record[id], this.defaultsFor(id));
  }

  getLayout(): AuraOverlayLayout {
    return normalised(this.record.__layout, DEFAULT_LAYOUT);
  }

  patch(id: string, change: Partial<AuraOverlayConfig>): void {
    this.record[id] = normalised({ ...this.get(id), ...change }, this.defaultsFor(id));
    this.save();
  }

  patchLayout(change: Partial<AuraOverlayLayout>): void {
    this.record.__layout = normalised({ ...this.getLayout(), ...change }, DEFAULT_LAYOUT);
    this.save();
  }

  defaultsFor(id: string): AuraOverlayConfig {
    return this.defaults.get(id) ?? defaultsOf(0);
  }

  private save(): void {
    writeJson(this.key, this.record);
  }
}
