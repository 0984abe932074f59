// The bodies of the far lands by themselves, those that only an ambush or an egg brings among them.
import { farCreatureBodies } from '../../../../src/render/characters/bodies/farCreatures';
import { farFolkHeights } from '../../../../src/render/characters/bodies/farFolk';
import type { Desk } from '../sheets';
import { photograph } from '../studio';
import { bodyStage } from './bodySheets';
import type { Sheet, Shot } from './shots';

/**
 * Makes one list of shots from the creature table and uses it for three sheets: as it is, as
 * outlines, and in motion. A fourth sheet takes its folk from the keys of a table of heights. The
 * stage widens the picture for bodies that outgrow tall, so sizes compare only up to there.
 */
const creatures = Object.keys(farCreatureBodies).map(
  (key): Shot => ({ key, label: key.replace('variant_', ''), yaw: 40, tall: 3.2 }),
);
/**
 * Three shots in eighteen columns give six creatures a row. The spread comes first, so that the
 * later yaw and the empty labels win.
 */
const inAction = (shot: Shot): Shot[] => [
  { ...shot, clip: 'Walk', yaw: 70 },
  { ...shot, label: '', clip: 'Attack', time: 0.45, yaw: 70 },
  { ...shot, label: '', clip: 'Death', time: 1, yaw: 60 },
];

const farSheets: Record<string, Sheet> = {
  'far-creatures': { columns: 11, cell: [200, 200], shots: creatures },
  'far-outlines': { columns: 13, cell: [150, 160], shots: creatures.map((shot) => ({ ...shot, outline: true })) },
  'far-moving': { columns: 18, cell: [130, 120], shots: creatures.flatMap(inAction) },
  'far-folk': {
    columns: 12,
    cell: [170, 270],
    shots: Object.keys(farFolkHeights).map((id) => ({ key: `npc_${id}`, label: id, yaw: 22, tall: 2.4 })),
  },
};

export const draw = (desk: Desk) => photograph(desk, farSheets, bodyStage);
