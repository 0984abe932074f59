// What an author has made is what he then plays.
import { beforeAll, expect, it, vi } from 'vitest';
import { normalizeMapDocument } from '../../../src/editor/document/normalizeMapDocument';
import { mapDocumentToWorldContent } from '../../../src/editor/document/worldContent';
import { anchorDocumentOf, mergeAnchorsIntoProjections } from '../../../src/editor/model/anchorPlans';
import { installWorld } from '../../../src/game/content/activeWorld';
import { editorWorldTemplate } from '../../../src/game/content/kal7/arc/editorWorldTemplate';
import type { Kal7ArcMapProjection } from '../../../src/game/content/kal7/arc/projection';
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { emptyMoveInput } from '../../../src/game/content/shared/moveInput';
import { SeededRandom } from '../../../src/game/content/shared/random';
import { isRecord } from '../../../src/game/content/shared/records';
import { terrainHeight } from '../../../src/game/content/terrain/lattice';
import { pointAtBearing } from '../../../src/game/content/towns/plan';
import { kal7Rules } from '../../../src/game/sim/kal7/kal7Rules';
import { placeOnGround } from '../../../src/game/sim/movement/ground';
import { isSwimming } from '../../../src/game/sim/movement/swimming';
import { World } from '../../../src/game/sim/world/world';
import { localWorldConfig } from '../../../src/game/start/localWorld';
import { PLAYTEST_KEY } from '../../../src/game/start/playtest/playtestRecord';
import { readPlaytestHandoff } from '../../../src/game/start/playtest/readPlaytestHandoff';
import { Campaigner } from './campaigner';

const SEED = 20061;
const template = editorWorldTemplate(SEED);
const store = new Map<string, string>();
beforeAll(() => {
  vi.stubGlobal('sessionStorage', {
    getItem: (key: string) => store.get(key) ?? null,
    removeItem: (key: string) => store.delete(key),
  });
});

/** West of the town. */
const START = { x: -130, z: -120 };
const POND = { x: -60, z: -150 };
const stamp = (at: Point, delta: number, radius = 14) => ({ ...at, radius, delta, falloff: 'smooth' });

/** As the editor keeps it, hands it on, and the game takes it up. */
function playtest(edits: object = {}, camps: object[] = [], anchors: { stageIndex: number; points: Point[] }[] = []) {
  const { zones, npcs, groundObjects: objects, roads } = template;
  const content = { zones, camps: [...template.camps, ...camps], npcs, objects, roads };
  const map = normalizeMapDocument(JSON.stringify({ content, ...edits }));
  if (!map) throw new Error('No map');
  const plans = anchors.map((plan) => ({ mapId: 'm01-vila-do-vau', questId: 'M01-Q01', ...plan }));
  const projections = template.kal7ArcMapProjections as readonly Kal7ArcMapProjection[];
  const kal7ArcMapProjections = mergeAnchorsIntoProjections(anchorDocumentOf(plans), projections);
  const handoff = { content: { ...mapDocumentToWorldContent(map), kal7ArcMapProjections }, seed: SEED };
  store.set(PLAYTEST_KEY, JSON.stringify({ ...handoff, gameProfile: 'kal7-gameplay-port' }));
  const { content: world } = readPlaytestHandoff() ?? {};
  const hero = { playerClass: 'warrior', playerName: 'Ada', playerClassKal7: 'warrior', rules: kal7Rules } as const;
  const sim = new World(localWorldConfig({ ...hero, world, seedOverride: SEED }));
  return { sim, map };
}

