// An operator at the console, by keyboard alone: from signing in to a player who is muted, suspended and let in again.

import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { launchBrowser } from '../browser';
import { livelyRealm, STAFF } from './livelyRealm';

let life: Awaited<ReturnType<typeof livelyRealm>>;
let browser: Browser;
let page: Page;
const faults: string[] = [];

beforeAll(async () => {
  // Realm and browser don't need each other to start, so they do so side by side.
  [life, browser] = await Promise.all([livelyRealm(), launchBrowser()]);
  page = await browser.newPage({ viewport: { width: 1100, height: 700 } });
  page.on('pageerror', ({ message }) => faults.push(message));
  page.on('console', (message) => message.type() === 'error' && faults.push(message.text()));
});
afterAll(async () => {
  // Either may be undefined if the setup failed, and the other must still be closed.
  await browser?.close();
  await life?.realm.stop();
});

/** Goes on with the tabulator until it is there. */
async function tabTo(name: string | RegExp): Promise<void> {
  const wanted = page.getByRole('button', { name }).or(page.getByRole('link', { name })).first();
  await wanted.waitFor();
  // Looks before each step, so a control that has the focus already isn't passed over. The limit
  // ends a walk that goes round the page without meeting the control.
  for (let steps = 0; steps < 120; steps++) {
    if (await wanted.evaluate((control) => control === document.activeElement)) return;
    await page.keyboard.press('Tab');
  }
  throw new Error(`The tabulator never comes to ${name}`);
}

async function press(name: string | RegExp): Promise<void> {
  await tabTo(name);
  await page.keyboard.press('Enter');
}

async function confirm(reason: string): Promise<void> {
  // The reason has the focus already.
  await page.waitForSelector('.confirm-action textarea:focus');
  await page.keyboard.type(reason);
  await press('Confirm');
  // The next press must not start while the dialog still holds the focus, so this waits until it
  // has left the page.
  await page.waitForSelector('.confirm-action', { state: 'detached' });
}

it('signs in with a second factor, and keeps order without a mouse', async () => {
  const { realm, characters, people, codeAt } = life;
  const [orla] = characters;
  // A function, because the standing is read anew after each action.
  const standing = () => realm.store.standings.of(orla.accountId);
  await page.goto(`${realm.url}/admin?page=moderation`);
  await page.focus('input[name=username]');
  await page.keyboard.type(STAFF.username);
  await page.keyboard.press('Tab');
  await page.keyboard.type(STAFF.password);
  await page.keyboard.press('Enter');
  await page.waitForSelector('input[name=second]:focus');
  // Setting up the second factor has used the code of step 0 already, so this is the one for the
  // next thirty seconds. The realm has to accept a code that is one step early.
  await page.keyboard.type(codeAt(1));
  await page.keyboard.press('Enter');

  await press('Orla_account');
  await page.waitForSelector('#queue-account-title:has-text("Orla_account")');
  // What she is said to have done is text, whatever it holds.
  expect(await page.innerText('.quoted')).toContain('<b>bad words</b>');
  await press('Mute for an hour');
  await confirm('bad words');
  expect(standing().mutedUntil).toBeGreaterThan(Date.now());
  await press('Suspend for a day');
  // Listens before the suspension is confirmed, as the realm may close her socket before `confirm`
  // returns. `people[0]` is the connection of `characters[0]`, Orla.
  const ended = new Promise((done) => people[0].socket.once('close', done));
  await confirm('and again');
  await ended;
  await press('Lift the suspension');
  await confirm('she is sorry');
  expect(standing().suspendedUntil).toBeNull();
  await press('History');
  await page.waitForSelector('.history li:has-text("she is sorry")');
  // One entry each for the mute, the suspension and its end.
  expect(await page.locator('.history li').count()).toBe(3);
  expect(faults).toEqual([]);
});
