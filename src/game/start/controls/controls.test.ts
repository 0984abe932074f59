import { describe, expect, it, vi } from 'vitest';
import { CAST_FISHING } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { emptyMoveInput } from '../../content/shared/moveInput';
import { MOVEMENT } from '../../content/shared/movement';
import { escortDefs, npcDefs } from '../../content/zones/allZones';
import { raceCourse, raceStart } from '../../content/zones/thornpeak/stables';
import { ClickMoveWalk } from '../../input/clickMoveWalk';
import { dealDamage } from '../../sim/combat/damage';
import { placeEscorts } from '../../sim/quests/escorts';
import type { MountRaceView } from '../../sim/riding/race';
import type { Aura } from '../../sim/world/aura';
import { createEntity } from '../../sim/world/population/units';
import { addMob, eventsOf, hold, run, type TestWorldOptions, teleport, testWorld } from '../../sim/world/testWorld';
import type { World } from '../../sim/world/world';
import type { RunningWorld } from '../runningWorld';
import { TickClock } from '../tickClock';
import { AutoLootRunner } from './autoLoot';
import { ClickMove } from './clickMove';
import { CameraFollow, followCameraYaw } from './followCamera';
import { autoTarget } from './hostility';
import { createInteractionController, type Interactor, resolveClickInteraction } from './interaction';
import { dispatchUiAction } from './padActions';

describe('the frame', () => {
  it.each([20, 60, 144])('covers the same yards in 10 s at %i frames a second, gliding between ticks', (rate) => {
    const world = testWorld();
    const clock = new TickClock();
    hold(world, { forward: true });
    const shown = Array.from({ length: 10 * rate }, () => {
      for (let due = clock.advance(1 / rate); due > 0; due--) world.tick();
      const { pos, prevPos } = world.player;
      return prevPos.z + (pos.z - prevPos.z) * clock.alpha;
    });
    expect(world.player.pos.z).toBeCloseTo(10 * MOVEMENT.runSpeed, 3);
    for (let frame = rate; frame < shown.length; frame++)
      expect(shown[frame] - shown[frame - 1]).toBeCloseTo(MOVEMENT.runSpeed / rate, 3);
  });

  it('owes a quarter of a second, not a minute, after another tab', () => {
    const clock = new TickClock();
    expect([clock.advance(60), clock.advance(1 / 60)]).toEqual([5, 0]);
  });

  it('turns the camera with the character, brings it behind him only while he moves, and leaves it to the mouse', () => {
    const step = {
      camYaw: 1,
      interpFacing: 0.2,
      lastInterpFacing: 0,
      frameDt: 1 / 60,
      cameraDriven: false,
      moving: false,
      clickMoving: false,
    };
    expect(followCameraYaw(step)).toBeCloseTo(1.2);
    expect(followCameraYaw({ ...step, moving: true })).toBeCloseTo(1.143, 2);
    expect(followCameraYaw({ ...step, moving: true, cameraDriven: true })).toBe(1);
  });

  it('puts the camera behind a released spirit, whichever way he looked when he died', () => {
    const world = testWorld();
    const { player } = world;
    const input = {
      camYaw: Math.PI,
      clickMove: new ClickMoveWalk(),
      suspendMovement: false,
      isMouselookActive: () => false,
      isCameraDragActive: () => false,
    };
    const camera = new CameraFollow();
    const running = { ...emptyMoveInput(), forward: true };
    const frame = () => camera.updateCameraFollow(input, player, running, 0.016, player.facing);
    Object.assign(player, { facing: 1, dead: true, hp: 0 });
    frame();
    // Nor does a held key turn it over the corpse.
    expect(input.camYaw).toBe(Math.PI);
    world.releaseSpirit();
    frame();
    expect([player.facing, input.camYaw]).toEqual([0, 0]);
  });

  it('lets no held mouse turn him back whom a door has turned', () => {
    const { player } = testWorld();
    const hands = { clickMove: new ClickMoveWalk(), suspendMovement: false, isCameraDragActive: () => true };
    const input = { ...hands, camYaw: Math.PI, isMouselookActive: () => true };
    const camera = new CameraFollow();
    const yaws = [false, true].map((isCarriedOff) => {
      camera.updateCameraFollow(input, player, emptyMoveInput(), 0.016, player.facing, isCarriedOff);
      return input.camYaw;
    });
    expect(yaws).toEqual([Math.PI, player.facing]);
  });
});