it('stands, is stopped, swims and fights on the land as it was edited', () => {
  const { sim, map } = playtest(
    {
      terrainEdits: [stamp(START, 9, 30), { ...stamp(POND, -9), mode: 'level' }],
      placements: [{ assetId: 'town/eastbrook_inn', x: START.x, z: START.z + 12, collide: true, collideRadius: 4 }],
      blockers: [{ x1: START.x - 20, z1: START.z - 10, x2: START.x + 20, z2: START.z - 10 }],
      playerStart: START,
    },
    [{ mobId: 'forest_wolf', center: { x: -150, z: -150 }, radius: 4, count: 1 }],
  );
  const { player } = sim;
  const height = player.pos.y;
  const away = (facing: number): number => {
    placeOnGround(sim.ctx, player, START.x, START.z);
    for (let tick = 0; tick < 80; tick++) {
      sim.setMoveInput({ ...emptyMoveInput(), forward: true }, facing);
      sim.tick();
    }
    sim.setMoveInput(emptyMoveInput(), facing);
    return distXZ(player.pos, START);
  };
  expect(distXZ(player.pos, START)).toBeLessThan(1);
  // To the house, to the wall, and into the open.
  const [toHouse, toWall, open] = [0, Math.PI, Math.PI / 2].map(away);
  expect([toHouse, toWall]).toEqual([expect.closeTo(12 - 4 - 0.5, 1), expect.closeTo(10 - 0.5 - 0.5, 1)]);
  expect(open).toBeGreaterThan(20);

  placeOnGround(sim.ctx, player, POND.x, POND.z);
  sim.tick();
  expect(isSwimming(SEED, player)).toBe(true);

  const wolf = [...sim.entities.values()].find(
    ({ templateId, pos }) => templateId === 'forest_wolf' && distXZ(pos, { x: -150, z: -150 }) < 8,
  );
  if (!wolf) throw new Error('The camp is empty');
  sim.setPlayerLevel(20);
  placeOnGround(sim.ctx, player, wolf.pos.x, wolf.pos.z + 2);
  player.facing = Math.PI;
  sim.targetEntity(wolf.id);
  sim.startAutoAttack();
  for (let tick = 0; tick < 1200 && !wolf.dead; tick++) sim.tick();
  expect(wolf.dead).toBe(true);

  // The editor reads its heights from the same map over the same land.
  installWorld(mapDocumentToWorldContent(map, template));
  expect(terrainHeight(START.x, START.z, SEED)).toBeCloseTo(height, 3);
});

/** Yards from the inn's middle, where one who comes toward each of its sides is stopped. */
function stopsRound(rotY: number, scale: number): number[] {
  const { sim } = playtest({
    placements: [{ assetId: 'town/eastbrook_inn', ...START, collide: true, rotY, scale }],
    terrainEdits: [{ ...START, radius: 60, delta: 6, mode: 'level' }],
  });
  return [0, 1, 2, 3].map((quarter) => {
    const bearing = rotY + (quarter * Math.PI) / 2;
    const { x, z } = pointAtBearing(START, bearing, 22);
    placeOnGround(sim.ctx, sim.player, x, z);
    for (let tick = 0; tick < 90; tick++) {
      sim.setMoveInput({ ...emptyMoveInput(), forward: true }, bearing + Math.PI);
      sim.tick();
    }
    const { pos } = sim.player;
    return (pos.x - START.x) * Math.sin(bearing) + (pos.z - START.z) * Math.cos(bearing);
  });
}

it('stops one at each wall of a house, however it is turned and sized', () => {
  const [side, front] = [7.5 / 2, 6 / 2];
  const walls = (scale: number) => [front, side, front, side].map((wall) => expect.closeTo(wall * scale + 0.5, 1));
  expect(stopsRound(0, 1)).toEqual(walls(1));
  expect(stopsRound(0.7, 2)).toEqual(walls(2));
});

const ODD = [null, 'x', '', -1, 1e300, {}, [], [1], true, '<img src=x onerror=alert(1)>', '__proto__'];

function spoil(value: unknown, random: SeededRandom, share: number): unknown {
  if (random.next() < share) return random.pick(ODD);
  if (Array.isArray(value)) return value.map((entry) => spoil(entry, random, share));
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, spoil(entry, random, share)]));
}

it.each([0.002, 0.01, 0.03, 0.1])('is played as well as may be with %f of its values spoilt', (share) => {
  const random = new SeededRandom(7);
  const { zones, camps, npcs, groundObjects: objects, roads } = template;
  const spoilt = (rows: readonly object[]) => rows.map((row) => spoil(row, random, share));
  const content = {
    zones: spoilt(zones),
    camps: spoilt(camps),
    objects: spoilt(objects),
    roads: spoilt(roads),
    npcs,
  };
  const { sim } = playtest({ content, terrainEdits: spoilt([stamp(START, 4)]), playerStart: START });
  for (let tick = 0; tick < 20; tick++) sim.tick();
  expect(Number.isFinite(sim.player.pos.y)).toBe(true);
});

it('plays the first quest to its end, also where its author has moved a stage', () => {
  const clues = [0, 1, 2].map((i) => ({ x: START.x + 8 * i, z: START.z }));
  for (const anchors of [[], [{ stageIndex: 1, points: clues }]]) {
    const hero = new Campaigner('warrior', playtest({}, [], anchors).sim);
    const seen = new Set<string>();
    while (!hero.hasDone('M01-Q01') && hero.world.ctx.time < 3600) {
      hero.act();
      hero.world.tick();
      for (const { templateId, pos } of hero.world.entities.values())
        if (templateId.startsWith('kal7_objective')) seen.add(`${Math.round(pos.x)},${Math.round(pos.z)}`);
    }
    expect(hero.hasDone('M01-Q01')).toBe(true);
    const expected = clues.map(({ x, z }) => `${x},${z}`);
    expect(expected.filter((place) => seen.has(place))).toEqual(anchors.length > 0 ? expected : []);
  }
});
