import { afterAll, beforeAll, expect, it } from 'vitest';
import type { GameSession } from '../../src/game/session/gameSession';
import type { TestRealm } from '../../tools/realm/testRealm';
import type { ScriptedPlayer } from '../player';
import { addCrowd, comeOnline, once } from './neighbours';
import { chooseRealm, enterWorld, playOnline, pressInHeader, realmWithGame, shows, visitRealm } from './screens';

// Ansa plays in the browser, Bo and Cy from here. The rules are proved in tools/realm; this is about the joints.
let realm: TestRealm;
let ansa: ScriptedPlayer;
let bo: GameSession;
let cy: GameSession;
let leadersOnStartPage: string[];

beforeAll(async () => {
  realm = await realmWithGame();
  addCrowd(realm, 117);
  const { token } = realm.addCharacter('Ansa');
  [bo, cy] = [await comeOnline(realm, realm.addCharacter('Bo')), await comeOnline(realm, realm.addCharacter('Cy'))];
  bo.friendAdd('Ansa');
  ansa = await visitRealm(realm, { token, width: 1000, height: 640 });
  const { page } = ansa;
  await pressInHeader(page, 'highscores');
  await page.waitForSelector('.hs-top');
  leadersOnStartPage = await page.locator('.hs-name b').allTextContents();
  await pressInHeader(page, 'play');
  await playOnline(page);
  await chooseRealm(page);
  await enterWorld(ansa);
});
afterAll(async () => {
  bo.close();
  cy.close();
  await ansa.leave();
  await realm.stop();
});

it('finds a request waiting, follows her friend, and founds a guild that she hands on', async () => {
  const { page } = ansa;
  const enter = async (field: string, text: string) => {
    await page.fill(field, text);
    await page.press(field, 'Enter');
  };
  await page.keyboard.press('o');
  await page.click('[data-act=friend-accept]');
  await once(() => bo.socialInfo?.friends[0]?.online);
  bo.chat('/afk');
  await page.waitForSelector('.soc-dot.afk');

  await page.click('.soc-tab[data-tab=guild]');
  await enter('[data-field=gname]', 'Night Watch');
  await enter('[data-field=ginvite]', 'bo');
  await once(() => bo.drainEvents().some(({ type }) => type === 'guildInvite'));
  bo.guildAccept();
  await page.click('[data-act=promote]');
  await enter('[data-field=gmotd]', 'Crypt at eight');
  await page.click('#social-window [data-close]');
  await page.keyboard.press('i');
  await enter('#cal-ev-title', 'Crypt');
  await shows(page, '.cal-event.guild', 'Booked by Ansa');
  await page.click('#calendar-window [data-close]');
  await page.keyboard.press('o');
  await page.click('[data-act=gtransfer]');
  await page.click('#prompt-stack .btn-primary');
  await once(() => bo.socialInfo?.guild?.rank === 'leader');
  expect(bo.socialInfo?.guild).toMatchObject({ motd: 'Crypt at eight', events: [{ title: 'Crypt' }] });

  bo.guildKick('Ansa');
  bo.guildInvite('Ansa');
  await page.waitForSelector('#prompt-stack .prompt:has-text("<Night Watch>")');
  for (const key of ['F6', 'Enter']) await page.keyboard.press(key);
  await once(() => bo.socialInfo?.guild?.members.some(({ name, rank }) => name === 'Ansa' && rank === 'member'));
  bo.chat('/g Welcome back');
  await shows(page, '#chatlog', '[Guild] Bo: Welcome back');
  await once(() => [...cy.entities.values()].some(({ name, guild }) => name === 'Ansa' && guild === 'Night Watch'));
  await page.click('#social-window [data-close]');
});

it('has the leaders of the start page on her board, and her own line below them', async () => {
  const { page } = ansa;
  await page.keyboard.press('k');
  await shows(page, '.lb-page-status', 'Page 1 of 3');
  expect(await page.locator('.lb-table .lb-name b').allTextContents()).toEqual(leadersOnStartPage.slice(0, 50));
  expect(await page.textContent('.lb-sticky')).toContain('Ansa <Night Watch>');
  await page.keyboard.press('Escape');
});

it('publishes a card that a stranger can see', async () => {
  const { page } = ansa;
  await ansa.open('char-window');
  await page.click('[data-act=share-card]');
  await page.click('[data-card-action=copy]');
  await page.waitForSelector('.pc-link');
  expect(await page.inputValue('.pc-link-input')).toBe(new URL('/p/ansa', page.url()).href);
  const picture = await fetch(`${realm.url}/p/ansa/card.png`);
  expect((await picture.arrayBuffer()).byteLength).toBeGreaterThan(100_000);
  await page.keyboard.press('Escape');
  expect([await page.isVisible('#player-card-modal'), await page.isVisible('#char-window')]).toEqual([false, true]);
  expect(ansa.faults).toEqual([]);
});
