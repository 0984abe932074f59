/*
 * Hands four figures to figureRows, each under the name it goes by.
 */
import { figureRows } from '../kit/figureRows';
import { gorrak, mogger } from './outlaws';
import { captainVerlan, wraithbinderMaldrec } from './skeletons';

export const rows = figureRows({
  mogger,
  gorrak,
  captain_verlan: captainVerlan,
  wraithbinder_maldrec: wraithbinderMaldrec,
});
