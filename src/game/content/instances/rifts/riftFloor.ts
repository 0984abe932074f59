// One floor of a rift, as the rules, the picture and the map know it. All places are in the floor's own frame: the way
// in lies at small z, the dais at large z.

import type { Point } from '../../shared/geometry';
import type { Box, HallLayout, KeepDecor, RoomsLayout } from '../rooms';
import type { TorchStyle } from '../variants';

export const RIFT_THEME_IDS = ['frost', 'ember', 'venom', 'bone', 'brute', 'void', 'storm', 'tide'] as const;
export type RiftThemeId = (typeof RIFT_THEME_IDS)[number];

export type RiftPuzzleKind = 'none' | 'rune_pylons' | 'ice_slide' | 'boulder_push' | 'sequence';

/** How the outline runs from the way in to the dais. */
export type RiftArchetype = 'hall' | 'rotunda' | 'taper' | 'apse' | 'hourglass' | 'chambers' | 'cavern' | 'corridor';

/** The interior that its pieces are taken from. */
export type RiftKit = 'crypt' | 'bastion' | 'temple' | 'sanctum';

export interface RiftFog {
  color: number;
  near: number;
  far: number;
}

export interface RiftStyle {
  kit: RiftKit;
  torch: TorchStyle;
  fog: RiftFog;
  wallTint?: number;
  floorTint?: number;
  daisRaised: boolean;
}

export interface RiftSpawn extends Point {
  templateId: string;
  level: number;
  boss?: true;
  miniboss?: true;
  name?: string;
  color?: number;
  scale?: number;
}

export type RiftObjectKind =
  | 'descent'
  | 'chest'
  | 'rune_pylon'
  | 'ice_goal'
  | 'boulder_pad'
  | 'boulder'
  | 'seq_rune'
  | 'treasure'
  | 'gate'
  | 'switch'
  | 'infernal_orb';

export interface RiftObject extends Point {
  kind: RiftObjectKind;
  name: string;
  /** Of a sequence's runes: their order from the way in. */
  slot?: number;
}

/** Molten, or whatever the theme makes of it. `r` is its larger half width. */
export interface RiftPool extends Point {
  r: number;
  rx?: number;
  rz?: number;
  tier: 'shallow' | 'deep';
}

/** A sheet of ice in lanes, `cell` yards wide. What stops a slider stands in its cells and among the layout's stubs. */
export interface RiftIceZone extends Box {
  cell: number;
  blocks: readonly Box[];
}

/** Its boulder rolls from `z0` to `z1` and begins anew; `phase` is its share of the way at the start. */
export interface RiftRoller {
  x: number;
  z0: number;
  z1: number;
  r: number;
  speed: number;
  phase: number;
}

/** From wall to wall: the floor climbs between `rampZ0` and `rampZ1`, and stays at `height` to its far end. */
export interface RiftPlatform {
  rampZ0: number;
  rampZ1: number;
  height: number;
}

/** Shut, it stops feet from wall to wall. */
export interface RiftGate extends Box {
  switchX: number;
  switchZ: number;
  openOnOrb?: true;
}

export interface RiftHall extends HallLayout {
  endWallHw: number;
  floorHalfX: number;
  doorZ: number;
  clutter: readonly Point[];
  /** Inside the polygon. */
  shellPole?: Point;
}

export interface RiftRooms extends RoomsLayout {
  zMin: number;
  zMax: number;
  sideWallZ: number;
  sideWallHd: number;
  wallX: number;
  endWallHw: number;
  floorHalfX: number;
  doorZ: number;
  doors: readonly Box[];
  decor: readonly KeepDecor[];
  /** They look like walls, and stop nobody. */
  illusionWalls: readonly Box[];
  dais: Point & { r: number };
}

export type RiftLayout = RiftHall | RiftRooms;

export interface RiftFloor {
  seed: number;
  baseLevel: number;
  floorIndex: number;
  floorCount: number;
  isBoss: boolean;
  authored?: true;
  name: string;
  themeName: string;
  /** What it looks like. The authored rift's is in no table. */
  themeId: RiftThemeId | 'infernal';
  layout: RiftLayout;
  style: RiftStyle;
  entry: Point;
  spawns: readonly RiftSpawn[];
  objects: readonly RiftObject[];
  puzzle: { kind: RiftPuzzleKind; pylonCount: number };
  hazards: readonly RiftPool[];
  iceZone: RiftIceZone | null;
  rollers: readonly RiftRoller[];
  platform: RiftPlatform | null;
  gate: RiftGate | null;
}
