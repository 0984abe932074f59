/*
 * Gathers the marsh's figures, from trolls to mudfins, under string keys and passes the table to
 * figureRows, whose result is exported as the rows.
 */
import { figureRows } from '../kit/figureRows';
import { drownedDead, drownedWarlord } from './drowned';
import { cultist, deaconVoss, mender, mourner, sisterNhalia, summoner } from './gravecallers';
import { deepfenSnapper, mirejaw, mirejawFrenzy, sloomtooth } from './mudfinKin';
import { fenTroll, grubjaw } from './trolls';

/**
 * Shorthand entries such as mirejaw take their key from the import, so renaming one changes its
 * key too.
 */
export const rows = figureRows(
  {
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
  },
  2,
);
