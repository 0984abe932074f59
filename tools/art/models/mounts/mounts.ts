/*
 * Ties each mount's key to the function that sculpts it, and turns the table into rows for the art
 * pipeline, one .glb file per mount.
 */
import type { ArtRow } from '../../pipeline/artRow';
import { type Figure, writeFigure } from '../kit/body';
import { groundshaker, hoverCycle } from './engines';
import { gragBear } from './gragBear';
import { griffin } from './griffin';
import { gobbler, raptor } from './runners';
import { snail } from './snail';
import { toad } from './toad';
import { valorsteed } from './valorsteed';

const mounts: Record<string, () => Figure> = {
  valorsteed,
  grag_bear: gragBear,
  drakemaw_raptor: raptor,
  thunderstrut_gobbler: gobbler,
  stormfeather_griffin: griffin,
  shadowjump_toad: toad,
  stalkglider_snail: snail,
  terrorspark_groundshaker: groundshaker,
  aether_hover_cycle: hoverCycle,
};

export const rows: ArtRow[] = Object.entries(mounts).map(([key, figure]) => ({
  path: `/models/mounts/${key}.glb`,
  wave: 2,
  cost: 2,
  // The figure is sculpted only when the row is made, so listing the rows costs next to nothing.
  make: () => writeFigure('body', figure()),
}));
