import { expect, it } from 'vitest';
import { builtinWorld } from '../../../content/builtinWorld';
import { itemDefs } from '../../../content/items/itemDefs';
import type { Point } from '../../../content/shared/geometry';
import { dealDamage } from '../../combat/damage';
import { bandTogether } from '../../groups/testParty';
import { addItem, removeItem } from '../../items/bags';
import type { Entity } from '../../world/entity';
import type { GameWorld } from '../../world/gameWorld';
import { eventsOf, run, teleport } from '../../world/testWorld';
import { World } from '../../world/world';
import type { WorldEvent } from '../../world/worldEvent';
import { relicMessages } from './messages';
import { BOSS, COMPANION, PHASE } from './tuning';

const [ALDRIC, GUARDIAN, CIRCLE] = ['brother_aldric_highwatch', 'bound_guardian', 'crypt_ritual_circle'];

/** Ten of the highest level, in the world as it is. The first has all of the last errand before him. */
function scene() {
  const world = new World({ seed: 3, world: { ...builtinWorld, camps: [] } });
  const { ctx } = world;
  const seats = Array.from({ length: 10 }, (_, n) => world.seat(world.addPlayer('warrior', `Hero${'abcdefghij'[n]}`)));
  for (const { playerId, player } of seats) {
    world.setPlayerLevel(20, playerId);
    player.maxHp = player.hp = 1e6;
  }
  const living = (kind: string) =>
    [...ctx.entities.values()].filter((unit) => !unit.dead && [unit.templateId, unit.objectItemId].includes(kind));
  const go = ({ player }: GameWorld, { x, z }: Point) => teleport(world, player, { x, z: z - 2 });
  return {
    world,
    ctx,
    seats,
    living,
    /** Answers all that the world says to it. */
    touch(seat: GameWorld, itemId: string): WorldEvent[] {
      const [object] = living(itemId);
      object.lootable = true;
      go(seat, object.pos);
      world.tick();
      seat.pickUpObject(object.id);
      return world.tick();
    },
    slay(seat: GameWorld, kind: string): Entity {
      const [prey] = living(kind);
      go(seat, prey.pos);
      dealDamage(ctx, seat.player, prey, 1e7, { school: 'physical' });
      world.tick();
      seat.lootCorpse(prey.id);
      return prey;
    },
    accept(seat: GameWorld, questId: string): boolean {
      go(seat, living(ALDRIC)[0].pos);
      return seat.acceptQuest(questId);
    },
    turnIn(seat: GameWorld, questId: string, to = ALDRIC): boolean {
      go(seat, living(to)[0].pos);
      return seat.turnInQuest(questId);
    },
  };
}

const errorsIn = (events: WorldEvent[]) => eventsOf(events, 'error').map(({ text }) => text);
const saidIn = (events: WorldEvent[], pid?: number) =>
  eventsOf(events, 'log').flatMap((event) => (event.pid === pid ? event.text : []));