describe('click-to-move', () => {
  function walker(options?: TestWorldOptions) {
    const world = testWorld(options);
    const keys = emptyMoveInput();
    const input = {
      clickMove: new ClickMoveWalk(),
      readMoveInput: () => ({ ...keys }),
      suspendMovement: false,
      camYaw: 0,
      autorun: false,
      setAutorun(on: boolean) {
        input.autorun = keys.forward = on;
      },
    };
    const orders = new ClickMove(world, input);
    const clock = new TickClock();
    const play = (seconds: number) => {
      for (let frames = seconds * 60; frames > 0 && input.clickMove.target; frames--) {
        const { mi, facing } = orders.steerClickMove(false, 1 / 60);
        world.setMoveInput(mi, facing);
        for (let due = clock.advance(1 / 60); due > 0; due--) world.tick();
      }
    };
    return { world, keys, input, orders, play };
  }
  const house = (x: number, z: number, w: number, d: number) => ({ x, z, w, d, rot: 0, kind: 'house' as const });

  it.each([
    ['on foot', 1, 10],
    ['on a fast mount', 2.5, 4],
  ])('walks round houses %s', (_, haste, seconds) => {
    const buildings = [house(0, 10, 12, 6), house(8, 30, 12, 6), house(-8, 45, 14, 6)];
    const { world, input, orders, play } = walker({ props: { buildings } });
    world.player.auras.push({ id: 'haste', kind: 'buff_speed', value: haste, remaining: 60 } as Aura);
    orders.walkToPoint({ x: 0, z: 60 });
    play(seconds);
    expect(distXZ(world.player.pos, { x: 0, z: 60 })).toBeLessThan(0.6);
    expect(input.clickMove.target).toBeNull();
  });

  it('comes to the side of what is solid itself, such as a mailbox', () => {
    const { world, orders, play } = walker({ props: { buildings: [house(0, 10, 12, 6), house(0, 24, 3, 3)] } });
    const box = addMob(world, 'wild_boar', { x: 0, z: 24 });
    orders.walkToEntity(box);
    play(8);
    expect(distXZ(world.player.pos, box.pos)).toBeLessThan(4);
  });

  it('goes round a portal, unless it was sent there', () => {
    const end = (x: number, z: number) => ({ x, z, landing: { x, z: z + 9, facing: 0 } });
    const portal = { id: 'cave', a: end(0, 12), b: end(200, 0), radius: 2.5, enterText: '', leaveText: '' };
    const { world, orders, play } = walker({ content: { travelPortals: [portal] } });
    orders.walkToPoint({ x: 0, z: 24 });
    play(8);
    expect(distXZ(world.player.pos, { x: 0, z: 24 })).toBeLessThan(0.6);
    orders.walkToPoint(portal.a);
    play(8);
    expect(world.player.pos.x).toBe(200);
  });

  it('gives up in a yard that has no way out', () => {
    const walls = [house(0, 6, 16, 4), house(0, -6, 16, 4), house(6, 0, 4, 16), house(-6, 0, 4, 16)];
    const { world, input, orders, play } = walker({ props: { buildings: walls } });
    orders.walkToPoint({ x: 0, z: 20 });
    play(8);
    expect([input.clickMove.target, world.player.pos.z < 4]).toEqual([null, true]);
  });

  it('takes the place of a run by itself, waits for a menu and yields to a key', () => {
    const { world, keys, input, orders, play } = walker();
    input.setAutorun(true);
    orders.walkToPoint({ x: 0, z: 30 });
    input.suspendMovement = true;
    play(1);
    expect([world.player.pos.z, input.clickMove.goal?.z]).toEqual([0, 30]);
    input.suspendMovement = false;
    play(1);
    expect(world.player.pos.z).toBeGreaterThan(4);
    keys.back = true;
    play(1);
    expect(input.clickMove.target).toBeNull();
  });

  it('sends a spirit back to its body, and no body anywhere', () => {
    const { world, input, orders, play } = walker();
    const { player } = world;
    Object.assign(player, { dead: true, hp: 0 });
    orders.walkToPoint({ x: 0, z: 10 });
    play(1);
    expect([input.clickMove.target, player.pos.z]).toEqual([null, 0]);
    world.releaseSpirit();
    const { x, z } = player.pos;
    orders.walkToPoint({ x, z: z + 10 });
    play(3);
    expect(player.pos.z - z).toBeGreaterThan(9);
  });

  it('stops in reach of a creature, and on an attack-move attacks the first one on the way', () => {
    const { world, orders, play } = walker();
    const boar = addMob(world, 'wild_boar', { x: 8, z: 40 });
    orders.walkToPoint({ x: 0, z: 80 }, true);
    play(10);
    expect(distXZ(world.player.pos, boar.pos)).toBeLessThanOrEqual(3.5);
    expect(world.player).toMatchObject({ targetId: boar.id, autoAttack: true });
  });
});

