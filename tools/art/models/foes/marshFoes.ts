import { figureRows } from '../kit/figureRows';
import { fenTroll, grubjaw } from './trolls';
import { cultist, summoner, mender, mourner, sisterNhalia, deaconVoss } from './gravecallers';
import { drownedDead, drownedWarlord } from './drowned';
import { deepfenSnapper, mirejawFrenzy, mirejaw, sloomtooth } from './mudfinKin';

export const rows = figureRows({
  troll: fenTroll,
  grubjaw,
  dark_caster: cultist,
  gravecaller_summoner: summoner,
  gravecaller_mender: mender,
  nhalia_mourner: mourner,
  sister_nhalia: sisterNhalia,
  deacon_voss: deaconVoss,
  drowned_dead: drownedDead,
  drowned_warlord: drownedWarlord,
  deepfen_murloc: deepfenSnapper,
  mirejaw_frenzy: mirejawFrenzy,
  mirejaw,
  sloomtooth,
}, 2);
