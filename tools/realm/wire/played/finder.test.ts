import { expect, test } from 'vitest';
import type { PlayerClass } from '../../../../src/game/content/shared/constants';
import { layTable, type Player, type Table } from '../testClients';

const CRYPT = 'hollow_crypt_normal';

function seeker(table: Table, name: string, cls: PlayerClass = 'warrior', spec = 'arms'): Promise<Player> {
  return table.join(name, cls, { level: 8, talents: { spec, rows: {} } });
}

test('five strangers are proposed to each other, and one who reloads meanwhile can still confirm', async () => {
  const table = await layTable();
  const five = [await seeker(table, 'Ann', 'warrior', 'prot'), await seeker(table, 'Bob', 'paladin', 'holy')];
  for (const name of ['Cai', 'Dee', 'Eli']) five.push(await seeker(table, name));
  const stranger = await seeker(table, 'Fay');
  for (const { session } of five) {
    session.dungeonFinderSetRoles([session.talentRole ?? 'dps']);
    session.dungeonFinderQueueJoin([CRYPT]);
  }
  await table.step(2);
  expect(stranger.events.filter(({ type }) => type === 'dfProposal')).toEqual([]);

  five[0] = table.open(five[0]);
  await table.step(2);
  expect(five[0].session.dungeonFinderInfo?.proposal).toMatchObject({ role: 'tank', myResponse: 'pending' });
  for (const { session } of five) session.dungeonFinderRespond(true);
  await table.step(2);
  expect(five.map(({ session }) => session.partyInfo?.members.length)).toEqual([5, 5, 5, 5, 5]);
});

test('who publishes and closes without end can’t have the board sent to everybody without end', async () => {
  const table = await layTable();
  const [ann, bob] = [await seeker(table, 'Ann'), await seeker(table, 'Bob')];
  const from = bob.socket.heard.length;
  for (let tick = 0; tick < 80; tick++) {
    if (tick > 0) ann.session.dungeonFinderListingClose();
    ann.session.dungeonFinderListingCreate(CRYPT, []);
    // As in a fight, where all that is his is looked at in every tick.
    bob.session.targetEntity(tick % 2 ? ann.session.playerId : null);
    await table.step();
  }
  expect(bob.socket.heard.slice(from).filter((frame) => frame.includes('dungeonFinderBoard'))).toHaveLength(2);
  await table.step(50);
  expect(bob.session.dungeonFinderBoard).toEqual(table.world.seat(ann.session.playerId).dungeonFinderBoard);
});
