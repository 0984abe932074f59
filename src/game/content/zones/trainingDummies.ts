import { heroicDungeonTuning, raidBossLines } from '../instances/dungeonDefs';
import { keyedById } from './keyedById';
import { camp, type MobTemplate, type SpawnCamp } from './mob';

const dummy = {
  family: 'humanoid',
  hpBase: 999_999,
  hpPerLevel: 0,
  dmgBase: 0,
  dmgPerLevel: 0,
  moveSpeed: 0,
  aggroRadius: 0,
  loot: [],
  scale: 1.4,
  dummy: true,
  respawnSeconds: 10,
};
const bossDummy = { ...dummy, ...raidBossLines, elite: true, boss: true, ccImmune: true, slowImmune: true };
const heroic = heroicDungeonTuning.nythraxis_boss_arena;

/** The boss dummies borrow the raid boss's numbers, so that what one measures on them holds in the raid. */
export const trainingDummyTemplates = keyedById<MobTemplate>({
  friendly_player_dummy: {
    ...dummy,
    name: 'Friendly Player Dummy',
    minLevel: 20,
    maxLevel: 20,
    attackSpeed: 2,
    armorPerLevel: 0,
    color: 0x74c476,
    friendlyPracticeTarget: true,
  },
  normal_boss_dummy: { ...bossDummy, name: 'Normal Boss Dummy', color: 0x8c5ac8 },
  heroic_boss_dummy: {
    ...bossDummy,
    name: 'Heroic Boss Dummy',
    minLevel: heroic.level,
    maxLevel: heroic.level,
    armorPerLevel: raidBossLines.armorPerLevel * heroic.armorMultiplier,
    color: 0xc8503c,
  },
});

/** A row west of Highwatch; the place at x -40 belongs to that zone's own dummy. */
export const trainingDummyCamps: SpawnCamp[] = [
  camp('friendly_player_dummy', -42, 648, 0, 1),
  camp('normal_boss_dummy', -38, 648, 0, 1),
  camp('heroic_boss_dummy', -36, 648, 0, 1),
];