it('leads from the graves through the crypt to the royal door, and home', () => {
  const { world, ctx, seats, living, touch, slay, accept, turnIn } = scene();
  const [ann, bob, cai, ...others] = seats;
  bandTogether(
    ctx,
    [ann, bob, cai].map(({ playerId }) => playerId),
  );
  const countsOf = ({ questLog }: GameWorld, questId: string) => questLog.get(questId)?.counts;

  expect(accept(ann, 'q_nythraxis_restless_dead')).toBe(true);
  addItem(ctx, ann.playerId, 'runed_bone_shard', 10);
  expect(turnIn(ann, 'q_nythraxis_restless_dead')).toBe(true);

  // A friend beside her sees what she sees. One who has other errands doesn't, nor one who is far away.
  ctx.players.get(bob.playerId)?.questsDone.add('q_nythraxis_restless_dead');
  for (const seat of [ann, bob]) expect(accept(seat, 'q_nythraxis_graves')).toBe(true);
  const [grave] = living('grave_sir_aldren');
  for (const { player } of [bob, cai]) teleport(world, player, { x: grave.pos.x + 5, z: grave.pos.z });
  const vision = [...touch(ann, 'grave_sir_aldren'), ...run(world, 9)];
  const oath = ['My king was a good man.', 'I swore my blade to him.', 'I would do so again.'];
  const heard = ({ playerId }: GameWorld) => saidIn(vision, playerId).filter((text) => oath.includes(text));
  expect([ann, bob, cai].map(heard)).toEqual([oath, oath, []]);
  expect(living('vision_aldren_warrior')).toHaveLength(1);
  run(world, 15);
  expect(living('vision_aldren_warrior')).toHaveLength(0);
  teleport(world, bob.player, { x: 0, z: 0 });
  for (const itemId of ['grave_high_priest_malric', 'grave_captain_voss']) touch(ann, itemId);
  expect([ann, bob].map((seat) => countsOf(seat, 'q_nythraxis_graves'))).toEqual([
    [1, 1, 1],
    [1, 0, 0],
  ]);
  expect(turnIn(ann, 'q_nythraxis_graves')).toBe(true);

  // Whoever touches a relic wakes its guardian, once; but not before he is sent, nor when he has it.
  const enterCrypt = () => {
    const [door] = living('dungeon_door').filter(({ dungeonId }) => dungeonId === 'nythraxis_crypt');
    teleport(world, ann.player, door.pos);
    world.tick();
  };
  enterCrypt();
  const { pickupDeny = relicMessages.relicBound, pickupEnough = relicMessages.relicRecovered } =
    itemDefs.captains_crest;
  expect(errorsIn(touch(ann, 'captains_crest'))).toEqual([pickupDeny]);
  expect(living('fallen_captain_aldren')).toHaveLength(0);
  expect(accept(ann, 'q_nythraxis_sealed_crypt')).toBe(true);
  enterCrypt();
  expect(saidIn(touch(ann, 'captains_crest')).join()).toContain("None shall disturb the king's rest! For Thornpeak!");
  touch(ann, 'captains_crest');
  expect(living('fallen_captain_aldren')).toHaveLength(1);
  slay(ann, 'fallen_captain_aldren');
  expect(errorsIn(touch(ann, 'captains_crest'))).toEqual([pickupEnough]);
  for (const [relic, guardian] of [
    ['priests_sigil', 'corrupted_priest_malric'],
    ['royal_seal', 'deathstalker_voss'],
  ]) {
    touch(ann, relic);
    slay(ann, guardian);
  }
  expect(turnIn(ann, 'q_nythraxis_sealed_crypt')).toBe(true);

  // The circle is silent without the keystone. With it, it calls the guardian as often as it takes.
  expect(accept(ann, 'q_nythraxis_bound_guardian')).toBe(true);
  removeItem(ctx, ann.playerId, 'crypt_keystone', 9);
  expect(errorsIn(touch(ann, CIRCLE))).toEqual([relicMessages.silentCircle]);
  expect([countsOf(ann, 'q_nythraxis_bound_guardian'), living(GUARDIAN).length]).toEqual([[0, 0, 0], 0]);
  addItem(ctx, ann.playerId, 'crypt_keystone', 1);
  touch(ann, CIRCLE);
  expect([countsOf(ann, 'q_nythraxis_bound_guardian'), living(GUARDIAN).length]).toEqual([[1, 0, 0], 1]);
  ctx.dropEntity(living(GUARDIAN)[0].id);
  expect(errorsIn(touch(ann, CIRCLE))).toEqual([]);
  // Nobody takes his ring: it is lost with his body, and won from the next who is called.
  const [unlooted] = living(GUARDIAN);
  dealDamage(ctx, ann.player, unlooted, 1e7, { school: 'physical' });
  touch(ann, CIRCLE);
  expect(living(GUARDIAN)).toEqual([]);
  run(world, 91);
  expect(ctx.entities.has(unlooted.id)).toBe(false);
  touch(ann, CIRCLE);
  slay(ann, GUARDIAN);
  expect(turnIn(ann, 'q_nythraxis_bound_guardian')).toBe(true);
  expect(accept(ann, 'q_nythraxis_scourges_end')).toBe(true);

  // Now the royal door opens, and Aldric is there to hear that it is done.
  for (const { playerId } of [bob, cai, ...others])
    ctx.players.get(playerId)?.questsDone.add('q_nythraxis_bound_guardian');
  ann.partyLeave();
  bob.partyLeave();
  bandTogether(ctx);
  enterCrypt();
  teleport(
    world,
    ann.player,
    living('dungeon_door').filter(({ dungeonId }) => dungeonId === 'nythraxis_boss_arena')[0].pos,
  );
  world.tick();
  const [king] = living(BOSS);
  teleport(world, ann.player, { x: king.pos.x, z: king.pos.z - 5 });
  dealDamage(ctx, ann.player, king, king.maxHp * (1 - PHASE.transitionAt), { school: 'physical' });
  run(world, 30, () => living(COMPANION).length > 0);
  run(world, 30, () => king.nythraxis?.phase === 2);
  slay(ann, BOSS);
  expect(turnIn(ann, 'q_nythraxis_scourges_end', COMPANION)).toBe(true);
});
