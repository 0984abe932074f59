import { readFileSync } from 'node:fs';
import { TOTP } from 'otpauth';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';
import type { TestRealm } from '../../tools/realm/testRealm';
import type { ScriptedPlayer } from '../player';
import {
  chooseRealm,
  createCharacter,
  fillIn,
  logIn,
  PASSWORD,
  playOnline,
  pressInHeader,
  realmWithGame,
  register,
  shows,
  submit,
  visitRealm,
} from './screens';

// One account's life, in order, on a phone's screen.
const NEW_PASSWORD = 'eight ganders';
let realm: TestRealm;
let player: ScriptedPlayer;
let page: Page;
let recoveryCodes: string[];

beforeAll(async () => {
  realm = await realmWithGame({ byHand: true, standIns: true });
  player = await visitRealm(realm);
  ({ page } = player);
});
afterAll(async () => {
  await player.leave();
  await realm.stop();
});

async function download(button: string): Promise<string> {
  const [file] = await Promise.all([page.waitForEvent('download'), page.click(button)]);
  return readFileSync(await file.path(), 'utf8');
}

async function logOutAndReturn(): Promise<void> {
  await pressInHeader(page, 'logout');
  await pressInHeader(page, 'login');
}

it('registers, and makes, redesigns and deletes characters', async () => {
  expect(await page.evaluate(() => isSecureContext)).toBe(false);
  await playOnline(page);
  await register(page, 'maren');
  await chooseRealm(page);
  await createCharacter(page, 'Maren', 'druid');
  await page.click('#btn-new-character');
  await submit(page, { 'new-char-name': 'mAREN' });
  await shows(page, '#charselect-error', 'taken');
  await page.click('#btn-charcreate-back');
  await createCharacter(page, 'Tobb', 'rogue');

  await page.click('.char-row:has-text("Maren")');
  await page.click('#btn-redesign-character');
  await page.click('#charselect-reroll .segments button:nth-child(2)');
  await page.click('#btn-reroll-save');
  await page.waitForSelector('#charselect-news');

  await page.click('.char-row:has-text("Tobb")');
  await page.click('#btn-delete-character');
  await page.fill('#delete-character-confirm', 'Maren');
  expect(await page.isDisabled('#btn-confirm-delete-character')).toBe(true);
  await submit(page, { 'delete-character-confirm': 'tobb' });
  await page.waitForSelector('.char-row:has-text("Tobb")', { state: 'detached' });

  await pressInHeader(page, 'account');
  const exported = await download('#account-export-btn');
  expect(exported).toContain('"gender": "female"');
  expect(exported).not.toContain('Tobb');
});

it('turns the second factor on, and signs in by code and by recovery code', async () => {
  await page.click('#account-2fa-setup-btn');
  await submit(page, { 'account-2fa-password': PASSWORD });
  const app = new TOTP({ secret: (await page.innerText('#account-2fa-secret:not(:empty)')).replaceAll(' ', '') });
  const nextCode = () => {
    realm.advance(30_000);
    return app.generate({ timestamp: realm.running.now() });
  };
  await submit(page, { 'account-2fa-code': nextCode().replace(/^\d{3}/, '$& ') });
  recoveryCodes = (await download('#account-2fa-download')).match(/(?<=^\d\d\. ).*/gm) ?? [];
  expect(recoveryCodes).toHaveLength(10);
  await page.click('#account-2fa-done');
  expect(await page.content()).not.toContain(recoveryCodes[0]);

  for (const code of [nextCode(), recoveryCodes[0]]) {
    await logOutAndReturn();
    await logIn(page, 'maren', 'six geese');
    await shows(page, '#login-error', 'Wrong username or password');
    await logIn(page, 'maren');
    await submit(page, { 'login-2fa-code': code });
    await shows(page, '#realm-list', '1 character');
  }
});

it('changes the address and a forgotten password by the links in the mail', async () => {
  await pressInHeader(page, 'account');
  await shows(page, '#account-2fa-status', 'On.');
  await submit(page, { 'account-change-email-new': 'new@example.com', 'account-change-email-pass': PASSWORD });
  await page.waitForSelector('#account-change-email-msg.is-success');
  await page.goto(realm.linkMailedTo('new@example.com'));
  await page.goto(realm.running.frontUrl);
  await logOutAndReturn();
  await page.click('#btn-forgot-open');
  await submit(page, { 'forgot-user': 'maren' });
  await page.waitForSelector('#forgot-status.is-success');

  const link = realm.linkMailedTo('new@example.com');
  await page.goto(`${link}&utm_source=mail`);
  await submit(page, { 'reset-pass': NEW_PASSWORD, 'reset-pass2': NEW_PASSWORD });
  await page.waitForSelector('#login-error.is-success');
  const token = new URL(link).searchParams.get('reset');
  expect(await page.evaluate(() => location.href + JSON.stringify(localStorage))).not.toContain(token);
  await logIn(page, 'maren', NEW_PASSWORD);
  await submit(page, { 'login-2fa-code': recoveryCodes[1] });
  await page.waitForSelector('#realm-list .realm-row');
});

it('links an outside identity, and ends with deactivation', async () => {
  realm.advance(60_000);
  await logOutAndReturn();
  await page.click('#btn-login-apple');
  await submit(page, { 'apple-stand-in-name': 'Maren' });
  await page.click('#btn-discord-link-toggle');
  await submit(page, { 'discord-link-user': 'maren', 'discord-link-pass': NEW_PASSWORD });
  await submit(page, { 'discord-link-2fa': recoveryCodes[2] });
  await shows(page, '#realm-list', '1 character');

  await pressInHeader(page, 'account');
  await shows(page, '#account-username', 'maren');
  await fillIn(page, { 'account-deactivate-user': 'mare', 'account-deactivate-pass': NEW_PASSWORD });
  expect(await page.isDisabled('#account-deactivate-btn')).toBe(true);
  await Promise.all([page.waitForEvent('load'), submit(page, { 'account-deactivate-user': 'maren' })]);

  await page.goto(`${realm.running.frontUrl}/play`);
  await page.click('#btn-play:enabled');
  await logIn(page, 'maren', NEW_PASSWORD);
  await shows(page, '#login-error', 'deactivated');
  expect(await page.locator('#offline-select, #server-select, #forgot-panel, #btn-forgot-open').count()).toBe(0);
  // The refusals that were asked for are logged by the browser too.
  expect(player.faults.filter((fault) => !/\b40[0139]\b/.test(fault))).toEqual([]);
});
