import { expect, it } from 'vitest';
import { surveyRifts } from '../../../../../tools/story/rifts/floorSurvey';
import { buildRiftFloor } from './buildRiftFloor';
import { newRiftGear, recomputeRiftGearStats, riftGearFromPayload } from './riftGear';
import { validateRiftManifest } from './riftManifest';
import { allRiftMobs } from './riftMobs';
import { heuristicRiftManifest, summarizeRift } from './riftSummary';
import { riftThemes } from './riftThemes';

it('every floor can be walked and solved, and all that a floor may hold occurs', () => {
  const { faults, met } = surveyRifts(30);
  expect(faults).toEqual([]);
  const puzzles = ['none', 'rune_pylons', 'ice_slide', 'boulder_push', 'sequence'].map((kind) => `puzzle ${kind}`);
  const themes = [...riftThemes.map(({ id }) => id), 'infernal'].map((id) => `theme ${id}`);
  expect([...met].sort()).toEqual([...puzzles, ...themes, 'gate', 'rollers', 'pools', 'platform'].sort());
});

/** As every client will build it; a change here is another world for all who play. */
it('a seed is the same floor for ever', () => {
  const { name, layout, spawns } = buildRiftFloor(77, 22, 1);
  expect([name, layout.zMax, spawns.length, spawns[0]]).toMatchInlineSnapshot(`
    [
      "Boneyard Reaches: Depth 2",
      114,
      10,
      {
        "level": 22,
        "templateId": "rift_boneclad",
        "x": -6.2,
        "z": 17.3,
      },
    ]
  `);
  // An index beyond the last is the boss's floor, which holds nothing but his cache.
  const last = buildRiftFloor(77, 22, 9);
  expect([last.isBoss, last.objects.map(({ kind }) => kind)]).toEqual([true, ['chest']]);
});

it('a manifest from outside is believed only when all of it is sound', () => {
  const summary = summarizeRift(77, 22);
  const manifest = heuristicRiftManifest(summary);
  if (!manifest) throw new Error('no manifest');
  const errorsOf = (changes: object) => validateRiftManifest({ ...manifest, ...changes }, summary.floorCount).errors;
  expect(errorsOf({})).toEqual([]);
  expect(validateRiftManifest('floors').errors).toEqual(['manifest must be an object']);
  const { floors, boss } = manifest;
  expect(errorsOf({ floors: Array(9).fill(floors[0]) }).slice(0, 3)).toEqual([
    `expected ${summary.floorCount} floors`,
    'invalid floor count',
    'floor 1 has invalid index',
  ]);
  const [first, ...others] = floors;
  expect(errorsOf({ floors: [{ ...first, monsterIds: [boss.templateId] }, ...others] })).toEqual([
    'floor 0 contains an incompatible monster',
  ]);
  expect(errorsOf({ boss: { ...boss, templateId: 'rift_boss_ritualist' }, rewards: { lootMultiplier: '2' } })).toEqual([
    'invalid boss template',
    'boss is incompatible with final theme',
    'invalid loot multiplier',
    'invalid crafting material bias',
  ]);
});

it('a breather keeps three of four creatures, and the boss takes his name from the manifest', () => {
  const manifest = heuristicRiftManifest(summarizeRift(77, 22));
  if (!manifest) throw new Error('no manifest');
  const [bare, told] = [buildRiftFloor(77, 22, 0), buildRiftFloor(77, 22, 0, manifest)];
  expect(told.spawns).toHaveLength(bare.spawns.length - Math.floor(bare.spawns.length / 4));
  const renamed = { ...manifest, boss: { ...manifest.boss, name: 'Old Rimejaw' } };
  expect(buildRiftFloor(77, 22, 9, renamed).spawns.find(({ boss }) => boss)?.name).toBe('Old Rimejaw');
});

it("a lord's ranked ways are all ways that he has, and his adds exist", () => {
  const lords = Object.values(allRiftMobs).filter(({ rankMechanics }) => rankMechanics);
  expect(lords).toHaveLength(10);
  for (const lord of lords) {
    expect(Object.keys(lord)).toEqual(expect.arrayContaining(lord.rankMechanics ?? []));
    expect(Object.keys(allRiftMobs)).toContain(lord.summonAdds?.mobId ?? 'rift_spawnling');
  }
});

it('a stored piece of rift gear is made anew, or is none', () => {
  const band = 'riftbound_band_of_might';
  const rift = newRiftGear(band, 'S', 'rift-1-abc');
  if (!rift) throw new Error('no gear');
  const worn = { boundTo: 'ann', rift: { ...rift, upgradeLevel: 5, enchant: { stat: 'spi', value: 3 } as const } };
  recomputeRiftGearStats(worn);
  // A generous hand has been at it.
  const forged = { ...worn, rift: { ...worn.rift, power: 99, gemSlots: 9 }, rolled: { stats: { str: 99 } } };
  expect(riftGearFromPayload(band, forged, 'ann')).toEqual(worn);
  expect(worn).toMatchObject({ rolled: { quality: 'epic', stats: { str: 11, sta: 5, spi: 3 } } });
  const gem = 'rift_gem_azure' as const;
  for (const broken of [
    { upgradeLevel: 6 },
    { gems: [gem, gem, gem] },
    { enchant: { stat: 'spi', value: 4 } as const },
    { sourceEventId: '' },
  ]) {
    expect(riftGearFromPayload(band, { rift: { ...worn.rift, ...broken } }, 'ann')).toBeNull();
  }
  expect(riftGearFromPayload('iron_ring', worn, 'ann')).toBeNull();
});
