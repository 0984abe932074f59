// Every page of the admin console, for `npm run look console`.
import { ADMIN_PAGE_IDS } from '../../src/admin/rights';
import { launchBrowser } from '../browser';
import type { Station } from '../stations';
import { livelyRealm, STAFF } from './livelyRealm';

export const consoleStation: Station = async (fileFor) => {
  const { realm, staffId } = await livelyRealm();
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 1280, height: 800 } });
    page.on('console', (message) => message.type() === 'error' && console.warn(message.text()));
    page.on('pageerror', (error) => console.warn(error.message));
    const shoot = async (name: string) => {
      await page.waitForTimeout(300);
      await page.screenshot({ path: fileFor(`console-${name}`) });
    };
    await page.goto(`${realm.url}/admin`);
    await shoot('sign-in');
    const token = realm.store.tokens.issue('admin', staffId);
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
      if (id === 'antibot-config') for (const group of await page.locator('summary').all()) await group.click();
      await shoot(id);
    }
    await open('page=ip&ip=10.0.0.7');
    await shoot('ip');
    await open('page=characters');
    await page.locator('td button:has-text("Professions")').first().click();
    await shoot('professions');
    await open('page=accounts');
    await page.locator('td button.link:has-text("Orla")').click();
    await shoot('account');
    await page.locator('.modal-dialog').evaluate((dialog) => dialog.scrollTo(0, 900));
    await shoot('account-2');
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
    await page.click('.menu-button');
    await shoot('small-menu');
  } finally {
    await browser.close();
    await realm.stop();
  }
};
