import { expect, it } from 'vitest';
import { builtinWorld } from '../../game/content/builtinWorld';
import type { MapDocument } from './mapDocument';
import { normalizeMapDocument } from './normalizeMapDocument';
import { mapDocumentToWorldContent } from './worldContent';

const zone = (extra: object = {}) => ({ zMin: 0, zMax: 100, hub: { x: 5, z: 50 }, ...extra });
const map = (extra: object = {}, content: object = {}) => ({ content: { zones: [zone()], ...content }, ...extra });
const read = (value: unknown): MapDocument => {
  const read = normalizeMapDocument(value);
  if (!read) throw new Error('No document');
  return read;
};

it('refuses what is no map', () => {
  const none = ['', '{"content', '12', '[]', 'null', null, 3, [], {}, { content: 7 }, { content: { zones: {} } }];
  for (const value of [...none, { content: { zones: [{ zMin: 0, zMax: 9 }, { zMin: 'a' }, null] } }])
    expect(normalizeMapDocument(value), JSON.stringify(value)).toBeNull();
});

it('completes and bounds what it is given', () => {
  const { meta, content, ...rest } = read(
    map(
      {
        terrainEdits: [
          { x: 0, z: 0, radius: 500, delta: 900, falloff: 'odd' },
          { x: 0, z: 0, radius: 0 },
          { x: 1e300, z: 0, radius: 5 },
        ],
        placements: [
          { assetId: 'a/b', x: 1, z: 2, scale: 0, collideRadius: 0 },
          { assetId: 'a', x: 1, z: 2e4 },
          { assetId: 'x'.repeat(129), x: 0, z: 0 },
        ],
        blockers: [
          { x1: 0, z1: 0, x2: 0.4, z2: 0 },
          { x1: 0, z1: 0, x2: 0, z2: 300 },
        ],
        biomePaint: { cell: 4, cols: 2, rows: 2, ids: [0, 3.5, -1, 17] },
        waterLevel: 55,
        playerStart: { x: 20000, z: 1 },
      },
      {
        camps: [{}, { mobId: 'wolf', center: { x: 0, z: 0 }, count: 40, minLevel: 10, maxLevel: 5 }],
        npcs: { ['n'.repeat(80)]: { id: 'n', pos: { x: 0, z: 0 }, color: -5, banker: 1 } },
        roads: [
          [
            { x: 0, z: 0 },
            { x: 1e9, z: 0 },
            { x: 9, z: 0 },
          ],
          [{ x: 0, z: 0 }],
        ],
      },
    ),
  );
  expect(rest).toEqual({
    version: 2,
    terrainEdits: [{ x: 0, z: 0, radius: 200, delta: 200, falloff: 'smooth' }],
    placements: [{ assetId: 'a/b', x: 1, z: 2, rotY: 0, scale: 1, collide: false, collideRadius: 0.1 }],
    blockers: [{ x1: 0, z1: 0, x2: 0, z2: 200 }],
    biomePaint: { cell: 4, cols: 2, rows: 2, originX: 0, originZ: 0, ids: [0, 255, 255, 255] },
    waterLevel: 40,
    playerStart: { x: 20000, z: 1 },
  });
  expect(meta).toMatchObject({ name: 'Untitled Map', seed: 20061 });
  expect(content.camps).toMatchObject([{ mobId: 'wolf', radius: 5, count: 32, minLevel: 10, maxLevel: 10 }]);
  expect(Object.entries(content.npcs)).toMatchObject([['n'.repeat(64), { name: 'Villager', color: 0 }]]);
  expect(content.npcs['n'.repeat(64)]).not.toHaveProperty('banker');
  expect(content.roads).toEqual([
    [
      { x: 0, z: 0 },
      { x: 9, z: 0 },
    ],
  ]);
  expect(mapDocumentToWorldContent(read(map({ playerStart: { x: 20000, z: 1 } }))).playerStart).toEqual(
    builtinWorld.playerStart,
  );
});

it('forgets nothing of the built-in world’s camps and people', () => {
  const camps = builtinWorld.camps.filter(({ radius }) => radius > 0);
  expect(read(map({}, { camps, npcs: builtinWorld.npcs })).content).toMatchObject({ camps, npcs: builtinWorld.npcs });
});

it('keeps a zone within what the land can bear', () => {
  const [first, second, third] = read({
    content: {
      zones: [
        zone({ zMax: 9999, xMin: 'a', xMax: -9e9, levelRange: [12.7, 0], lakes: [{ x: 0, z: 0, radius: 0.1 }, 4] }),
        zone({ xMin: -9000, xMax: 9000, pois: [{ x: 25000, z: 0, label: 4 }], biome: 'moon', southPassX: '<b>' }),
        zone({ zMin: 500, zMax: -500, xMin: -9000 }),
      ],
    },
  }).content.zones;
  expect(first).toMatchObject({ zMax: 2000, xMin: -10000, xMax: -8000, levelRange: [12, 1], lakes: [{ radius: 0.5 }] });
  expect(first.graveyard).toEqual({ x: 5, z: 50 });
  expect(second).toMatchObject({ xMin: -9000, xMax: -7000, biome: 'vale', pois: [{ x: 10000, label: '' }] });
  expect(second).not.toHaveProperty('southPassX');
  expect(third).toMatchObject({ zMin: -500, zMax: 500, xMin: -9000, xMax: -7000 });
});

it('stops at the length that all roads together may have, and takes any text as a key', () => {
  const zigzag = Array.from({ length: 256 }, (_, i) => ({ x: i % 2 ? 10000 : -10000, z: i }));
  const { roads, npcs } = read(
    `{"content":{"zones":[${JSON.stringify(zone())}],"roads":${JSON.stringify([zigzag, zigzag])},
      "npcs":{"__proto__":{"id":"p","pos":{"x":1,"z":1}},"constructor":{"id":"c","pos":{"x":1,"z":1}}}}}`,
  ).content;
  expect(roads).toHaveLength(1);
  expect(roads[0]).toHaveLength(5);
  expect(Object.keys(npcs)).toEqual(['__proto__', 'constructor']);
  expect(Object.getPrototypeOf(npcs)).toBe(Object.prototype);
});
