import { figureRows } from '../kit/figureRows';
import { ironveinForeman, ironveinSapper, tunneler } from './burrowers';
import { brakka, brutok, hillOgre, ogreCrusher, warlordDrogmar } from './ogres';
import {
  bonecladRevenant,
  boneguard,
  boneNecromancer,
  boneRogue,
  boundGuardian,
  captainAldren,
  deathstalkerVoss,
  marrowlordVarkas,
  priestMalric,
} from './skeletons';
import { threnos, wyrmNecromancer, zealot } from './wyrmcult';

export const rows = figureRows(
  {
    kobold: tunneler,
    ironvein_sapper: ironveinSapper,
    ironvein_foreman: ironveinForeman,
    ogre: hillOgre,
    ogre_crusher: ogreCrusher,
    brakka,
    drogmar: warlordDrogmar,
    brutok,
    wyrmcult_zealot: zealot,
    wyrmcult_necromancer: wyrmNecromancer,
    threnos,
    boneclad_revenant: bonecladRevenant,
    boneguard,
    varkas: marrowlordVarkas,
    captain_aldren: captainAldren,
    skel_necromancer: boneNecromancer,
    priest_malric: priestMalric,
    skel_rogue: boneRogue,
    deathstalker_voss: deathstalkerVoss,
    bound_guardian: boundGuardian,
  },
  2,
);
