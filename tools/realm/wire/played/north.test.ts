import { expect, test } from 'vitest';
import { TICK_SECONDS } from '../../../../src/game/content/shared/constants';
import { angleToward, distXZ } from '../../../../src/game/content/shared/geometry';
import { emptyMoveInput } from '../../../../src/game/content/shared/moveInput';
import { raceCourse, raceStart } from '../../../../src/game/content/zones/thornpeak/stables';
import { FIREBOTTLE_COOLDOWN } from '../../../../src/game/sim/quests/huts';
import { eventsOf, teleport } from '../../../../src/game/sim/world/testWorld';
import { layTable, type Player, type Table } from '../testClients';

const BY_THE_HUTS = { x: -73, z: 269 };
/** On the stablemaster's far side, where the wisps of the paddock notice nobody. */
const STABLE_YARD = { x: 368, z: 611 };
const BEYOND_THEIR_LEASH = { x: 412, z: 626 };
const TAKE_OFF = 5.5; // yards before a fence

async function logInAgain(table: Table, player: Player): Promise<Player> {
  player.session.logout();
  await table.step(4);
  const back = table.open(player);
  await table.step(4);
  return back;
}

async function rideTheCourse(table: Table, { session }: Player): Promise<void> {
  session.startMountRace();
  await table.step(62);
  const beyondTheArch = { x: raceCourse.arch.x + 10, z: raceCourse.arch.z };
  for (const gate of [...raceCourse.jumps, beyondTheArch]) {
    while (session.mountRaceView && distXZ(session.player.pos, gate) > 0.6) {
      const jump = gate !== beyondTheArch && distXZ(session.player.pos, gate) < TAKE_OFF;
      session.setMoveInput({ ...emptyMoveInput(), forward: true, jump }, angleToward(session.player.pos, gate));
      session.sendInput();
      await table.step();
    }
  }
  session.setMoveInput(emptyMoveInput(), null);
  session.sendInput();
}

test('a bystander sees a hut burn, and it still smoulders for him who comes back', async () => {
  const table = await layTable();
  const ada = await table.join('Ada', 'warrior', {
    level: 20,
    pos: BY_THE_HUTS,
    inventory: [{ itemId: 'firebottle', count: 1 }],
    questLog: [{ questId: 'q_deepfen_purge', counts: [0] }],
  });
  const bo = await table.join('Bo', 'warrior', { level: 20, pos: { x: -50, z: 270 } });
  // A fight would keep her in the world after she has logged out.
  for (const { id, kind } of [...table.world.entities.values()]) if (kind === 'mob') table.world.ctx.dropEntity(id);
  ada.session.useItem('firebottle');
  await table.step(2);
  const [blaze] = eventsOf(bo.events, 'worldObjectBurning');
  expect(bo.session.entities.get(blaze.objectId)?.objectItemId).toBe('murloc_hut');
  expect(eventsOf(bo.events, 'spellfx').map(({ fx }) => fx)).toContain('projectile');

  await table.step(FIREBOTTLE_COOLDOWN / TICK_SECONDS);
  const back = await logInAgain(table, ada);
  back.session.useItem('firebottle');
  await table.step(2);
  expect(eventsOf(back.events, 'error')).toMatchObject([{ text: 'These huts are already smouldering.' }]);
  expect(back.session.questLog.get('q_deepfen_purge')?.counts).toEqual([1]);
});

test('Riding, the lesson and the reins are earned over the wire and kept, and another sees the rider', async () => {
  const table = await layTable();
  const ada = await table.join('Ada', 'warrior', { level: 20, copper: 900_000, pos: STABLE_YARD });
  const bo = await table.join('Bo', 'mage', { pos: { x: 371, z: 618 } });
  const { session } = ada;
  const marla = [...session.entities.values()].find(({ templateId }) => templateId === 'stablemaster_marla');
  session.buyItem(marla?.id ?? 0, 'riding_training');
  await table.step(4);
  session.acceptQuest('q_riding_lessons');
  await table.step(4);

  teleport(table.world, table.unitOf(ada), raceStart);
  await rideTheCourse(table, ada);
  expect(eventsOf(ada.events, 'mountRaceEnd')).toMatchObject([{ outcome: 'finished' }]);
  expect(eventsOf(bo.events, 'mountRaceJump')).toEqual([]);

  teleport(table.world, table.unitOf(ada), BEYOND_THEIR_LEASH);
  await table.step(200);
  teleport(table.world, table.unitOf(ada), STABLE_YARD);
  session.turnInQuest('q_riding_lessons');
  session.buyItem(marla?.id ?? 0, 'reins_valorsteed');
  await table.step(4);
  expect(session.copper).toBe(5000);

  const back = (await logInAgain(table, ada)).session;
  expect(back.ownedMounts()).toEqual(['valorsteed']);
  back.toggleMounted();
  await table.step(34);
  expect(bo.session.entities.get(back.playerId)?.mountKey).toBe('valorsteed');
});
