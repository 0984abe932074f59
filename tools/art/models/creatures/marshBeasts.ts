/*
 * Gathers the builders of the marsh creatures under their row names and hands them, uncalled, to
 * figureRows.
 */
import { figureRows } from '../kit/figureRows';
import { bogBloat } from './bloat';
import { eggSac } from './eggSac';
import { mireProwler } from './prowler';
import { broodmother, mireWidow, widowHatchling } from './widows';

export const rows = figureRows(
  {
    mire_prowler: mireProwler,
    mire_widow: mireWidow,
    widow_hatchling: widowHatchling,
    broodmother,
    spider_egg_sac: eggSac,
    bog_bloat: bogBloat,
  },
  2,
);
