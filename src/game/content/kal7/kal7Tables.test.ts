import { expect, test } from 'vitest';
import { kal7ClassById, kal7Classes, kal7ClassRangeYards, kal7CombatProfile } from './classes';
import { kal7CodexCollectionForClass } from './collections/codex';
import { kal7MountDef, kal7Mounts } from './collections/mounts';
import { kal7SpiritSkill, kal7Spirits } from './collections/spirits';
import { kal7RankRequiredLevel } from './gear/equipment';
import { kal7EquipmentRank, kal7EquipmentRanks, kal7RankRarity } from './gear/ranks';
import { kal7MaterialRecipes } from './growth/recipes';
import { kal7SkillUpgradeCost } from './growth/skillUpgrades';
import { kal7MeridianBranches, kal7MeridianMaterials, solitudeTrainingStep } from './growth/training';
import { kal7ClassLevelRow, kal7KeptProgress, kal7LevelProgress, kal7XpToNextLevel } from './levelTable';
import { kal7MaterialKeys } from './materials';
import { kal7MobDefenses, kal7MobHpAttack, kal7MobStatCurve } from './mobCurves';
import { kal7KillXp } from './mobTables';
import { kal7FamilyOfName } from './questFamilies';
import { buildKal7SkillDamage, kal7SkillLearnLevel } from './skills/skill';
import { kal7SkillAbilityById, kal7SkillAbilityCatalog } from './skills/skillAbilities';
import { kal7ClassSkills, kal7SkillById, kal7Skills } from './skills/skills';
import { kal7CooldownNote, kal7SkillDescription } from './skills/skillTexts';
import { kal7StatusById, kal7StatusCategory } from './statuses';

const skill = (id: number) => kal7SkillById(id) as NonNullable<ReturnType<typeof kal7SkillById>>;

