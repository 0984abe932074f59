// How an ability looks, as data.
import type { DecalKind } from '../draw/sharedVfxTextures';
import type { VfxSprite } from '../draw/spriteAtlas';
import type { FigureForm } from '../figures';
import type { Motif } from '../motifs';
import type { SlashStyle } from '../pools/ribbonPool';
import type { TrailStyle } from '../pools/trailPool';
import type { SpiritModel } from '../spirits/spiritModels';
import type { SpiritPath } from '../spirits/spiritPaths';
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

/** A creature's ghost that comes when the spell lands. */
export interface Spirit {
  model: SpiritModel;
  /** `portal` is where the spell lands. */
  at?: 'caster' | 'target' | 'portal';
  path?: SpiritPath;
  scale?: number;
  /** Seconds. */
  dur?: number;
  tint?: number;
  dim?: number;
}

export interface SpellVisualSpec {
  archetype: Archetype;
  palette: Palette;
  /** In place of the palette's own. */
  tint?: number;
  accent?: number;
  /** Of the glow that a blessing leaves on a body, and of the embers of a bolt that is lost. */
  rim?: number;
  mote?: VfxSprite;
  power?: number;
  /** Seconds for which an instant spell is seen gathering. Not for those whose numbers appear at once. */
  windup?: number;
  windupStyle?: WindupStyle;
  /** How many streams of its stuff wind into the hand; by its weight where absent. */
  streams?: 1 | 2 | 3;
  motifs?: readonly Motif[];
  /** They play about whom it lands on, unless this says otherwise. */
  motifAt?: 'caster' | 'target';
  /** Seconds after which the motifs come again, while it lingers. */
  motifEvery?: number;
  linger?: number;
  /** A sign that shows for a moment over whom it lands on. */
  emblem?: VfxSprite;
  figure?: readonly [form: FigureForm, sign: VfxSprite];
  spirit?: Spirit;
  decal?: DecalKind;
  /** The everyday attacks are fillers; the others are emphasised. */
  filler?: boolean;
  finisher?: boolean;
  /** One of the few that a fight sees only once: by its cooldown where absent. */
  great?: boolean;
  screenFx?: boolean;
  /** It lands on its caster, whoever the target is. */
  self?: boolean;
  /** The caster whirls round once. */
  spin?: boolean;
  /** Yards that a nova, a shout or an area covers. */
  radius?: number;
  /** Yards, where a blessing goes much farther than its show is drawn. */
  reach?: number;
  bolt?: TrailStyle & {
    headScale?: number;
    volley?: number;
    /** Lightning from the sky meets it where it lands. */
    leader?: boolean;
  };
  strike?: { arc?: SlashStyle; swings?: number; groundSlam?: boolean; bleed?: boolean };
  buff?: Partial<Orbit> & {
    style?: 'raise' | 'morph' | 'veil';
    shellDur?: number;
    /** Shown however long it lasts. */
    persist?: boolean;
  };
  debuff?: Orbit;
  barrier?: boolean;
  beam?: { drain?: boolean; jet?: boolean };
  /** Of an area that stays: what falls into it, rises from it or stands in it, or that its ground heaves. */
  zone?: 'rain' | 'rise' | 'whirl' | 'storm' | 'heave' | 'smoke' | 'arrows' | 'banner';
  impact?: {
    flipbook?: boolean;
    /** Shares of the usual size; 0 for none. */
    ring?: number;
    vRing?: number;
    sparks?: number;
    light?: number;
    debris?: boolean;
    smoke?: boolean;
    /** Shares of the usual amount. */
    blood?: number;
    /** Smaller and hotter. */
    focused?: boolean;
    trail?: SlashStyle;
    liteAudio?: boolean;
  };
}

/** A record ready for use: it knows its id, and its colours are settled. */
export interface SpellVisual extends SpellVisualSpec, Look {
  id: string;
  accent: number;
  mote: VfxSprite;
  power: number;
  streams: 1 | 2 | 3;
}

/** What is written by hand lies on top of what follows from the ability itself. */
export type VisualRows = Record<string, Partial<SpellVisualSpec>>;

const DAMAGING: readonly Archetype[] = ['bolt', 'strike', 'burst', 'dot'];
const SOFT: readonly Archetype[] = ['heal', 'buff', 'cc', 'dash', 'summon'];

export const isEmphasisedSpell = (spec: SpellVisualSpec): boolean => !spec.filler && DAMAGING.includes(spec.archetype);
export const isSoftSpell = (spec: SpellVisualSpec): boolean => SOFT.includes(spec.archetype);
