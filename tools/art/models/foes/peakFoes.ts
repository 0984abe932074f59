import { figureRows } from '../kit/figureRows';
import { tunneler, ironveinSapper, ironveinForeman } from './burrowers';
import { hillOgre, ogreCrusher, brakka, warlordDrogmar, brutok } from './ogres';
import { zealot, wyrmNecromancer, threnos } from './wyrmcult';
import { bonecladRevenant, boneguard, marrowlordVarkas, captainAldren, boneNecromancer, priestMalric, boneRogue, deathstalkerVoss, boundGuardian } from './skeletons';

export const rows = figureRows({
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
}, 2);
