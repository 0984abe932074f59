// Every page of the admin console, for `npm run look console`.
import { setTimeout as sleep } from 'node:timers/promises';
import { ADMIN_PAGE_IDS } from '../../src/admin/rights';
import { TestConsole } from '../../tools/realm/admin/testConsole';
import { launchBrowser } from '../browser';
import type { Station } from '../stations';
import { livelyRealm, STAFF } from './livelyRealm';

/** So that no page is empty: a guild, some work that the staff has done, and a player who commands too much. */
export async function keepBusy({ realm, characters, people }: Awaited<ReturnType<typeof livelyRealm>>): Promise<void> {
  const staff = TestConsole.of(realm, STAFF.username);
  // Skips Orla and Gorm, the first and the fifth. Pim, who is suspended below, is the seventh and
  // has no connection, since `livelyRealm` lets only the first five join.
  const [, bran, maren, tilde, , ysolde, pim] = characters;
  const { guilds } = realm.store;
  const guildId = guilds.found('Night Owls', bran.characterId);
  // Without an id no guild was founded, and nobody can join it.
  if (guildId) for (const { characterId } of [maren, tilde, ysolde]) guilds.join(guildId, characterId);
  const at = `moderation/accounts/${pim.accountId}`;
  const expiresAt = new Date(Date.now() + 36 * 3_600_000).toISOString();
  await staff.post(`${at}/chat-mute`, { reason: 'Shouts at new players', expiresAt });
  await staff.post(`${at}/suspend`, { reason: 'Went on after the mute', expiresAt });
  await staff.post(`accounts/${pim.accountId}/note`, { note: 'Has promised to do better.' });
  await staff.post('blocked-ips', { ip: '10.0.0.12', reason: 'Registers by the hundred', expiresAt });
  // Gorm sends 200 commands with 10 ms between them, so for two seconds or a little more.
  for (let sent = 0; sent < 200; sent++) {
    people[4].socket.send(JSON.stringify({ cmd: 'startAttack' }));
    await sleep(10);
  }
}

export const consoleStation: Station = async (fileFor) => {
  const life = await livelyRealm();
  const { realm, staffId } = life;
  await keepBusy(life);
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 1280, height: 800 } });
    // Faults are only printed here, so the remaining pictures are still taken.
    page.on('console', (message) => message.type() === 'error' && console.warn(message.text()));
    page.on('pageerror', (error) => console.warn(error.message));
    const shoot = async (name: string) => {
      await page.waitForTimeout(300);
      await page.screenshot({ path: fileFor(`console-${name}`) });
    };
    await page.goto(`${realm.url}/admin`);
    await shoot('sign-in');
    // Issued straight from the store, which passes by password and second factor. The sign-in page
    // had to be pictured first, while there was no token.
    const token = realm.store.tokens.issue('admin', staffId);
    // Storage belongs to an origin, so a page of the realm has to be open already. The console
    // finds the token when `open` loads it the next time.
    await page.evaluate(
      ([key, name]) => {
        localStorage.quillmarch_admin_token = key;
        localStorage.quillmarch_admin_user = name;
      },
      [token, STAFF.username],
    );
    const open = (query: string) => page.goto(`${realm.url}/admin?${query}`, { waitUntil: 'networkidle' });
    for (const id of ADMIN_PAGE_IDS) {
      await open(`page=${id}`);
      // The groups on this page are opened one by one, so that the picture shows what is in them.
      if (id === 'antibot-config') for (const group of await page.locator('summary').all()) await group.click();
      await shoot(id);
    }
    // The address that `livelyRealm` notes for both Orla and Bran, so the page has two accounts to
    // show.
    await open('page=ip&ip=10.0.0.7');
    await shoot('ip');
    // Relies on the guild that `keepBusy` founded having the number 1.
    await open('page=guilds&guildId=1');
    await shoot('guild');
    await open('page=characters');
    await page.locator('td button:has-text("Professions")').first().click();
    await shoot('professions');
    await open('page=accounts');
    await page.locator('td button.link:has-text("Orla")').click();
    await shoot('account');
    // The dialog scrolls by itself, so a second picture is needed for its lower part.
    await page.locator('.modal-dialog').evaluate((dialog) => dialog.scrollTo(0, 900));
    await shoot('account-2');
    // Takes effect when the next page loads. Nothing sets it back, so the small pictures are taken
    // with this setting too.
    await page.evaluate(() => localStorage.setItem('quillmarch_admin_theme', 'light'));
    for (const id of ['overview', 'moderation']) {
      await open(`page=${id}`);
      await shoot(`light-${id}`);
    }
    await page.setViewportSize({ width: 390, height: 800 });
    for (const id of ['overview', 'accounts', 'moderation']) {
      await open(`page=${id}`);
      await shoot(`small-${id}`);
    }
    // Opens the menu on the last page of the loop, moderation, still at the small size.
    await page.click('.menu-button');
    await shoot('small-menu');
  } finally {
    await browser.close();
    await realm.stop();
  }
};
