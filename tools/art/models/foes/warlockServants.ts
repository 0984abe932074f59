/*
 * Turns three figures into rows, handing figureRows a second argument of 2.
 */
import { figureRows } from '../kit/figureRows';
import { metamorph, pyreColossus } from './demons';
import { boneMage } from './skeletons';

export const rows = figureRows(
  {
    skel_mage: boneMage,
    pyre_colossus: pyreColossus,
    metamorph,
  },
  2,
);
