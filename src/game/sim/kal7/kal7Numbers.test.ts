import { expect, test } from 'vitest';
import { kal7RankItems } from '../../content/kal7/gear/equipment';
import { testWorld } from '../world/testWorld';
import { type Kal7DamageRequest, kal7DamageMultipliers, resolveKal7Damage } from './combat/damage';
import { kal7Rules } from './kal7Rules';
import { parseKal7SavedState } from './savedState';
import { codexCollectionProgress } from './stats/collections';
import { computeKal7Stats, kal7StatSources } from './stats/computeStats';

const blow: Kal7DamageRequest = {
  rawDamage: 1000,
  channel: 'physical',
  attacker: {},
  defender: {},
  targetKind: 'monster',
  attackKind: 'basic',
  hitRoll: 0,
  criticalRoll: 9999,
  buildBalance: { attackerLevel: 10, defenderLevel: 10 },
};

test('a blow lands, is guarded against and never vanishes', () => {
  expect(resolveKal7Damage(blow)).toMatchObject({ hit: true, critical: false, damage: 1000 });
  expect(resolveKal7Damage({ ...blow, defender: { physicalDefense: 100 } }).damage).toBe(500);
  expect(resolveKal7Damage({ ...blow, forceCritical: true })).toMatchObject({ critical: true });
  expect(resolveKal7Damage({ ...blow, rawDamage: 0, forceHit: true })).toMatchObject({ hit: false, damage: 0 });
  expect(resolveKal7Damage({ ...blow, buildBalance: undefined, forceHit: false }).hit).toBe(false);
  // Out of range, a value counts as its default and not as the nearest bound.
  expect(resolveKal7Damage({ ...blow, attacker: { penetrationBps: 11000 } }).netPenetrationBps).toBe(0);
  const guarded = { allDamageReductionBps: 10000, bossDamageReductionBps: 10000 };
  expect(resolveKal7Damage({ ...blow, targetKind: 'boss', defender: guarded }).damage).toBe(300);
});

test('bonuses and reductions are held within their bounds', () => {
  expect(kal7DamageMultipliers([-9000, -9000], 0).offensiveAddendBps).toBe(-8000);
  expect(kal7DamageMultipliers([9000, 9000], 0, 0, 1, 'pvp').offensiveAddendBps).toBe(10000);
  expect(kal7DamageMultipliers([], 9000).damageReductionBps).toBe(7000);
  expect(kal7DamageMultipliers([], -50).damageReductionBps).toBe(0);
});

test('stats follow from what one wears, down to the last piece put back', () => {
  const bare = computeKal7Stats({ classId: 1, level: 30 });
  const set = kal7RankItems(1, 2);
  const worn = {
    classId: 1,
    level: 30,
    kal7Equipment: Object.fromEntries(set.map((item) => [item.equipSlot, item.itemId])),
    kal7EquipmentInstances: Object.fromEntries(
      set.map(({ itemId }) => [itemId, { itemId, enhancement: 0, affixes: { enchantment: [[0, 50] as const] } }]),
    ),
  };
  const dressed = computeKal7Stats(worn);
  expect(dressed.physicalAttack).toBeGreaterThan(bare.physicalAttack);
  expect(dressed).toMatchObject({ penetrationBps: 100, penetrationDefenseBps: 300 });
  expect(codexCollectionProgress('rank-two-armory', worn)).toMatchObject({ completed: true, current: 8 });
  // Each has been forged into the next one.
  const reforged = kal7RankItems(1, 3).map(({ itemId }) => [itemId, { itemId, enhancement: 0 }]);
  const later = { ...worn, kal7EquipmentInstances: Object.fromEntries(reforged) };
  expect(codexCollectionProgress('rank-two-armory', later).completed).toBe(true);
  const broken = {
    ...worn,
    kal7EquipmentInstances: { [set[0].itemId]: { itemId: set[0].itemId, enhancement: 3, destroyed: true as const } },
  };
  expect(computeKal7Stats(broken).physicalAttack).toBeLessThan(dressed.physicalAttack);
  const { contributions, values } = kal7StatSources(worn);
  const sum = contributions.filter((row) => row.statusId === 20).reduce((total, row) => total + row.value, 0);
  expect(sum).toBe(values.get(20));
  expect(() => computeKal7Stats({ classId: 1, level: 251 })).toThrow('kal7 level row missing');
});

