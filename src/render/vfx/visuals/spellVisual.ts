// How an ability looks, as data.
import type { DecalKind } from '../draw/sharedVfxTextures';
import type { VfxSprite } from '../draw/spriteAtlas';
import type { Motif } from '../motifs';
import type { SlashStyle } from '../pools/ribbonPool';
import type { TrailStyle } from '../pools/trailPool';
import type { Look } from '../vfxEmitter';
import type { Palette } from './palettes';

export type Archetype =
  'bolt' | 'strike' | 'dash' | 'nova' | 'burst' | 'cc' | 'heal' | 'buff' | 'shout' | 'dot' | 'summon';
export type WindupStyle = 'none' | 'orb' | 'runes' | 'vortex' | 'compression' | 'ascend' | 'stance' | 'weapon';
export type OrbitStyle =
  'halo' | 'sparks' | 'runes' | 'plates' | 'wings' | 'heartbeat' | 'speedlines' | 'weaponGlow' | 'leaves';

/** What circles the bearer of an aura; absent numbers are the style's own. */
export interface Orbit {
  orbit: OrbitStyle;
  tex?: VfxSprite;
  n?: number;
  rate?: number;
  radius?: number;
  size?: number;
  incline?: number;
  /** Of `leaves`: below 0 they fall. */
  up?: number;
  bpm?: number;
}

export interface SpellVisualSpec {
  archetype: Archetype;
  palette: Palette;
  /** In place of the palette's own. */
  tint?: number;
  accent?: number;
  mote?: VfxSprite;
  power?: number;
  /** Seconds for which an instant spell is seen gathering. Not for those whose numbers appear at once. */
  windup?: number;
  windupStyle?: WindupStyle;
  motifs?: readonly Motif[];
  /** Seconds after which the motifs come again, while it lingers. */
  motifEvery?: number;
  linger?: number;
  /** A sign that shows for a moment over whom it lands on. */
  emblem?: VfxSprite;
  decal?: DecalKind;
  /** The everyday attacks are fillers; the others are emphasised. */
  filler?: boolean;
  finisher?: boolean;
  screenFx?: boolean;
  /** It lands on its caster, whoever the target is. */
  self?: boolean;
  /** The caster whirls round once. */
  spin?: boolean;
  /** Yards that a nova, a shout or an area covers. */
  radius?: number;
  bolt?: TrailStyle & {
    headScale?: number;
    volley?: number /** Lightning from the sky meets it where it lands. */;
    leader?: boolean;
  };
  strike?: { arc?: SlashStyle; swings?: number; groundSlam?: boolean; bleed?: boolean };
  buff?: Partial<Orbit> & {
    style?: 'raise' | 'morph' | 'veil';
    shellDur?: number /** Shown however long it lasts. */;
    persist?: boolean;
  };
  debuff?: Orbit;
  barrier?: boolean;
  beam?: { drain?: boolean };
  /** Of an area that stays: what falls into it, or rises from it. */
  zone?: 'rain' | 'rise' | 'whirl';
  impact?: {
    flipbook?: boolean /** Shares of the usual size; 0 for none. */;
    ring?: number;
    vRing?: number;
    sparks?: number;
    light?: number;
    debris?: boolean;
    smoke?: boolean;
  };
}

/** A record ready for use: it knows its id, and its colours are settled. */
export interface SpellVisual extends SpellVisualSpec, Look {
  id: string;
  accent: number;
  mote: VfxSprite;
  power: number;
}

/** What is written by hand lies on top of what follows from the ability itself. */
export type VisualRows = Record<string, Partial<SpellVisualSpec>>;

const DAMAGING: readonly Archetype[] = ['bolt', 'strike', 'burst', 'dot'];
const SOFT: readonly Archetype[] = ['heal', 'buff', 'cc', 'dash', 'summon'];

export const isEmphasisedSpell = (spec: SpellVisualSpec): boolean => !spec.filler && DAMAGING.includes(spec.archetype);
export const isSoftSpell = (spec: SpellVisualSpec): boolean => SOFT.includes(spec.archetype);
