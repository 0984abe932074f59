// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { builtinWorld } from '../../../game/content/builtinWorld';
import { dungeonDefs } from '../../../game/content/instances/dungeonDefs';
import { keepInteriors } from '../../../game/content/instances/keepInteriors';
import { dungeonInstanceOrigin } from '../../../game/content/instances/space';
import { DEFAULT_SEED } from '../../../game/content/shared/constants';
import type { Entity } from '../../../game/sim/world/entity';
import { World } from '../../../game/sim/world/world';
import type { Pen } from '../pen';
import { dungeonFloorPlanSvg } from './dungeonFloorPlan';
import { DungeonMapPainter, dawnholdMapSpec, lastKeepMapSpec } from './dungeonMapPainter';
import { dungeonMinimapView, dungeonWorldMapView } from './dungeonMapView';

const world = new World({ playerClass: 'mage', seed: DEFAULT_SEED, world: builtinWorld });
const place = (id: string, x: number, z: number) => {
  const origin = dungeonInstanceOrigin(dungeonDefs[id].index, 2);
  Object.assign(world.player.pos, { x: origin.x + x, z: origin.z + z });
};
const painters = {
  the_last_keep: new DungeonMapPainter(lastKeepMapSpec),
  dawnhold_castle: new DungeonMapPainter(dawnholdMapSpec),
};
const pen = () => ({ fillRect: vi.fn(), drawImage: vi.fn() }) as unknown as Pen;

it.each([
  ['the_last_keep', 26, 0, 'The Last Keep: Undercroft'],
  ['the_last_keep', 0, 24, 'The Last Keep: State Floor'],
  ['the_last_keep', 0, 72, 'The Last Keep: Residence'],
  ['the_last_keep', 33, 95, 'The Last Keep: Tower'],
  ['dawnhold_castle', 0, 12, 'Dawnhold Castle: Ground Floor'],
  ['dawnhold_castle', 20, 40, 'Dawnhold Castle: Solar Floor'],
] as const)('titles the map of %s at %i, %i', (id, x, z, title) => {
  place(id, x, z);
  for (const [each, painter] of Object.entries(painters))
    expect(painter.paintWorldMap(pen(), world, 560)).toBe(each === id ? title : '');
});

it('shows all of a castle in the window, and keeps the player in the middle of the round map', () => {
  place('the_last_keep', 0, 0);
  const whole = dungeonWorldMapView(keepInteriors.lastkeep, world, 560, 40)?.plate;
  expect(whole).toMatchObject({ my: 40, h: 480 });
  expect(whole && 2 * whole.mx + whole.w).toBeCloseTo(560);
  const [near, close] = [1.5, 3].map((scale) => dungeonMinimapView(keepInteriors.lastkeep, world, 162, scale));
  expect(close?.plate.w).toBeCloseTo(2 * (near?.plate.w ?? 0));
  for (const view of [near, close]) expect(view?.markers.at(-1)).toMatchObject({ label: 'you', mx: 81, my: 81 });
});

it('marks the way out and what lies about, but no corpse', () => {
  place('the_last_keep', 0, 0);
  const own = world.player;
  const entities = world.entities as Map<number, Entity>;
  const stand = (id: number, fields: object) =>
    entities.set(id, { ...own, id, pos: { ...own.pos, x: own.pos.x + 4 }, kind: 'object', ...fields });
  stand(-1, { templateId: 'dungeon_exit', lootable: false });
  stand(-2, { templateId: 'last_keep_signet', lootable: true });
  stand(-3, { templateId: 'last_keep_signet', lootable: false });
  stand(-4, { templateId: 'forest_wolf', kind: 'mob', dead: true, lootable: true });
  const view = dungeonWorldMapView(keepInteriors.lastkeep, world, 560, 40);
  for (const id of [-1, -2, -3, -4]) entities.delete(id);
  expect(view?.markers.map(({ label }) => label)).toEqual(['dungeonExit', 'loot', 'you']);
});

it('draws a floor from its rooms where the painted picture is missing', async () => {
  const asked: string[] = [];
  vi.stubGlobal(
    'Image',
    class {
      src = '';
      async decode() {
        asked.push(this.src);
        if (!this.src.startsWith('data:')) throw new Error('not found');
      }
    },
  );
  place('dawnhold_castle', 20, 40);
  const painter = new DungeonMapPainter(dawnholdMapSpec);
  const sheet = pen();
  painter.paintWorldMap(sheet, world, 560);
  expect(sheet.drawImage).not.toHaveBeenCalled();
  await vi.waitFor(() => expect(asked).toHaveLength(2));
  painter.paintWorldMap(sheet, world, 560);
  vi.unstubAllGlobals();
  expect(sheet.drawImage).toHaveBeenCalledOnce();
  expect(asked[0]).toBe('/map_bg/dawnhold_solar.webp');
  expect(decodeURIComponent(asked[1])).toContain(dungeonFloorPlanSvg(keepInteriors.dawnhold, 'solar'));
});
