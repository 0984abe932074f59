import { Frustum, Group, type InstancedMesh, Matrix4, Scene, Vector3 } from 'three';
import { describe, expect, it, vi } from 'vitest';
import { graphicsProfile } from '../game/settings/graphics';
import { Entity } from '../game/sim/world/entity';
import type { GameWorld } from '../game/sim/world/gameWorld';
import { OwnBody } from './characters/ownBody';
import { FrameClock } from './pacing/frameClock';
import type { Frame, Stage } from './stage';
import { EntityViews } from './views';

// Bodies need model files; the views' bookkeeping doesn't.
vi.mock('./characters/definitions', () => ({
  entityAssetCheck: () => null,
  entityBody: ({ templateId }: Entity) => ({ key: templateId, look: null }),
  entityFormKey: () => null,
}));
const models = vi.hoisted(() => ({ arrived: false, rest: vi.fn() }));
vi.mock('./objectBodies', () => ({
  isThing: ({ kind }: Entity) => kind === 'object',
  objectPoolKey: ({ templateId }: Entity) => templateId,
  createObjectBody: () => (models.arrived ? { root: new Group(), height: 1, rest: models.rest } : null),
}));
vi.mock('./characters/assembly', () => ({ trimBodies() {} }));
vi.mock('./characters/characterVisual', () => ({
  createEntityVisual: ({ templateId: key }: Entity) => {
    if (key === 'broken') return null;
    const calls = [
      'reset',
      'dispose',
      'setActive',
      'syncEntity',
      'setFoe',
      'advanceOffscreen',
      'setFar',
      'setLights',
      'setCoarseness',
      'setShadow',
      'setWeaponVfxPixelScale',
      'update',
      'stoop',
    ];
    const fits = (entity: Entity) => entity.templateId === key;
    return {
      key,
      fits,
      look: null,
      weaponSkinId: null as string | null,
      setWeaponSkin(id: string | null) {
        this.weaponSkinId = id;
      },
      height: 2,
      animator: { strikeShare: null },
      outline: { front: 0.5, back: 0.5, side: 0.3 },
      root: new Group(),
      clickProxy: new Group(),
      ...Object.fromEntries(calls.map((name) => [name, vi.fn()])),
    };
  },
}));

function setUp() {
  const entities = new Map<number, Entity>();
  const add = (x: number, fields: Partial<Entity> = {}): Entity => {
    const entity = Object.assign(
      new Entity(entities.size + 1, { x, y: 0, z: 0 }),
      { templateId: 'wolf', hostile: true },
      fields,
    );
    entities.set(entity.id, entity);
    return entity;
  };
  const player = add(0, { kind: 'player', templateId: 'warrior' });
  const sim = { entities, player, playerId: player.id, time: 0 };
  const scene = new Scene();
  const views = new EntityViews({
    sim: sim as unknown as GameWorld,
    seed: 1,
    profile: graphicsProfile(),
    lowGfx: true,
    scene,
    camYaw: 0,
    showAllQuestObjects: false,
    budgetPressure: 0,
    gatesCompiles: false,
    hidesStrangers: false,
    lights: { points: { adopt() {}, releaseAllIn() {} } },
    compileGate: async () => {},
    isLinked: () => true,
    viewAdded() {},
    viewRemoved() {},
  });
  const stats = new FrameClock().last;
  const frame = (dt = 0.016) => {
    sim.time++;
    views.reconcile({ dt, time: 10 }, 16, stats);
    views.sync({ dt, index: 0, focus: new Vector3(), eye: new Vector3(), frustum: new Frustum() } as Frame, 1, stats);
    return [...views.byId.keys()];
  };
  vi.spyOn(performance, 'now').mockReturnValue(0);
  return { add, player, views, scene, frame };
}

