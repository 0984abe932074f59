import { Group, Material, Mesh, PointLight } from 'three';
import { expect, it, vi } from 'vitest';
import { bgRuneTypes, fieldTeams, RUNE_TEMPLATE } from '../../game/content/contests/battleground';
import type { Entity } from '../../game/sim/world/entity';
import type { BattlegroundFlagView, BattlegroundMatchView } from '../../game/sim/world/views';
import type { Frame, Stage } from '../stage';
import { buildDashedRing } from './dashedRing';
import { buildBattlegroundMarker } from './fieldMarkerBodies';
import { BattlegroundMarkerVisuals, flagChange } from './fieldMarkers';

vi.mock('../dressing/dressingModels', async (original) => ({
  ...(await original<object>()),
  awaitsDressingModel: () => false,
}));

it('tells what has happened to a flag', () => {
  expect([
    flagChange(null, 'home'),
    flagChange('home', 'carried'),
    flagChange('dropped', 'carried'),
    flagChange('carried', 'dropped'),
    flagChange('carried', 'home'),
    flagChange('dropped', 'home'),
    flagChange(null, 'carried'),
  ]).toEqual([null, 'pickup', 'pickup', null, 'capture', 'return', null]);
});

it('lights sparks where a flag was seen to go home, and none for one that went home long out of sight', () => {
  const burst = vi.fn();
  const flag: BattlegroundFlagView = { state: 'carried', carrierPid: null, carrierName: null, carrierTeam: null };
  const match = { flags: [{ ...flag, state: 'home' }, flag], players: [], state: 'active' } as object;
  const views = new Map<number, object>();
  const stage = { views, sim: { player: { pos: { x: 0, y: 0, z: 0 } }, entities: new Map() } } as unknown as Stage;
  const field = new BattlegroundMarkerVisuals(stage, { burst, swirl: () => {} });
  const { root } = buildBattlegroundMarker({ templateId: 'bg_flag', color: fieldTeams[1].color } as Entity) ?? {};
  const group = new Group();
  const sparksAfter = (framesUnseen: number) => {
    flag.state = 'carried';
    field.show(null, 0);
    field.show(match as BattlegroundMatchView, 0);
    views.set(1, { group, object: { root } });
    field.update();
    views.delete(1);
    for (let frame = 0; frame < framesUnseen; frame++) field.update();
    flag.state = 'home';
    field.update();
    views.set(1, { group, object: { root } });
    field.update();
    return burst.mock.calls.splice(0).length;
  };
  expect([sparksAfter(3), sparksAfter(200)]).toEqual([1, 0]);
});

it('shows a rune whose model was lost as one that lies ready', () => {
  for (const { color } of Object.values(bgRuneTypes)) {
    const body = buildBattlegroundMarker({ templateId: RUNE_TEMPLATE, color } as Entity);
    expect(body?.root.userData.bg).toMatchObject({ kind: 'rune', gem: expect.any(Mesh) });
    const parts = body?.root.children.filter((child) => child instanceof Mesh) ?? [];
    expect(parts.filter(({ material }) => !(material instanceof Material))).toEqual([]);
    const light = body?.root.children.find((child) => child instanceof PointLight);
    const strengthAt = (time: number) => {
      body?.sync?.({} as Entity, { time } as Frame);
      return light?.intensity;
    };
    expect(strengthAt(1)).not.toBe(strengthAt(1.2));
  }
});

it('draws a ring in dashes that leave gaps', () => {
  const ring = buildDashedRing({ inner: 1, outer: 2, dashes: 24, duty: 0.5, segments: 8, phase: 0 });
  expect([ring.positions.length / 3, ring.indices.length]).toEqual([432, 24 * 8 * 6]);
  const angles = new Set<number>();
  for (let k = 0; k < ring.positions.length; k += 3)
    angles.add(Math.round((Math.atan2(ring.positions[k + 2], ring.positions[k]) * 180) / Math.PI));
  expect([angles.has(7), angles.has(11)]).toEqual([true, false]);
});
