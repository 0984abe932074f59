// One browser among nine scripted players, from his invitation to the end of their raid. He uses the keyboard alone.
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { GameWorld } from '../../src/game/sim/world/gameWorld';
import { type RealmVenue, realmVenue } from '../instances/venues';

/**
 * Nine scripted players; with Orla in the browser the raid comes to ten. The last name carries
 * markup, which must appear in her frames as plain text.
 */
const NAMES = ['Ansa', 'Bram', 'Cai', 'Dee', 'Eli', 'Fay', 'Gus', 'Hal', '<i>Ivy'];
let venue: RealmVenue;
let others: GameWorld[];

beforeAll(async () => {
  venue = await realmVenue({ name: 'Orla', cls: 'priest', level: 20 });
  const { world } = venue.realm.live;
  // Seats keep the order of NAMES, so others[8] is the one with markup in his name.
  others = NAMES.map((name) => world.seat(world.addPlayer('paladin', name)));
});
afterAll(() => venue?.leave());

test('a party becomes a raid, changes groups, is asked, loses its leader and shrinks again', async () => {
  const { page, faults } = venue.player;
  const { world } = venue.realm.live;
  const [leader, paladin] = others;
  // The page knows its player only by id; the seat found with it lets the test name the browser's
  // player to the realm.
  const own = world.seat(await page.evaluate(() => window.__game.world.playerId));
  const frameOf = ({ playerId }: GameWorld, state = '') => `.party-frame[data-pid="${playerId}"]${state}`;
  // Waits for an exact count. A player has no frame for himself here, so a party of five shows 4
  // and a raid of ten shows 9.
  const framesAre = (count: number, style: string) =>
    page.waitForFunction(([selector, wanted]) => document.querySelectorAll(selector).length === wanted, [
      `#party-frames${style} .party-frame`,
      count,
    ] as const);
  // One after another, each accepting before the next is invited.
  const bringIn = (seats: GameWorld[]) => {
    for (const seat of seats) {
      leader.partyInvite(seat.playerId);
      seat.partyAccept();
    }
  };
  const sayYes = async () => {
    await page.waitForSelector('#prompt-stack .prompt');
    await page.keyboard.press('F6');
    await page.keyboard.press('Enter');
  };
  // Walks down the menu until the wanted entry has the focus. An entry that never takes it keeps
  // the loop going until the test times out.
  const choose = async (selector: string, act: string) => {
    await page.focus(selector);
    await page.keyboard.press('ContextMenu');
    await page.waitForSelector(`[data-act="${act}"]`);
    while (!(await page.$(`[data-act="${act}"]:focus`))) await page.keyboard.press('ArrowDown');
    await page.keyboard.press('Enter');
  };
  const ward = '#buff-bar [aria-label*="Devotion"]';

  // Bram, Cai and Dee join Ansa, which leaves the fifth place for Orla.
  bringIn(others.slice(1, 4));
  world.setPlayerLevel(20, paladin.playerId);
  paladin.castAbility('devotion_ward');
  leader.partyInvite(own.playerId);
  await sayYes();
  await framesAre(4, ':not(.party-style-raid)');
  await page.waitForSelector(ward);

  // The conversion comes first, because the five still to come would not fit into a full party.
  leader.convertPartyToRaid();
  bringIn(others.slice(4));
  await framesAre(9, '.party-style-raid');
  expect(await page.textContent(`${frameOf(others[8])} .pfm-name-text`)).toBe('<i>Ivy');

  leader.startReadyCheck();
  paladin.answerReadyCheck(false);
  await page.waitForSelector(`${frameOf(paladin)} [data-ready="notready"]`);
  await sayYes();
  // Bram is asked again here, but his earlier no stands: Ansa, the seven others and Orla make the
  // 9 ready.
  for (const seat of others) seat.answerReadyCheck(true);
  await page.waitForSelector('#chatlog >> text=Ready check: 9 ready, 1 not ready, 0 no response.', {
    state: 'attached',
  });

  world.removePlayer(leader.playerId);
  await page.waitForSelector(frameOf(paladin, '.leads'));
  // Orla must lead before she can move, kick and convert from her own menus.
  paladin.partyPromote(own.playerId);
  await page.waitForSelector('#ls-method');
  await choose(frameOf(others[8]), 'move-group');
  await page.waitForSelector(frameOf(others[8], ':has-text("Raid group 1")'));
  await choose(frameOf(paladin), 'kick');
  await page.waitForSelector(ward, { state: 'detached' });
  // Seven scripted players are left by now, and three of them go. The four frames keep the raid
  // style until Orla converts the group herself.
  for (const seat of others.slice(2, 5)) seat.partyLeave();
  await framesAre(4, '.party-style-raid');
  await choose('#player-frame', 'convert-party');
  await framesAre(4, ':not(.party-style-raid)');
  await choose('#player-frame', 'leave-party');
  await page.waitForSelector('#party-frames', { state: 'hidden' });
  await page.waitForSelector('#loot-settings-window', { state: 'hidden' });
  expect(faults).toEqual([]);
});