test('a damaged record loses the slot that is no number, and nothing else', () => {
  const [item] = kal7RankItems(1, 2);
  const kal7EquipmentInstances = { [item.itemId]: { itemId: item.itemId, enhancement: 2 } };
  const worn = (value: unknown) =>
    parseKal7SavedState({ kal7EquipmentInstances, kal7Equipment: { [item.equipSlot]: value } }, 1, true);
  expect(worn(item.itemId).kal7Equipment).toEqual({ [item.equipSlot]: item.itemId });
  for (const odd of [String(item.itemId), { valueOf: 1, toString: 1 }]) {
    expect(worn(odd)).toEqual({ kal7EquipmentInstances });
  }
});

test('a plain piece keeps over a save what it has taken over from the best of its slot', () => {
  const made = () => testWorld({ level: 250, config: { rules: kal7Rules, playerClassKal7: 'lancer' } });
  const world = made();
  const [plain, best] = [1, 6].map((rank) => kal7RankItems(5, rank)[4].itemId);
  const affixes = { enchantment: [[24, 114] as const, [29, 76] as const] };
  world.record.kal7EquipmentInstances = {
    [best]: { itemId: best, enhancement: 5, affixes },
    [plain]: { itemId: plain, enhancement: 0 },
  };
  world.kal7EquipItem(plain);
  const back = made();
  back.loadCharacter(back.playerId, world.saveCharacter(world.playerId));
  expect(back.record.kal7EquipmentInstances).toEqual(world.record.kal7EquipmentInstances);
  expect(back.record.kal7EquipmentInstances?.[plain]?.affixes).toEqual(affixes);
});

test('who has passed the last classic level comes back as he left', () => {
  const made = () => testWorld({ config: { rules: kal7Rules, playerClassKal7: 'lancer' } });
  const left = made();
  left.setPlayerLevel(134);
  left.player.resource = 90;
  const back = made();
  expect(back.loadCharacter(back.playerId, left.saveCharacter(left.playerId))).toBe(true);
  // His body is a classic warrior's, who would have left his rage behind.
  expect(back.player).toMatchObject({ level: 134, maxHp: left.player.maxHp, resource: 90 });
});

test('a save that names no class, or one that there isn’t, still brings back the rest', () => {
  const world = testWorld({ level: 60, config: { rules: kal7Rules, playerClassKal7: 'lancer' } });
  world.record.kal7Materials = { solarScroll: 5 };
  const kept = world.saveCharacter(world.playerId);
  for (const classId of [99, -1, 1.5, null]) {
    const profile = { ...(kept?.profile as object), classId };
    expect(world.loadCharacter(world.playerId, { ...kept, profile }), String(classId)).toBe(true);
    expect(world.record).toMatchObject({ kal7ClassId: 5, kal7Materials: { solarScroll: 5 } });
  }
});

test('a talisman is seen in the hand that a rod leaves free', () => {
  const world = testWorld({ level: 40, config: { rules: kal7Rules, playerClassKal7: 'taoist' } });
  const { record, player } = world;
  const talisman = kal7RankItems(3, 1).find(({ equipSlot }) => equipSlot === 4) ?? expect.unreachable();
  record.kal7EquipmentInstances = { [talisman.itemId]: { itemId: talisman.itemId, enhancement: 0 } };
  world.kal7EquipItem(talisman.itemId);
  expect(player.offhandItemId).toBe('kal7_talisman_1');
  world.kal7UnequipSlot(4);
  expect(player.offhandItemId).toBeNull();
});
