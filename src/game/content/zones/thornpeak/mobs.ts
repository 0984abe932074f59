import { keyedById } from '../keyedById';
import { camp, type MobTemplate, type SpawnCamp } from '../mob';
import { cultMobs } from './cultMobs';
import { foothillMobs } from './foothillMobs';
import { pasture } from './stables';
import { stormMobs } from './stormMobs';
import { undeadMobs } from './undeadMobs';

const harmlessMobs = keyedById<MobTemplate>({
  training_dummy: {
    name: 'Training Dummy',
    family: 'humanoid',
    minLevel: 20,
    maxLevel: 20,
    hpBase: 999_999,
    hpPerLevel: 0,
    dmgBase: 0,
    dmgPerLevel: 0,
    attackSpeed: 2,
    armorPerLevel: 0,
    moveSpeed: 0,
    aggroRadius: 0,
    scale: 1.4,
    color: 0xb8924a,
    dummy: true,
    respawnSeconds: 10,
    loot: [],
  },
  stable_horse: {
    name: 'Stable Horse',
    family: 'beast',
    minLevel: 1,
    maxLevel: 1,
    hpBase: 42,
    hpPerLevel: 0,
    dmgBase: 0,
    dmgPerLevel: 0,
    attackSpeed: 2,
    armorPerLevel: 0,
    moveSpeed: 3,
    aggroRadius: 0,
    scale: 1,
    color: 0x8b6b4a,
    ambient: true,
    pasture,
    loot: [],
  },
});

export const thornpeakMobs: Record<string, MobTemplate> = {
  ...harmlessMobs,
  ...foothillMobs,
  ...stormMobs,
  ...cultMobs,
  ...undeadMobs,
};

export const thornpeakCamps: SpawnCamp[] = [
  camp('training_dummy', -40, 648, 0, 1),
  camp('ridge_stalker', -50, 590, 22, 7),
  camp('ridge_stalker', 45, 600, 20, 6),
  camp('old_cragmaw', -82, 575, 5, 1),
  camp('deeprock_kobold', 75, 625, 18, 8),
  camp('deeprock_kobold', 105, 600, 14, 6),
  camp('ironvein_foreman', 100, 617, 5, 1),
  camp('thornpeak_ogre', -90, 700, 22, 7),
  camp('thornpeak_ogre', -60, 730, 18, 6),
  camp('brakka_wallbreaker', -78, 716, 3, 1),
  camp('ogre_crusher', -125, 740, 18, 8),
  camp('warlord_drogmar', -132, 748, 2, 1),
  camp('brutok_skullsmasher', -45, 768, 4, 1),
  camp('stormcrag_elemental', 110, 760, 20, 8),
  camp('stormcrag_elemental', 135, 795, 16, 6),
  camp('shardlord_kazzix', 145, 815, 8, 1),
  camp('wyrmcult_zealot', 55, 820, 20, 8),
  camp('wyrmcult_zealot', 34, 845, 16, 6),
  camp('wyrmcult_necromancer', 40, 855, 14, 5),
  camp('threnos_first_voice', 44, 848, 3, 1),
  camp('boneclad_revenant', -40, 830, 20, 8),
  camp('boneclad_revenant', -40, 838, 16, 6),
  camp('marrowlord_varkas', -34, 842, 5, 1),
  camp('voskar_emberwing', 80, 845, 4, 1),
  camp('wyrmcult_zealot', 80, 845, 7, 2),
  camp('stable_horse', 390, 594, 0, 1),
  camp('stable_horse', 404, 598, 0, 1),
  camp('stable_horse', 418, 602, 0, 1),
];