test('every class has a deck of twelve that begins with what it can from the start', () => {
  expect(kal7Skills).toHaveLength(60);
  for (const { classId, initialSkillIds } of kal7Classes) {
    const deck = kal7ClassSkills(classId);
    expect(deck.map((row) => row.slot)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
    expect(deck.slice(0, 4).map((row) => row.skillId)).toEqual(initialSkillIds);
    expect(deck.map(kal7SkillLearnLevel)).toEqual([1, 1, 1, 1, 5, 8, 16, 24, 32, 40, 48, 56]);
  }
  expect(kal7ClassSkills(2).map((row) => row.skillId)).toEqual([
    2101, 2111, 2501, 2301, 2503, 2203, 2303, 2201, 2502, 2103, 2204, 2202,
  ]);
  expect(kal7Classes.map(kal7ClassRangeYards)).toEqual([4, 8, 8, 12, 6]);
  expect(buildKal7SkillDamage([[350602, 6000, 100, 5]], 2, 5)).toMatchObject({
    aggregateCoefficient: 30000,
    aggregateLevelUpCoefficient: 500,
  });
  expect(kal7ClassById(6)).toBeUndefined();
});

test('a skill describes what its row does', () => {
  expect(kal7SkillDescription(skill(2201))).toBe(
    'Deals $d damage to an enemy. Up to 7 other enemies within 7 yards of the target take 100% damage.' +
      ` Pushes each enemy hit 5.5 yards away. Dazes the target for 0.9 sec. ${kal7CooldownNote}`,
  );
  expect(kal7SkillDescription(skill(2204))).toBe(' Increases your damage by 25% for 60 sec.');
  expect(kal7SkillDescription(skill(3503), 15)).toBe(
    'Restores 23.04% of maximum health to you and up to 4 party members within 20 yards.',
  );
  expect(kal7SkillDescription(skill(4112), 2)).toContain('for 2.04 sec.');
  expect(kal7SkillDescription(skill(4110))).toBe(`Deals $d damage to an enemy. ${kal7CooldownNote}`);
  expect(kal7SkillDescription(skill(2202))).toContain('for 2 sec.Reduces damage taken by 100% for 4 sec.');
  expect(kal7SkillAbilityCatalog).toHaveLength(65);
  expect(kal7SkillAbilityById('kal7_skill_4112')).toMatchObject({ range: 0, requiresTarget: false, effects: [] });
  expect(kal7SkillAbilityById('kal7_skill_5202')).toMatchObject({ range: 20, school: 'physical' });
  expect(kal7SkillAbilityById('kal7_ultimate_3')).toMatchObject({ range: 7.375, cooldown: 36 });
  expect(kal7SkillAbilityById('fireball')).toBeUndefined();
});

test('statuses keep their ids, names and categories', () => {
  expect(kal7StatusById(32.9)).toMatchObject({ id: 32, key: 'kal7-status-32', name: 'CRIT ATK DMG Boost' });
  expect([0, 165].map(kal7StatusById)).toEqual([undefined, undefined]);
  expect([19, 20, 81, 118, 142, 143, 156, 159, 164].map(kal7StatusCategory)).toEqual(
    'resource core-combat advanced-combat system control advanced-combat system advanced-combat system'.split(' '),
  );
  expect([53, 97, 142, 155, 163].map((id) => kal7StatusById(id)?.valueFormat)).toEqual([0, 1, 0, 3, 0]);
});

test('gear climbs six ranks, and a codex asks a class for its own pieces', () => {
  expect(kal7EquipmentRanks.map((rank) => rank.darksteelCost)).toEqual([1e2, 1e3, 1e4, 1e5, 1e6, 1e7]);
  expect(kal7EquipmentRank(1)?.previousItemsByClass[3]).toEqual([]);
  expect(kal7EquipmentRank(6)?.itemsByClass[5].map((item) => item.equipSlot)).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  expect([3, 7, 0, 2.5].map(kal7RankRequiredLevel)).toEqual([70, Infinity, Infinity, Infinity]);
  expect(kal7RankRarity(7)).toBeUndefined();
  expect(kal7CodexCollectionForClass('rank-two-armory', 4)?.requirements).toHaveLength(8);
  expect(kal7CodexCollectionForClass('rank-three-armory', 9)?.requirements).toEqual([]);
  expect(kal7CodexCollectionForClass('constructor', 1)).toBeUndefined();
});

test('mounts and spirits fall into their grades, and every spirit has its skill', () => {
  expect([1, 2, 3, 4, 5, 6].map((grade) => kal7Mounts.filter((row) => row.grade === grade).length)).toEqual([
    20, 20, 20, 10, 10, 5,
  ]);
  expect(kal7MountDef('time-hydra')).toMatchObject({ grade: 6, name: 'Time Hydra' });
  expect(kal7Spirits).toHaveLength(30);
  expect(kal7SpiritSkill('spirit-epic-05')).toMatchObject({ id: 'spirit-skill-4-05', penetrationBps: 950 });
  expect(kal7SpiritSkill('spirit-mythical-02')).toMatchObject({ bonusDamageBps: 1900, cooldownMs: 4300 });
});

test('every material is good for something', () => {
  const used = new Set<string>(kal7EquipmentRanks.map((rank) => rank.metal));
  const spentByRules = ['solarScroll', 'lunarSeal', 'dawnTear', 'solarWard', 'knowledgeFragment'];
  for (const key of spentByRules) used.add(key);
  for (const recipe of kal7MaterialRecipes) for (const key in recipe.materials) used.add(key);
  for (let level = 1; level < 15; level++) used.add(kal7SkillUpgradeCost(level)?.key ?? '');
  for (const branch of Object.values(kal7MeridianBranches).flat()) {
    for (const [key] of kal7MeridianMaterials(branch, 5)) used.add(key);
  }
  for (let branch = 1; branch <= 7; branch++) {
    for (const level of [1, 5, 9]) {
      for (const { key } of solitudeTrainingStep(branch, level)?.requirements ?? []) used.add(key);
    }
  }
  expect(kal7MaterialKeys.filter((key) => !used.has(key))).toEqual([]);
  expect(kal7SkillUpgradeCost(15)).toBeUndefined();
});

test('each of the first skills is worth more than the plain blows that it takes the place of', () => {
  for (const { classId } of kal7Classes) {
    const { coefficient, impactOffsetMs, cadenceMs } = kal7CombatProfile(classId).basic;
    const plain = (coefficient * impactOffsetMs.length) / cadenceMs;
    const worth = kal7ClassSkills(classId)
      .slice(0, 4)
      .map(({ damage, attackAnimationMs }) => (damage?.aggregateCoefficient ?? 0) / (plain * attackAnimationMs));
    expect(Math.min(...worth)).toBeGreaterThan(1.1);
  }
});

test('250 levels can be reached, and their experience stays a whole number', () => {
  let total = 0;
  for (let level = 1; level < 250; level++) total += kal7XpToNextLevel(level);
  expect(Number.isSafeInteger(total)).toBe(true);
  expect(total).toBeGreaterThan(6e12);
  expect(kal7LevelProgress(1, 0, total)).toEqual({ level: 250, xp: 0, levelUps: 249 });
  expect(kal7ClassLevelRow(6, 1)).toBeUndefined();
  // Nobody who only hunts waits long for his second.
  expect(kal7XpToNextLevel(1) / kal7KillXp(1)).toBeLessThan(10);
});

test('who was kept when the first levels asked for other amounts is as far as all that he has learnt', () => {
  const cases: [kept: [level: number, xp: number, lifetimeXp: number], now: [level: number, xp: number]][] = [
    [
      [1, 1300, 1300],
      [3, 456],
    ],
    [
      [10, 1650, 15420],
      [10, 2763],
    ],
    // By today's amounts, and raised by a host.
    [
      [10, 1650, 14307],
      [10, 1650],
    ],
    [
      [10, 0, 27600],
      [10, 0],
    ],
    [
      [40, 5, 9e9],
      [40, 5],
    ],
  ];
  const now = cases.map(([kept]) => kal7KeptProgress(...kept)).map(({ level, xp }) => [level, xp]);
  expect(now).toEqual(cases.map((row) => row[1]));
});

test('creatures grow with the characters they meet', () => {
  expect(kal7MobHpAttack(0)).toEqual(kal7MobHpAttack(1));
  expect(kal7MobHpAttack(251)).toEqual(kal7MobHpAttack(250));
  expect(kal7MobStatCurve(5, 5)).toMatchObject({ hpPerLevel: 1, dmgPerLevel: 1, statAnchorLevel: 5 });
  const guardian = kal7MobStatCurve(41, 50, 'guardian');
  expect(kal7MobStatCurve(41, 50, 'guardian', true).dmgBase).toBe(guardian.dmgBase);
  expect(kal7MobDefenses(40, 'beast', 'guardian').dodge).toBeLessThan(kal7MobDefenses(40, 'beast').dodge);
  expect(kal7MobDefenses(40, 'no such family', 'normal', 0, { dodge: 7, avoidCritical: Number.NaN })).toMatchObject({
    dodge: 7,
  });
});

test.each([
  ['forest_wolf', 'beast'],
  ['lobo_assustado', 'beast'],
  ['serpente_do_canal_fundo', 'reptile'],
  ['serpe_do_lastro', 'dragonkin'],
  ['colosso_dos_ossos_amados', 'undead'],
  ['colosso_de_vidro', 'elemental'],
  ['saqueador_do_vau', 'humanoid'],
])('%s is of the family %s', (name, family) => {
  expect(kal7FamilyOfName(name)).toBe(family);
});
