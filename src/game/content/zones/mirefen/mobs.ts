import { camp, type MobTemplate, type SpawnCamp } from '../mob';
import { cultMobs } from './cultMobs';
import { wildMobs } from './wildMobs';

export const mirefenMobs: Record<string, MobTemplate> = { ...wildMobs, ...cultMobs };

/** The eggs share their camps with the widows that guard them. */
export const mirefenCamps: SpawnCamp[] = [
  { ...camp('mire_prowler', -40, 230, 22, 7), spacing: 16 },
  { ...camp('mire_prowler', 35, 225, 20, 6), spacing: 16 },
  camp('deepfen_murloc', -82, 273, 15, 8),
  camp('deepfen_murloc', -120, 350, 13, 6),
  camp('mirejaw_the_ravenous', -132, 333, 5, 1),
  camp('mire_widow', 70, 300, 20, 7),
  camp('mire_widow', 95, 340, 16, 6),
  camp('mirefen_broodmother', 98, 348, 3, 1),
  camp('spider_egg', 70, 300, 20, 7),
  camp('spider_egg', 95, 340, 16, 6),
  camp('drowned_dead', 90, 420, 20, 8),
  camp('drowned_dead', 115, 450, 16, 6),
  camp('sloomtooth_the_drowned', 118, 455, 5, 1),
  camp('drowned_warlord', 98, 432, 3, 1),
  camp('fen_troll', -80, 420, 22, 7),
  camp('fen_troll', -105, 455, 18, 6),
  camp('grubjaw', -120, 480, 8, 1),
  camp('gravecaller_cultist', 15, 470, 20, 7),
  camp('gravecaller_cultist', -25, 490, 16, 6),
  camp('gravecaller_summoner', -5, 500, 12, 4),
  camp('gravecaller_mender', 18, 472, 8, 2),
  camp('sister_nhalia', 24, 492, 5, 1),
  camp('deacon_voss', 0, 510, 2, 1),
  camp('bog_bloat', 72, 428, 11, 5),
  camp('bog_bloat', 110, 440, 11, 4),
];