describe('the one key and the click', () => {
  function scene() {
    const people = [
      { ...npcDefs.marshal_redbrook, pos: { x: 2, z: 0 } },
      { ...npcDefs.trader_wilkes, pos: { x: -4, z: 0 } },
    ];
    const world = testWorld({ npcs: people });
    const [talk, loot, showError, withWindow] = [vi.fn(), vi.fn(), vi.fn(), vi.fn()];
    const questDialog = { open: talk, isOpen: false };
    const hud = { showError, withWindow, closeContextMenu() {}, windows: { questDialog, loot: { openCorpse: loot } } };
    const who = { world, hud } as unknown as Interactor;
    const [marshal, trader] = people.map(
      ({ id }) => [...world.entities.values()].find((e) => e.templateId === id)?.id ?? 0,
    );
    const key = createInteractionController(who).interact;
    return { world, who, talk, questDialog, loot, showError, withWindow, marshal, trader, key };
  }
  function slainWolf(world: World, z: number) {
    const wolf = addMob(world, 'forest_wolf', { x: 0, z });
    dealDamage(world.ctx, world.player, wolf, 9999, { school: 'physical' });
    return Object.assign(wolf, { lootable: true, loot: { copper: 7, items: [] } });
  }

  it('loots first, then talks to the nearest person unless another is targeted', () => {
    const { world, key, talk, marshal, trader } = scene();
    slainWolf(world, 4.9);
    const purse = world.copper;
    key();
    expect([world.copper - purse, talk.mock.calls]).toEqual([7, []]);
    key();
    world.targetEntity(trader);
    key();
    // He has walked on, but not out of the trader's reach.
    teleport(world, world.player, { x: 0.6, z: 1 });
    key();
    world.targetEntity(null);
    key();
    expect(talk.mock.calls).toEqual([[marshal], [trader], [trader], [marshal]]);
  });

  it('talks to whom he looks at, not to who stands nearer behind him', () => {
    const { world, who, key, talk, marshal, trader } = scene();
    const talkedFrom = (x: number, facing: number, mouselookFacing: number | null = null) => {
      world.targetEntity(null);
      teleport(world, world.player, { x, z: 0 });
      world.player.facing = facing;
      Object.assign(who, { online: { input: { mouselookFacing } } });
      key();
      return talk.mock.lastCall?.[0];
    };
    const [toMarshal, toTrader] = [Math.PI / 2, -Math.PI / 2];
    expect([talkedFrom(-2, toMarshal), talkedFrom(0, toTrader)]).toEqual([marshal, trader]);
    // The realm hasn't heard yet that he has turned round.
    expect(talkedFrom(-2, toTrader, toMarshal)).toBe(marshal);
  });

  it('turns from the person with whom he has talked to whom he looks at next, though both are in reach', () => {
    const { world, key, talk, marshal, trader } = scene();
    teleport(world, world.player, { x: -1, z: 0 });
    world.targetEntity(marshal);
    world.player.facing = -Math.PI / 2;
    key();
    key();
    expect(talk.mock.calls).toEqual([[marshal], [trader]]);
  });

  it('keeps to whom he talks with, though he looks at another, until he turns to that one', () => {
    const { world, who, key, talk, questDialog, marshal, trader } = scene();
    teleport(world, world.player, { x: -1, z: 0 });
    world.player.facing = 0;
    resolveClickInteraction(who, marshal, 0, 0, 0);
    questDialog.isOpen = true;
    key();
    world.player.facing = -Math.PI / 2;
    key();
    expect(talk.mock.calls).toEqual([[marshal], [marshal], [trader]]);
  });

  it('opens a mailbox for who stands nearer to it than to the person beside it, even to one who is targeted', () => {
    const { world, key, talk, withWindow, marshal } = scene();
    const mailbox = createEntity(world.ctx.nextId++, world.ctx.groundPos(2, 3));
    world.ctx.addEntity(Object.assign(mailbox, { kind: 'object', templateId: 'mailbox', lootable: true }));
    world.targetEntity(marshal);
    teleport(world, world.player, { x: 0, z: 2 });
    key();
    expect([talk.mock.calls, withWindow.mock.calls.length]).toEqual([[], 1]);
    teleport(world, world.player, { x: 0, z: 0 });
    key();
    expect([talk.mock.calls, withWindow.mock.calls.length]).toEqual([[[marshal]], 1]);
  });

  it('takes what a quest asks for before it talks to the person beside it, unless it was used or there is enough', () => {
    const { world, key, talk, marshal } = scene();
    const thing = createEntity(world.ctx.nextId++, world.ctx.groundPos(0, 1));
    world.ctx.addEntity(Object.assign(thing, { kind: 'object', lootable: true, objectItemId: 'moongate_rubbing' }));
    const taken = vi.spyOn(world, 'pickUpObject').mockReturnValue(true);
    const questId = 'q_glimmermere_light';
    const active = { questId, state: 'active' as const, counts: [0] };
    for (const entry of [active, { ...active, creditedObjects: ['0,1'] }, { ...active, state: 'ready' as const }]) {
      world.record.questLog.set(questId, entry);
      key();
    }
    expect([taken.mock.calls, talk.mock.calls]).toEqual([[[thing.id]], [[marshal], [marshal]]]);
  });

  it('sets out with whoever waits to be led home, though something else is targeted', () => {
    const world = testWorld({ level: 20 });
    const [def] = Object.values(escortDefs);
    placeEscorts(world.ctx, [def]);
    const quest = { questId: def.questId, state: 'active' as const, counts: [0] };
    world.ctx.players.get(world.playerId)?.questLog.set(def.questId, quest);
    teleport(world, world.player, { x: def.start.x, z: def.start.z - 3 });
    const wolf = addMob(world, 'forest_wolf', { x: def.start.x, z: def.start.z - 9 });
    dealDamage(world.ctx, world.player, wolf, 9999, { school: 'physical' });
    Object.assign(wolf, { lootable: true, loot: { copper: 7, items: [] } });
    world.targetEntity(wolf.id);
    createInteractionController({ world, hud: { showError() {} } } as unknown as Interactor).interact();
    expect(world.ctx.escortRuns.get(def.id)?.run).toBeTruthy();
  });

  it('turns from a person to the enemy ahead when a spell needs one, but heals whom it was told to', () => {
    const { world, marshal } = scene();
    const [, ahead] = [-4, 12].map((z) => addMob(world, 'forest_wolf', { x: 0, z }).id);
    const aimed = (ability: string) => {
      world.targetEntity(marshal);
      autoTarget(world, { type: 'ability', id: ability });
      return world.player.targetId;
    };
    // The attack itself reaches neither.
    expect(aimed('attack')).toBe(ahead);
    const spells = { harms: { targetType: 'enemy' }, both: { targetType: 'any' }, heals: { targetType: 'friendly' } };
    vi.spyOn(world, 'resolvedAbility').mockImplementation(
      (id) => ({ def: { requiresTarget: true, range: 30, ...spells[id as keyof typeof spells] } }) as never,
    );
    expect([aimed('harms'), aimed('both'), aimed('heals')]).toEqual([ahead, marshal, marshal]);
  });

  it('leaves the next creature in peace when he casts on in rhythm after the last blow, but not for as long as he taps', () => {
    const { world } = scene();
    const [prey, next] = [4, 9].map((z) => addMob(world, 'forest_wolf', { x: 0, z }));
    const bolt = { castTime: 2, def: { requiresTarget: true, range: 30, targetType: 'enemy' } };
    vi.spyOn(world, 'resolvedAbility').mockReturnValue(bolt as never);
    const time = vi.spyOn(world, 'time', 'get');
    const targetedAt = (seconds: number) => {
      time.mockReturnValue(seconds);
      autoTarget(world, { type: 'ability', id: 'bolt' });
      return world.player.targetId;
    };
    const first = targetedAt(10);
    prey.dead = true;
    expect([first, ...[12.2, 12.9, 13.5].map(targetedAt)]).toEqual([prey.id, prey.id, prey.id, next.id]);
  });

  it('fights whoever bites him, although he has a person for his target and another enemy stands nearer', () => {
    const { world, marshal } = scene();
    const [biter] = [-12, 4].map((z) => addMob(world, 'forest_wolf', { x: 0, z }));
    biter.aggroTargetId = world.playerId;
    world.targetEntity(marshal);
    const hud = { isModalOpen: () => false, cancelGroundAim() {}, activateFixedAttackSlot: vi.fn() };
    dispatchUiAction({ world, hud } as unknown as RunningWorld, 'attack', () => false);
    expect([world.player.targetId, hud.activateFixedAttackSlot.mock.calls.length]).toEqual([biter.id, 1]);
  });

  it('begins the race at its start, and does nothing more about it', () => {
    const world = testWorld({ props: { raceCourse } });
    const key = createInteractionController({ world, hud: { showError() {} } } as unknown as Interactor).interact;
    const start = vi.spyOn(world, 'startMountRace').mockReturnValue(true);
    world.player.mountKey = 'valorsteed';
    teleport(world, world.player, { x: raceStart.x + 10, z: raceStart.z });
    expect(key()).toBe(false);
    teleport(world, world.player, raceStart);
    expect([key(), start.mock.calls.length]).toEqual([true, 1]);
    vi.spyOn(world, 'mountRaceView', 'get').mockReturnValue({} as MountRaceView);
    expect([key(), start.mock.calls.length]).toEqual([false, 1]);
  });

  it('reels in while the line is out, whoever stands near', () => {
    const { world, key, talk } = scene();
    world.player.castingAbility = CAST_FISHING;
    const interact = vi.spyOn(world, 'interact');
    key();
    expect([interact.mock.calls.length, talk.mock.calls]).toEqual([1, []]);
  });

  it('lays hands on the sealed cache of a rift', () => {
    const { world, who, key } = scene();
    const cache = createEntity(world.ctx.nextId++, world.ctx.groundPos(0, 3));
    world.ctx.addEntity(Object.assign(cache, { kind: 'object', templateId: 'rift_locked_chest', lootable: true }));
    for (const open of [key, () => resolveClickInteraction(who, cache.id, 2, 0, 0)]) {
      open();
      expect(eventsOf(run(world, 5), 'lockpickOffer')).toMatchObject([{ objectId: cache.id }]);
    }
  });

  it('hears from a quest’s object why it refuses him, but reaches past it with the key', () => {
    const { world, who, key } = scene();
    const crate = createEntity(world.ctx.nextId++, world.ctx.groundPos(0, 2));
    world.ctx.addEntity(Object.assign(crate, { kind: 'object', objectItemId: 'supply_crate', lootable: true }));
    const told = (open: () => unknown) => [open(), ...eventsOf(world.tick(), 'error').map(({ text }) => text)].slice(1);
    expect(told(() => resolveClickInteraction(who, crate.id, 2, 0, 0))).toEqual(['The crate is nailed shut.']);
    expect(told(key)).toEqual([]);
  });

  it('works what stands in a delve from six yards', () => {
    const { world, who, key } = scene();
    const worked = vi.spyOn(world, 'delveInteract').mockReturnValue(true);
    for (const z of [5.5, 6.1]) {
      const shrine = createEntity(world.ctx.nextId++, world.ctx.groundPos(0, z));
      world.ctx.addEntity(
        Object.assign(shrine, { kind: 'object', templateId: 'delve_rite_shrine_bell', lootable: true }),
      );
      key();
      resolveClickInteraction(who, shrine.id, 2, 0, 0);
      expect(worked.mock.calls.splice(0)).toEqual(z < 6 ? [[shrine.id], [shrine.id]] : []);
      world.ctx.dropEntity(shrine.id);
    }
  });

  it('gathers energy only where there is nothing else to do, and reaches a quest’s things from six yards', () => {
    const { world, key, talk } = scene();
    const lay = (z: number, more: object) => {
      const thing = createEntity(world.ctx.nextId++, world.ctx.groundPos(0, z));
      world.ctx.addEntity(Object.assign(thing, { kind: 'object', lootable: true }, more));
      return thing.id;
    };
    const taken = vi.spyOn(world, 'pickUpObject').mockReturnValue(true);
    const crystal = lay(2, { objectItemId: 'kal7_object_energy_crystal' });
    key();
    expect([talk.mock.calls.length, taken.mock.calls]).toEqual([1, []]);
    for (const unit of [...world.entities.values()]) if (unit.kind === 'npc') world.ctx.dropEntity(unit.id);
    key();
    const clue = lay(5.5, { templateId: 'kal7_objective_1:M01-Q01:1' });
    key();
    expect(taken.mock.calls).toEqual([[crystal], [clue]]);
  });

  it('explains a right click that is too far, and keeps quiet about a left one', () => {
    const { world, who, loot, showError } = scene();
    const [far, near] = [slainWolf(world, 6.5), slainWolf(world, 3)];
    expect([0, 2].map((button) => resolveClickInteraction(who, far.id, button, 0, 0))).toEqual([false, false]);
    expect(showError.mock.calls).toEqual([['You are too far away.']]);
    expect(resolveClickInteraction(who, near.id, 0, 10, 20)).toBe(true);
    expect(loot).toHaveBeenCalledWith(near.id, 10, 20);
  });

  it('has the keeper of the dead greet the living at a left click, and bring back only spirits', () => {
    const { world, who, talk, showError } = scene();
    const keeper = createEntity(world.ctx.nextId++, world.ctx.groundPos(0, 3));
    world.ctx.addEntity(Object.assign(keeper, { kind: 'npc', templateId: 'spirit_healer' }));
    expect([0, 2].map((button) => resolveClickInteraction(who, keeper.id, button, 0, 0))).toEqual([true, false]);
    expect([talk.mock.calls, showError.mock.calls.length]).toEqual([[[keeper.id]], 1]);
  });

  it('loots in passing only his own kills, and not again at once', () => {
    const { world } = scene();
    const own = slainWolf(world, 2);
    Object.assign(slainWolf(world, 3), { tappedById: 999, lootRecipientIds: [999], lootFfaTimer: 0 });
    const asked = vi.spyOn(world, 'autoLoot').mockImplementation(() => false);
    const runner = new AutoLootRunner();
    for (const now of [0, 500, 1000]) runner.run(world, now);
    expect(asked.mock.calls).toEqual([[own.id], [own.id]]);
  });
});
