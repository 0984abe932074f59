// The shapes of a row in the tables of bodies. A file is fetched when the first body of its kind comes into view.
import { creatureClips, townsfolkClips } from '../motion/clipSets';
import type { VisualDefinition } from '../visualDefinition';

export type BodyTable = Readonly<Record<string, VisualDefinition>>;
type More = Partial<VisualDefinition>;

export const PERSON_HEIGHT = 1.8; // yards

export const clipFiles = (...names: string[]) => names.map((name) => `/models/animations/${name}.glb`);
export const townsfolkClipFiles = clipFiles('rogue', 'rogue_hit_variety_anims', 'combat');
export const heroClipFiles = [...townsfolkClipFiles, ...clipFiles('life')];
/** All clips are authored at the speed they play at. */
export const asAuthored = { walkRef: 2.5, runRef: 7, attackTimeScale: 1, deathTimeScale: 1 };

export const untinted: More = { tint: undefined };
export const withStaff: More = { upright: true };
export const lightlyTinted: More = { tint: 'entity', tintStrength: 0.2 };
/** What stands where it was put, and hits nobody. */
export const rooted: More = { ...lightlyTinted, clips: { idle: 'Idle', hit: ['Hit'], death: 'Death' } };

/** A body that brings its own clips. */
export const creature = (
  file: string,
  height: number,
  face: VisualDefinition['face'],
  more: More = {},
): VisualDefinition => ({
  ...asAuthored,
  url: `/models/creatures/${file}.glb`,
  height,
  clips: creatureClips,
  tint: 'entity',
  face,
  ...more,
});

/** The same in its own full colours. */
export const painted = (
  file: string,
  height: number,
  face: VisualDefinition['face'] = undefined,
  more: More = {},
): VisualDefinition => creature(file, height, face, { ...untinted, ...more });

/** A body of human build, moved by the clips that all people share. */
export const person = (file: string, height: number, more: More = {}): VisualDefinition => ({
  ...asAuthored,
  url: `/models/creatures/${file}.glb`,
  animUrls: townsfolkClipFiles,
  height,
  clips: townsfolkClips,
  ...more,
});

export const variantKey = (templateId: string) => `variant_${templateId}`;

/** Rows by mob template: it keeps its visual key, but is drawn with this body in place of the key's. */
export const variants = (byTemplate: BodyTable): BodyTable =>
  Object.fromEntries(Object.entries(byTemplate).map(([templateId, row]) => [variantKey(templateId), row]));
