// Who lives in dungeons, delves and rifts: a sheet for each, with every body standing, striking, fallen and as an outline.
import type { BodyTable } from '../../../../src/render/characters/bodies/bodyRows';
import { delveBodies } from '../../../../src/render/characters/bodies/delveCreatures';
import { dungeonBodies } from '../../../../src/render/characters/bodies/dungeonCreatures';
import { riftBodies } from '../../../../src/render/characters/bodies/riftCreatures';
import type { Desk } from '../sheets';
import { photograph } from '../studio';
import { bodyStage } from './bodySheets';
import type { Sheet, Shot } from './shots';

/**
 * Turns a table of bodies into a sheet with six shots for each key: two standing, three in a clip,
 * one as an outline. Twelve columns put two bodies in a row, so a change to the number of shots
 * must suit the columns. The three tables go through the same function, and draw hands the sheets
 * over together.
 */
const sheetOf = (bodies: BodyTable): Sheet => ({
  columns: 12,
  cell: [170, 190],
  shots: Object.keys(bodies).flatMap((key): Shot[] => [
    { key, label: key.replace('variant_', ''), yaw: 35 },
    { key, yaw: 200 },
    { key, clip: 'Walk', time: 0.3, yaw: 70 },
    { key, clip: 'Attack', time: 0.45, yaw: 70 },
    { key, clip: 'Death', time: 1, yaw: 60 },
    { key, yaw: 35, outline: true },
  ]),
});

/**
 * Rows depend on the table's length: seven bodies make 42 shots, so four rows, the last half
 * empty.
 */
const depthSheets = {
  dungeons: sheetOf(dungeonBodies),
  delves: sheetOf(delveBodies),
  rifts: sheetOf(riftBodies),
};

export const draw = (desk: Desk) => photograph(desk, depthSheets, bodyStage);
