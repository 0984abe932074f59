import { Color, Group } from 'three';
import { expect, it } from 'vitest';
import { dungeonDefs } from '../../../../src/game/content/instances/dungeonDefs';
import { dungeonInterior } from '../../../../src/game/content/instances/interiors';
import { variantFor } from '../../../../src/game/content/instances/variants';
import { furnishInterior } from '../../../../src/render/interiors/buildInterior';
import { dressings, torchStyles } from '../../../../src/render/interiors/dressings';
import { Fires } from '../../../../src/render/interiors/fires';
import type { KitPlacements } from '../../../../src/render/interiors/kitPlacements';
import { pieceKinds } from './interiors';

/** What would be cast, without casting it. */
function furnish(id: string) {
  const interior = dungeonInterior(dungeonDefs[id]);
  const variant = variantFor(interior);
  const dressing = dressings[variant];
  const pieces: { kind: string; x: number; z: number }[] = [];
  const cast = {
    add: (kind: string, x: number, _y: number, z: number) => pieces.push({ kind, x, z }),
    face: () => {},
    lay: () => {},
    glowStrip: () => {},
  } as unknown as KitPlacements;
  const fires = new Fires(true);
  const [floorTint, wallTint, group] = [new Color(), new Color(), new Group()];
  const works = {
    cast,
    fires,
    variant,
    dressing,
    dress: {},
    torch: torchStyles[variant],
    floorTint,
    wallTint,
    relics: [{ x: 0, z: 50 }],
    doors: [{ x: 0, z: 110 }],
    lowGfx: true,
    group,
  };
  furnishInterior(works, interior.layout);
  return { interior, pieces, lights: fires.sites };
}

const halls = Object.values(dungeonDefs).filter(({ interior }) => interior !== 'wildheart');

it('has a model for every piece that a hall or a keep is built from', () => {
  const asked = halls.flatMap(({ id }) => furnish(id).pieces.map(({ kind }) => kind));
  expect([...new Set(asked)].filter((kind) => !pieceKinds.has(kind))).toEqual([]);
});

it.each(['the_last_keep', 'dawnhold_castle'])('lights and furnishes every room of %s', (id) => {
  const { interior, pieces, lights } = furnish(id);
  const bare = (interior.layout.rooms ?? []).filter(({ x0, x1, z0, z1 }) => {
    const holds = ({ x, z }: { x: number; z: number }) => x > x0 && x < x1 && z > z0 && z < z1;
    const furniture = pieces.filter(({ kind }) => !/^(floor|wall)/.test(kind));
    return !lights.some(holds) || !furniture.some(holds);
  });
  expect(bare).toEqual([]);
});
