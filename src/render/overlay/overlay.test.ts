// @vitest-environment happy-dom
import { BoxGeometry, Mesh, PerspectiveCamera, Vector3 } from 'three';
import { describe, expect, it, vi } from 'vitest';
import { groundHeight } from '../../game/content/terrain/height';
import { currentWaterLevel } from '../../game/content/terrain/water';
import { questDefs } from '../../game/content/zones/allQuests';
import { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { EntityView } from '../entityView';
import type { Frame } from '../stage';
import { CameraFeel, landingShakeDetector } from './cameraMotion';
import { declutterNameplates } from './declutter';
import { GroundMarks } from './groundMarks';
import { applyNameplateVisibility, fillNameplateTexts } from './nameplateContent';
import { NameplatePlacement, NameplateRecord } from './nameplateRecord';
import { chooseOverlappedPick, Picker, type PickHost } from './picking';
import { ChatBubbles } from './showChatBubble';
import { Sight } from './sight';
import { CameraRig } from './updateCamera';

const SEED = 20061;
const entity = (id: number, fields: Partial<Entity> = {}, x = 0) =>
  Object.assign(new Entity(id, { x, y: 0, z: 0 }), fields);

const LOOT = { copper: 5, items: [] };

describe('nameplates', () => {
  const plate = (id: number, sx: number, sy = 300) => ({ id, sx, sy, width: 100, height: 24 });

  it('stack by id around their middle, however their owners jostle', () => {
    for (const jostle of [1, -1]) {
      const plates = [9, 4, 7].map((id, i) => plate(id, 200 + jostle * i, 300 + jostle * (i - 1)));
      expect(declutterNameplates(plates).map(({ sy }) => sy)).toEqual([324, 276, 300]);
    }
  });

  it('are left alone unless they overlap, directly or through a third', () => {
    const rows = (...xs: number[]) => declutterNameplates(xs.map((x, id) => plate(id, x))).map(({ sy }) => sy);
    expect(rows(0, 101, Number.NaN)).toEqual([300, 300, 300]);
    expect(rows(0, 101, 50)).toEqual([288, 288, 312]);
  });

  it.each<[string, Partial<Entity>, number, boolean]>([
    ['a wolf at 54 yards', {}, 54, true],
    ['a wolf at 56', {}, 56, false],
    ['a corpse with loot', { dead: true, lootable: true }, 5, true],
    ['an empty corpse', { dead: true }, 5, false],
    ['a mailbox', { kind: 'object', templateId: 'mailbox' }, 2, false],
    ['a door', { kind: 'object', templateId: 'dungeon_door' }, 20, true],
    ['a player, with their names off', { kind: 'player' }, 5, false],
  ])('%s', (_, fields, x, shown) => {
    const placement = new NameplatePlacement(2);
    const names = { showNameplates: true, showOwnNameplate: false, showPlayerNameplates: false };
    const settings = { ...names, showAllQuestObjects: false };
    applyNameplateVisibility(placement, entity(2, fields, x), entity(1), 2, settings);
    expect(!placement.hidden).toBe(shown);
    applyNameplateVisibility(placement, entity(2, fields, x), entity(1), 2, { ...settings, showAllQuestObjects: true });
    expect(!placement.hidden).toBe(shown || !fields.dead);
  });
});

it('a quest that rests has a mark of its own over its giver, the least of all', () => {
  const resting = 'q_prof_workorder_forge';
  const { giverNpcId } = questDefs[resting];
  const giver = entity(2, { kind: 'npc', templateId: giverNpcId, questIds: [resting] });
  const sim = (state: string, cadenceBlockedQuests: string[]) =>
    ({
      player: entity(1),
      questState: () => state,
      craftingIdentity: { cadenceBlockedQuests },
    }) as unknown as GameWorld;
  const markOf = (...of: Parameters<typeof sim>) => {
    const plate = new NameplateRecord();
    fillNameplateTexts(plate, giver, sim(...of));
    return plate.marker + plate.markerTone;
  };
  expect(markOf('unavailable', [resting])).toBe('!cooldown');
  expect(markOf('unavailable', [])).toBe('none');
  expect(markOf('available', [])).toBe('!repeat');
});

it('an emptied wolf keeps its purse only for who cuts its parts in passing', () => {
  const wolf = entity(2, { kind: 'mob', templateId: 'forest_wolf', dead: true, lootable: true, tappedById: 1 });
  const toneFor = (townFocus: Record<string, number>) => {
    const plate = new NameplateRecord();
    const sim = { player: entity(1), playerId: 1, partyInfo: null, markerFor: () => null, townFocus };
    fillNameplateTexts(plate, wolf, sim as unknown as GameWorld);
    return plate.markerTone;
  };
  expect([toneFor({}), toneFor({ hide: 1 })]).toEqual(['none', 'loot']);
  wolf.loot = LOOT;
  expect(toneFor({})).toBe('loot');
});

it('a trade, and what one is too weak for, are offered in the gold of the story', () => {
  const giver = entity(2, { kind: 'npc', templateId: 'foreman_odell', questIds: ['q_prof_intro', 'q_mine'] });
  const toneAt = (level: number, ...available: string[]) => {
    const plate = new NameplateRecord();
    const questState = (id: string) => (available.includes(id) ? 'available' : 'unavailable');
    fillNameplateTexts(plate, giver, { player: entity(1, { level }), questState } as unknown as GameWorld);
    return plate.markerTone;
  };
  expect([toneAt(5, 'q_prof_intro'), toneAt(3, 'q_mine')]).toEqual(['quest', 'quest']);
});

describe('picking', () => {
  const all = [
    entity(1),
    entity(2),
    entity(3, { dead: true }),
    entity(4, { dead: true, lootable: true, tappedById: 90, loot: LOOT }),
    entity(5, { kind: 'object' }),
    entity(6, { inCombat: true, hostile: true }),
    entity(7, { dead: true, lootable: true, tappedById: 91, loot: LOOT }),
    entity(8, { dead: true, lootable: true, tappedById: 91, loot: LOOT, lootFfaTimer: 0 }),
    entity(9, { inCombat: true, ownerId: 90 }),
    entity(10, { inCombat: true, hostile: true }),
  ];
  const entities = new Map(all.map((each) => [each.id, each]));

  it.each([
    ['the nearest', [1, 2], null, 1],
    ['the next of a pack', [1, 2], 1, 2],
    ['round to the first', [1, 2], 2, 1],
    ['through an empty corpse', [3, 2], null, 2],
    ['a corpse with loot', [4, 2], null, 4],
    ["through another's kill", [7, 4], null, 4],
    ['what has lain there for all long enough', [8, 4], null, 8],
    ['an attacker behind a corpse', [4, 6], null, 6],
    ['him again, rather than the pet that bites him', [9, 6], 6, 6],
    ['him again, rather than another attacker behind him', [6, 10], 6, 6],
    ['a calm creature again, rather than a pet behind it', [1, 9], 1, 1],
    ['nothing, with a dead object on the ray', [1, 5], null, null],
  ])('chooses %s', (_, ids, target, chosen) => {
    const player = Object.assign(entity(90), { targetId: target });
    const sim = { entities, player, playerId: 90, partyInfo: null } as unknown as GameWorld;
    expect(chooseOverlappedPick(ids, sim)).toBe(chosen);
  });

  it('passes over a vision, which is nothing to talk to or fight', () => {
    const camera = new PerspectiveCamera(60, 2, 0.3, 900);
    camera.position.set(0, 1, 10);
    camera.updateMatrixWorld();
    const pick = (templateId: string) => {
      const body = {
        group: { visible: true, position: new Vector3() },
        visual: {},
        height: 2,
        drawnHeight: 2,
        distance: 10,
        liveScale: 1,
        mountLift: 0,
      };
      const views = new Map([[2, { ...body, entity: entity(2, { templateId }) }]]);
      const screen = { viewport: { left: 0, top: 0, width: 800, height: 400 } };
      const sim = { player: entity(1) };
      const sight = { hides: () => false };
      return new Picker({ camera, screen, sim, views, sight } as unknown as PickHost).pickSloppy(400, 200);
    };
    expect([pick('forest_wolf'), pick('vision_malric_mage')]).toEqual([2, null]);
  });

  it.each([
    ['who stands before the smithy', [[4, 14]], 2],
    ['nobody who is wholly behind it', [[5, 32]], null],
    [
      'who is under the pointer, and not whom it passes',
      [
        [4, 14],
        [4.45, 13],
      ],
      2,
    ],
    [
      'the nearer of two who are',
      [
        [4, 14],
        [4.1, 13],
      ],
      3,
    ],
    [
      'who is seen through a gate that has faded',
      [
        [4, 14],
        [4, 12, 'faded'],
      ],
      2,
    ],
  ] as const)('points at %s', (_, people, picked) => {
    const ground = (at: number, to: number, up: number) => new Vector3(at, groundHeight(at, to, SEED) + up, to);
    const camera = new PerspectiveCamera(60, 2, 0.3, 900);
    camera.position.copy(ground(4, 5, 5));
    const views = people.map(([x, z, look], index) => {
      const view = new EntityView(entity(2 + index, { kind: 'npc' }));
      const body = new Mesh(new BoxGeometry(1, 1.9, 1).translate(0, 0.95, 0));
      const visual = { outline: { front: 0.3, back: 0.3, side: 0.3 } };
      const object = { isFaded: () => look === 'faded' };
      Object.assign(view, { onScreen: true, height: 1.9, visual, object, clickTarget: body });
      view.group.add(body).position.copy(ground(x, z, 0));
      view.group.updateMatrixWorld();
      return view;
    });
    const [x, z] = people[0];
    camera.lookAt(ground(x, z, 1));
    camera.updateMatrixWorld();
    const sight = new Sight(SEED);
    sight.update({ eye: camera.position, subject: camera.position } as unknown as Frame);
    const picker = new Picker({
      camera,
      sight,
      screen: { viewport: { left: 0, top: 0, width: 800, height: 400 } },
      sim: { player: entity(1), entities: new Map(views.map((view) => [view.entity.id, view.entity])) },
      views: new Map(views.map((view) => [view.entity.id, view])),
      entities: { clickTargets: views.map((view) => view.clickTarget) },
    } as unknown as PickHost);
    expect(picker.pickDirect(400, 200)).toBe(picked);
    if (people.length === 1) expect(picker.pickSloppy(400, 200)).toBe(picked);
  });

  it.each([
    ['the ground', 60, 70, groundHeight(60, 70, SEED)],
    ['a lake', -170, -150, currentWaterLevel()],
  ])('finds the point of %s that is drawn under a client pixel', (_, x0, z0, surface) => {
    const camera = new PerspectiveCamera(60, 2, 0.3, 900);
    const spot = { x: x0, y: surface, z: z0 };
    camera.position.set(x0 - 8, surface + 12, z0 - 10);
    camera.lookAt(x0 - 2, surface, z0 + 2);
    camera.updateMatrixWorld();
    const screen = { viewport: { left: 100, top: 40, width: 800, height: 400 } };
    const picker = new Picker({
      camera,
      screen,
      seed: SEED,
      sim: {} as GameWorld,
      sight: new Sight(SEED),
      views: new Map(),
      gatherNodeMeshes: [],
      entities: { clickTargets: [] },
    });
    const { x, y } = picker.worldToScreen(spot.x, spot.y, spot.z);
    expect(new Vector3().copy(picker.groundPoint(x, y, 0) ?? camera.position).distanceTo(spot)).toBeLessThan(0.02);
  });
});

describe('the camera', () => {
  function rigged() {
    const player = entity(1, { kind: 'player' });
    const camera = new PerspectiveCamera();
    const host = {
      sim: { player } as GameWorld,
      seed: SEED,
      camera,
      camYaw: 0,
      camPitch: 0.3,
      camDist: 10,
      editorCam: null,
      audioSink: null,
      weather: { enabled: true },
      ambientPointSources: [],
      crowdAt: () => 0,
    };
    const focus = new Vector3(0, groundHeight(0, 0, SEED), 0);
    const frame = {
      dt: 0.05,
      time: 0,
      focus,
      eye: camera.position,
      lookAt: new Vector3(),
      subject: new Vector3(),
    } as Frame;
    const rig = new CameraRig(host);
    const run = (frames: number) => {
      for (let i = 0; i < frames; i++) rig.updateCamera(frame, false);
      return frame.eye.distanceTo(frame.lookAt);
    };
    return { player, host, frame, rig, run };
  }

  it('stands at its distance, follows a teleport at once and stays above the ground', () => {
    const { host, frame, run } = rigged();
    expect(run(1)).toBeCloseTo(10);
    frame.focus.x = 7;
    run(1);
    expect(frame.lookAt.x).toBe(7);
    host.camPitch = -0.4;
    run(1);
    expect(frame.eye.y).toBeCloseTo(groundHeight(frame.eye.x, frame.eye.z, SEED) + 0.6);
  });

  it('hides nobody behind the crest at his back, and comes closer before a cliff', () => {
    const { host, frame, run } = rigged();
    for (const [x, z, yaw] of [
      [125, 658, 0],
      [262, 562, Math.PI / 4],
    ]) {
      frame.focus.set(x, groundHeight(x, z, SEED), z);
      host.camYaw = yaw;
      host.camDist = 12;
      run(40);
      const { eye, lookAt } = frame;
      const waist = lookAt.clone().setY(lookAt.y - 0.9);
      expect(eye.distanceTo(lookAt)).toBeLessThan(12.01);
      for (let share = 0; share <= 1; share += 0.05) {
        const { x, y, z } = new Vector3().lerpVectors(waist, eye, share);
        expect(y - groundHeight(x, z, SEED)).toBeGreaterThan(0);
      }
    }
  });

  it('drifts over a corpse until the player takes it back', () => {
    const { player, host, rig, run } = rigged();
    run(1);
    player.dead = true;
    expect(run(80)).toBeCloseTo(14);
    host.camYaw = 0.1;
    expect(run(80)).toBeCloseTo(10);
    expect(rig.director.kind).toBeNull();
  });

  it('feels a landing by the speed of the fall', () => {
    const feel = new CameraFeel();
    let y = 50;
    const weights = [0, -12, -12, -12, -12, -12, -0.5].map((speed) => {
      y += speed * 0.05;
      return landingShakeDetector(feel, y, 0.05);
    });
    expect(weights.pop()).toBeCloseTo(5 / 13);
    expect(Math.max(...weights)).toBe(0);
  });
});

it('keeps one bubble a speaker, as plain text, until its time is up', () => {
  const now = vi.spyOn(performance, 'now').mockReturnValue(0);
  const layer = document.createElement('div');
  const bubbles = new ChatBubbles(
    { views: new Map(), camera: new PerspectiveCamera(), viewport: { width: 1, height: 1 } },
    layer,
  );
  bubbles.show(1, 'Help!', true);
  bubbles.show(1, '<b>twenty signs!</b>');
  expect([layer.children.length, layer.querySelector('b, .yell')]).toEqual([1, null]);
  for (const [time, count] of [
    [4399, 1],
    [4401, 0],
  ]) {
    now.mockReturnValue(time);
    bubbles.update();
    expect(layer.children).toHaveLength(count);
  }
});

it('puts a ring at the feet of a hero whom a horde hides, until few are left', () => {
  const marks = new GroundMarks(SEED, true);
  const seen = (id: number, fields: Partial<EntityView> = {}) =>
    Object.assign(new EntityView(entity(id)), { visual: {}, isFoe: id > 1, distance: 2 }, fields);
  const sim = { playerId: 1, player: entity(1) } as GameWorld;
  const ring = (foes: number) => {
    const views = new Map(Array.from({ length: foes + 1 }, (_, k) => [k + 1, seen(k + 1)]));
    for (let frame = 0; frame < 10; frame++) marks.sync({ dt: 0.1 } as Frame, sim, views);
    return marks.group.children.some(({ visible }) => visible);
  };
  expect([3, 4, 2, 1, 3].map(ring)).toEqual([false, true, true, false, false]);
});

it('keeps the ring under a target that leaps at its foe', () => {
  const marks = new GroundMarks(SEED, true);
  const wolf = Object.assign(new EntityView(entity(2)), { visual: { clickRadius: 0.5 }, onScreen: true });
  wolf.footwork.offset.set(2, 0.4, -1);
  const sim = { playerId: 1, player: { ...entity(1), targetId: 2 } } as GameWorld;
  marks.sync({ dt: 0.1 } as Frame, sim, new Map([[2, wolf]]));
  expect(marks.group.children.find(({ visible }) => visible)?.position).toMatchObject({ x: 2, z: -1 });
});
