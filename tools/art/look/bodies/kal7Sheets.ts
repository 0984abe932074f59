// KAL7's classes in each rank's gear, how they strike, and the creatures that only its maps have.

import { kal7PlayerAppearance } from '../../../../src/game/content/kal7/playerLook';
import { kal7ArmorMask, kal7TalismanModels, kal7VisualClasses } from '../../../../src/game/content/kal7/visuals';
import { kal7CreatureBodies } from '../../../../src/render/kal7/creatures';
import type { Desk } from '../sheets';
import { photograph } from '../studio';
import { bodyStage } from './bodySheets';
import type { Sheet, Shot } from './shots';

/**
 * Draws the classes in their gear, seven blows at five moments each, and the creatures. The first
 * two sheets build their shots through hero, which dresses a class for a rank and lets the caller
 * override any setting of the shot.
 */
const CLASSES = [1, 2, 3, 4, 5];
const STARTER = [1, 5];
const WHOLE_SET = [1, 5, 6, 7, 8];
const MOMENTS = [0.12, 0.3, 0.45, 0.6, 0.8];
const BLOWS = [
  ['Wide_Cut', 1],
  ['Ground_Slam', 1],
  ['Rising_Cut', 5],
  ['Spear_Thrust', 5],
  ['Shoot_High', 4],
  ['Palm_Push', 2],
  ['Sky_Call', 3],
] as const;

/**
 * Ranks count from 1, as the weapon and talisman lists are read at rank - 1. The extra settings
 * are spread last, so a yaw given there replaces 25.
 */
function hero(classId: number, rank: number, slots: readonly number[], more: Partial<Shot> = {}): Shot {
  const { visualClass, weaponItemIds } = kal7VisualClasses[classId];
  // STARTER is compared by identity: another array with the same slots would get the talisman.
  const offhand = [2, 3].includes(classId) && slots !== STARTER ? kal7TalismanModels[rank - 1] : null;
  // Ranks 3 and 6 are female, the others male, so both show up in the gear.
  const gender = rank % 3 === 0 ? 'female' : 'male';
  const look = kal7PlayerAppearance({
    kind: 'player',
    kal7VisualClassId: String(classId),
    kal7VisualArmorMask: kal7ArmorMask(classId, slots, rank),
    modularAppearance: { gender },
    helmHidden: false,
  });
  return { key: `player_${visualClass}_modular`, ...look, held: [weaponItemIds[rank - 1], offhand], yaw: 25, ...more };
}

/**
 * The class sheet has a column for each class and eight rows: starter, six ranks, and rank 6
 * turned round with its weapon stowed. The blows run two to a row, named only at their first
 * moment.
 */
const sheets: Record<string, Sheet> = {
  'kal7-classes': {
    columns: CLASSES.length,
    cell: [240, 350],
    shots: [
      ...CLASSES.map((classId) => hero(classId, 1, STARTER, { label: 'starter' })),
      ...[1, 2, 3, 4, 5, 6].flatMap((rank) =>
        CLASSES.map((classId) => hero(classId, rank, WHOLE_SET, { label: `rank ${rank}` })),
      ),
      ...CLASSES.map((classId) => hero(classId, 6, WHOLE_SET, { yaw: 160, stowed: true })),
    ],
  },
  'kal7-blows': {
    columns: 2 * MOMENTS.length,
    cell: [180, 220],
    shots: BLOWS.flatMap(([clip, classId]) =>
      MOMENTS.map((time, index) =>
        hero(classId, 3, WHOLE_SET, { clip, time, yaw: 60, tall: 2.8, label: index ? '' : clip }),
      ),
    ),
  },
  'kal7-creatures': {
    columns: 9,
    cell: [190, 220],
    shots: Object.keys(kal7CreatureBodies).map((key) => ({ key, label: key, yaw: 35, color: 0x8a7a66 })),
  },
};

/**
 * The stage is set after the spread to replace the usual one. It loads the same drawing code and
 * then installs KAL7's picture.
 */
export const draw = (desk: Desk) =>
  photograph(desk, sheets, { ...bodyStage, stage: new URL('kal7Stage.ts', import.meta.url) });
