import type { ArmorRank } from '../../game/content/models/bodyParts';

export type HandKind = 'twohand' | 'dagger' | 'offhand' | 'none';

/** Clip names by role. Any may be missing: the body then falls back or does nothing. */
export interface ClipSet {
  idle?: string;
  /** Standing between two blows. */
  ready?: string;
  /** The same with a staff, which stands upright. */
  readyUpright?: string;
  /** What a townsperson does in place of standing idle, and when he is spoken to. */
  work?: string;
  /** Standing for a picture, and as only his class does. */
  pose?: string;
  bearing?: string;
  greeting?: string;
  walk?: string;
  walkBack?: string;
  run?: string;
  turn?: string;
  death?: string;
  attack?: readonly string[];
  attackByAbility?: Readonly<Record<string, string>>;
  attackTimeScaleByAbility?: Readonly<Record<string, number>>;
  attackByHand?: Readonly<Partial<Record<HandKind, string>>>;
  hit?: readonly string[];
  cast?: string;
  /** Casts that are no spells: gathering, fishing. */
  castByAbility?: Readonly<Record<string, string>>;
  sitDown?: string;
  sitIdle?: string;
  ride?: string;
  swim?: string;
  swimSurface?: string;
  swimIdle?: string;
  wade?: string;
  jump?: string;
  fall?: string;
  land?: string;
  flourish?: string;
  stow?: string;
  climb?: readonly [reach: string, pullUp: string];
  emote?: Readonly<Record<string, { clips: readonly string[]; repetitions?: number }>>;
}

export interface Attachment {
  /** A weapon model's name. */
  model: string;
  /** How dear it looks. */
  rank?: ArmorRank;
  bone: string;
  position?: readonly [number, number, number];
  yaw?: number;
  /** A node of the body whose place the prop takes. */
  gripReference?: string;
  /** Counts as the main weapon although no item chooses it. */
  weapon?: boolean;
}

export interface AttachOverride {
  attach?: readonly Attachment[];
  /** Indices of `attach` that show the main-hand item. */
  weaponSlots?: readonly number[];
  offhandSlot?: number;
}

/** How one kind of body is put together. */
export interface VisualDefinition extends AttachOverride {
  url: string;
  animUrls?: readonly string[];
  modular?: boolean;
  /** Yards; the idle pose is scaled to it. */
  height: number;
  hover?: number;
  yaw?: number;
  clips: ClipSet;
  /** Has a staff or the like sculpted into its right hand, to be carried upright. */
  upright?: boolean;
  /** The static meshes that stay visible. */
  show?: readonly string[];
  corpseMeshSwap?: { show: string };
  weaponFix?: readonly { node: string; rotX?: number; rotY?: number; rotZ?: number }[];
  /** A spirit, even of who lives and doesn't hide. */
  seeThrough?: boolean;
  tint?: 'entity' | number;
  tintStrength?: number;
  halo?: number;
  haloUpOffset?: number;
  haloRadius?: number;
  /** Ground speeds of the gaits as the file has them, metres a second. */
  walkRef?: number;
  runRef?: number;
  attackTimeScale?: number;
  deathTimeScale?: number;
  /** Number of skins; the first is the sheet inside the model. */
  skins?: number;
  /** Where a portrait looks: metres from the joint `head`, and the radius of what it shows. */
  face?: readonly [up: number, ahead: number, radius: number];
}
