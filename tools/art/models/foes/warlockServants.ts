import { figureRows } from '../kit/figureRows';
import { boneMage } from './skeletons';
import { pyreColossus, metamorph } from './demons';

export const rows = figureRows({
  skel_mage: boneMage,
  pyre_colossus: pyreColossus,
  metamorph,
}, 2);
