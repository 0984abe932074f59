import { type BufferGeometry, Group, type Material, type Mesh, type Sprite, Texture, Vector3 } from 'three';
import { expect, it, vi } from 'vitest';
import { itemDefs } from '../../../game/content/items/itemDefs';
import type { Entity } from '../../../game/sim/world/entity';
import { testWorld } from '../../../game/sim/world/testWorld';
import { createObjectBody } from '../../objectBodies';
import type { Frame } from '../../stage';
import { loadDressingModels } from '../dressingModels';
import { isFadedAt } from '../occluder';
import { delvePassage } from './delveSigns';
import { instanceObjectBody } from './instanceObjects';

vi.mock('../../assets/surfaceAtlasMaterial', () => ({ loadSurfaceAtlas: async () => {} }));
vi.mock('../../overlay/labelDisc', () => ({
  labelDiscTexture: (name: string) => Object.assign(new Texture(), { name }),
}));
const lost = vi.fn(() => false);
vi.mock('../../assets/loaders', async () => {
  const { loadersOf } = await import('../../../../tools/art/testArt');
  const { loadGltf } = await loadersOf('delveObjects', 'riftObjects', 'farFinds');
  return {
    loadModelIndex: async () => ({ has: () => true }),
    async loadGltf(url: string) {
      if (lost()) throw new Error('The line was lost');
      return loadGltf(url);
    },
  };
});

const DELVE = `pressure_plate pressure_plate_triggered sluice_valve sluice_valve_open grave_tablet grave_tablet_lit
  corpse_candle corpse_candle_lit bell_rope bell_rope_pulled drowned_reliquary drowned_reliquary_open locked_chest
  reward_chest locked_door cracked_grave destructible_wall module_exit surface_exit rite_shrine_bell rite_shrine_candle
  rite_shrine_reed rite_shrine_skull`;
const RIFT = `portal exit descent beacon pylon pylon_lit boulder boulder_placed boulder_pad roller ice_goal gate gate_open
  switch switch_on infernal_orb infernal_orb_active treasure treasure_open locked_chest chest_open chest_jammed seq_rune
  seq_rune_lit`;
const named = (kind: string, names: string) => (names.match(/\S+/g) ?? []).map((name) => `${kind}_${name}`);

const { player } = testWorld();
const far = { eye: new Vector3(0, 5, -90), subject: new Vector3(0, 2, -80) };
const frame = { time: 0, dt: 0, reducedMotion: true, ...far } as Frame;
const made = (templateId: string, id = 1): Entity => ({ ...player, kind: 'object', templateId, id });

it('never shows a door as something else because its file was lost on the way', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  lost.mockReturnValueOnce(true);
  const door = made('delve_locked_door');
  await loadDressingModels(['/models/delve/objects.glb']);
  expect(instanceObjectBody(door)).toBeNull();
  vi.advanceTimersByTime(20_000);
  vi.useRealTimers();
  await vi.waitFor(() => expect(instanceObjectBody(door)?.height).toBeGreaterThan(1), 20_000);
});

it('hangs the grade of a rift over its gate', async () => {
  await loadDressingModels(['/models/rift/objects.glb']);
  const body = instanceObjectBody(made('rift_portal'));
  const [badge] = (body?.root.getObjectsByProperty('isSprite', true) ?? []) as Sprite[];
  const gradeShown = (riftTier?: Entity['riftTier'], seen = frame) => {
    body?.sync?.({ ...made('rift_portal'), pos: { x: 0, y: 0, z: 0 }, riftTier }, seen);
    return badge.visible && badge.parent?.visible ? badge.material.map?.name : null;
  };
  expect([gradeShown(), gradeShown('A'), gradeShown('S'), gradeShown()]).toEqual([null, 'A', 'S', null]);
  const fromBehind = { ...frame, eye: new Vector3(0, 3, -4), subject: new Vector3(0, 1.5, 4) };
  expect(gradeShown('S', fromBehind)).toBeNull();
});

it('lets one see him who has just arrived behind the spire that leads back', async () => {
  await loadDressingModels(['/models/rift/objects.glb']);
  const beacon = { ...made('rift_beacon'), pos: { x: 0, y: 0, z: -4 }, facing: 0 };
  const body = instanceObjectBody(beacon);
  const [stand] = (body?.root ?? new Group()).children;
  const isFaint = (eyeZ: number) => {
    body?.sync?.(beacon, { ...frame, eye: new Vector3(0, 5, eyeZ), subject: new Vector3(0, 1.5, 0) });
    return (stand.children as Mesh<BufferGeometry, Material>[]).every(({ material }) => material.transparent);
  };
  expect([isFaint(12), isFaint(-12), isFaint(12)]).toEqual([false, true, false]);
  // Nobody sees through where it has stood.
  isFaint(-12);
  body?.rest?.();
  expect(isFadedAt(0, -4)).toBe(false);
});

it('has a body for all that is worked in delves and rifts, and shows each change of state at once', async () => {
  await loadDressingModels(['/models/delve/objects.glb', '/models/rift/objects.glb']);
  const templates = [...named('delve', DELVE), ...named('rift', RIFT)];
  expect(templates.filter((templateId) => !instanceObjectBody(made(templateId)))).toEqual([]);

  const looks = (entity: Entity, ...changes: (() => void)[]) => {
    const body = instanceObjectBody(entity);
    return [() => {}, ...changes].map((change) => {
      change();
      body?.sync?.(entity, frame);
      const [stand] = (body?.root ?? new Group()).children;
      return (stand.children as Mesh[]).map(({ geometry }) => geometry.uuid).join();
    });
  };
  const pylon = made('rift_pylon');
  const lit = () => Object.assign(pylon, { templateId: 'rift_pylon_lit' });
  const chest = made('delve_reward_chest');
  const opened = () => Object.assign(chest, { used: true });
  const passage = () => Object.assign(delvePassage, { isOpen: true });
  const seen = [
    ...looks(pylon, lit),
    ...looks(chest, opened),
    ...looks(made('delve_module_exit'), passage),
    ...[1, 2, 3, 4].flatMap((id) => looks(made('rift_seq_rune', id))),
  ];
  expect(new Set(seen).size).toBe(10);
});

it('shows a lantern lit to him who has lit it, and for a while to everybody', async () => {
  const objectItemId = 'shear_storm_lantern';
  await loadDressingModels(['', '_used'].map((state) => `/models/quest/${objectItemId}${state}.glb`));
  const lantern = { ...made(objectItemId), objectItemId, lootable: true, pos: { x: 3, y: 0, z: 4 } };
  const body = createObjectBody(lantern);
  const [dark, , lit] = body?.root.children ?? [];
  const look = (used: boolean, ...questsDone: (string | undefined)[]) => {
    const quests = { questLog: new Map(), questsDone: new Set(questsDone) };
    body?.sync?.({ ...lantern, used }, { time: 0, quests } as unknown as Frame);
    return [dark.visible, lit.visible];
  };
  const looks = [look(false), look(true), look(false, itemDefs[objectItemId].questId), look(false)];
  expect(looks.map(([isDark]) => isDark)).toEqual([true, false, false, true]);
  expect(looks.every(([isDark, isLit]) => isDark !== isLit)).toBe(true);
});