describe('entity views', () => {
  it('keep the curtain down for the nearest few only', async () => {
    const { add, player, views, frame } = setUp();
    const [, nearest] = [30, 10, 20, 40].map((x) => add(x));
    await views.createAll(2);
    expect([...views.byId.keys()]).toEqual([player.id, nearest.id]);
    expect(frame().length).toBeGreaterThan(2);
  });

  it('keep it down for the first few in empty land, though they are far off', async () => {
    const { add, player, views } = setUp();
    const [near] = [70, 90].map((x) => add(x));
    await views.createAll(10, 2);
    expect([...views.byId.keys()]).toEqual([player.id, near.id]);
  });

  it('get their glowing weapons one a frame, the nearest first, and the player his at once', async () => {
    const { add, player, views, frame } = setUp();
    const glowing = { kind: 'player', weaponSkinId: 'embers' } as const;
    const [far, near, leaver] = [30, 10, 20].map((x) => add(x, glowing));
    player.weaponSkinId = 'embers';
    await views.createAll(10);
    const shown = () => {
      frame();
      return [...views.byId.values()].flatMap(({ entity, visual }) => (visual?.weaponSkinId ? entity.id : []));
    };
    expect(shown().sort()).toEqual([player.id, near.id]);
    leaver.weaponSkinId = null;
    expect(shown().sort()).toEqual([player.id, far.id, near.id]);
  });

  it('keep it down for a mailbox, whose model may be late', async () => {
    const { add, views } = setUp();
    const mailbox = add(20, { kind: 'object', templateId: 'mailbox' });
    const ready = views.createMandatoryLandmarkViews();
    expect(views.byId.has(mailbox.id)).toBe(false);
    models.arrived = true;
    await ready;
    expect(views.byId.has(mailbox.id)).toBe(true);
    views.dispose();
    expect(models.rest).toHaveBeenCalledTimes(1);
  });

  it('are made from farther away for what is large', () => {
    const { add, player, frame } = setUp();
    const [, giant] = [add(400), add(400, { scale: 8 })];
    expect(frame()).toEqual([player.id, giant.id]);
  });

  it('come a few a frame, threats first, and one at a time after a slow frame', () => {
    const { add, player, frame } = setUp();
    const [friend, far, , near, nearest] = [add(5, { kind: 'player' }), add(100), add(125), add(30), add(10)];
    expect(frame()).toEqual([player.id, nearest.id, near.id]);
    expect(frame(0.06).slice(3)).toEqual([friend.id]);
    frame();
    expect(frame().slice(4)).toEqual([far.id]);
  });

  it("aren't held up by one that can't be built", () => {
    const { add, frame } = setUp();
    const [broken, ...others] = [add(1, { templateId: 'broken' }), add(2), add(3)];
    const shown = frame();
    expect(shown).not.toContain(broken.id);
    expect(shown).toEqual(expect.arrayContaining(others.map(({ id }) => id)));
  });

  it('light from behind whom one can fight, while he lives', () => {
    const { add, views, frame } = setUp();
    const [wolf, fallen, friend] = [add(5), add(6, { dead: true, corpseTimer: 9, hp: 0 }), add(7, { hostile: false })];
    frame();
    frame();
    const isLit = ({ id }: Entity) => vi.mocked(views.byId.get(id)?.visual?.setFoe)?.mock.lastCall?.[0];
    expect([wolf, fallen, friend].map(isLit)).toEqual([true, false, false]);
  });

  it('keep their shadow on the ground when a blow throws the slain down a slope', () => {
    const { add, views, scene, frame } = setUp();
    const wolf = add(5, { dead: true, corpseTimer: 9, hp: 0 });
    frame();
    const shadowAt = () => {
      const matrix = new Matrix4();
      (scene.getObjectByName('character-blob-shadows') as InstancedMesh).getMatrixAt(1, matrix);
      return new Vector3().setFromMatrixPosition(matrix);
    };
    frame();
    const before = shadowAt();
    views.byId.get(wolf.id)?.footwork.throwBack({ x: 1, y: -2, z: 0 });
    frame(1);
    expect(shadowAt().sub(before).toArray().map(Math.round)).toEqual([1, -2, 0]);
  });

  it('hand their body on, reset, and swap it when the form changes', () => {
    const { add, views, frame } = setUp();
    const first = add(10);
    frame();
    const body = views.byId.get(first.id)?.visual;
    first.pos.x = 130;
    expect(frame()).toContain(first.id);
    first.pos.x = 141;
    const second = add(10);
    expect(frame()).not.toContain(first.id);
    expect(views.byId.get(second.id)?.visual).toBe(body);
    expect(body?.reset).toHaveBeenCalledTimes(1);

    second.templateId = 'broken';
    frame();
    second.templateId = 'sheep';
    frame();
    expect(views.byId.get(second.id)?.visual?.key).toBe('sheep');
    expect(views.clickTargets).toEqual([...views.byId.values()].map(({ visual }) => visual?.clickProxy));
    views.dispose();
    expect(body?.dispose).toHaveBeenCalledTimes(1);
  });
});

it('a spirit finds his body where it fell, until he is up again', () => {
  const scene = new Scene();
  const player = Object.assign(new Entity(1, { x: 200, y: 0, z: 0 }), { templateId: 'warrior', dead: true, facing: 2 });
  const stage = { sim: { player }, scene, profile: graphicsProfile(), compileGate: async () => {} };
  const body = new OwnBody(stage as unknown as Stage);
  const lyingAt = () => {
    body.sync({ dt: 0.016, focus: player.pos, frustum: new Frustum() } as unknown as Frame);
    return scene.children.map(({ position, rotation }) => [position.x, rotation.y]);
  };
  expect(lyingAt()).toEqual([]);
  Object.assign(player, { ghost: true, facing: 0, corpsePos: { x: 50, y: 0, z: 0 } });
  expect(lyingAt()).toEqual([]);
  player.pos.x = 60;
  expect(lyingAt()).toEqual([[50, 2]]);
  Object.assign(player, { ghost: false, dead: false });
  expect(lyingAt()).toEqual([]);
});
