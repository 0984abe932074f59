/*
 * Follows chat lines that begin with "!" or "/" from one client to the others, to the community's
 * page and back to the sender as an error. The second test asks a world with no realm around it
 * for the same command.
 */
import { expect, test } from 'vitest';
import { eventsOf, teleport, testWorld } from '../../../../src/game/sim/world/testWorld';
import { layTable, type Player } from '../testClients';

/**
 * Log events without chat give an empty list and so drop out.
 */
const heard = ({ events }: Player) => eventsOf(events, 'log').flatMap(({ chat, text }) => (chat ? text : []));

test('a "!" command reaches the whole realm, an emote those near; what is no command reaches nobody', async () => {
  const table = await layTable({ standIns: true });
  const [ada, bo, cy] = [await table.join('Ada', 'mage'), await table.join('Bo'), await table.join('Cy')];
  // At 300 away Cy misses the emote, so what he does hear came by the realm-wide way.
  teleport(table.world, table.unitOf(cy) ?? expect.unreachable(), { x: 0, z: 300 });
  // Every plain object inherits "constructor", so a careless lookup by name would find a command
  // there.
  for (const line of ['!WTS  a fine pelt', '!constructor me', '!lfg', '/shrug']) ada.session.chat(line);
  await table.step(3);

  expect(heard(cy)).toEqual(['[Want to Sell] Ada: a fine pelt']);
  // Nor is that the only place where the community reads it.
  const posts = await (await fetch(`${table.realm.url}/api/stand-ins/discord/posts`)).text();
  // The whole list is compared, so a post made from a refused line would show.
  expect(posts.match(/<p>.*<\/p>/g)).toEqual(['<p><b>[Want to Sell] Ada</b> a fine pelt</p>']);
  expect(heard(bo)).toEqual(['[Want to Sell] Ada: a fine pelt', 'Ada shrugs.']);
  expect(eventsOf(cy.events, 'log').at(-1)?.chat?.cls).toBe('mage');
  expect(bo.session.entities.get(ada.session.playerId)?.overheadEmoteId).toBe('shrug');
  expect(eventsOf(ada.events, 'error').map(({ text }) => text)).toEqual([
    expect.stringContaining('Unknown command: !constructor'),
    'Usage: !lfg <message>',
  ]);
});

test('a world of one’s own refuses it', () => {
  const world = testWorld();
  world.chat('!wts a fine pelt');
  expect(eventsOf(world.tick(), 'error')).toMatchObject([{ text: 'That needs an online realm.' }]);
});
