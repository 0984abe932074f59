// The online screens, for `npm run look`.
import { sanitizeAppearance } from '../../src/game/content/models/appearance';
import type { TestRealm } from '../../tools/realm/testRealm';
import type { Station } from '../stations';
import {
  chooseRealm,
  enterWorld,
  fitPlug,
  playOnline,
  pressInHeader,
  realmWithGame,
  returnAs,
  visitRealm,
  writeBugReport,
} from './screens';

/**
 * Three characters on one account: the later two are given the account of the first, who is
 * returned because his token signs in for all of them.
 */
function addCompany(realm: TestRealm) {
  // Takes just the fields that matter and leaves the rest to sanitizeAppearance; the wrapping lets
  // the result be spread into a character's options.
  const look = (fields: object) => ({ appearance: sanitizeAppearance(fields) });
  const auburn = look({ gender: 'female', hair: 'braid', hairHue: 18, hairSat: 0.62, hairLight: 0.36 });
  const first = realm.addCharacter('Ansa', 'paladin', { level: 9, ...auburn });
  realm.addCharacter('Brannoc', 'warrior', { level: 4, ...look({ beard: 'full' }) }, first.accountId);
  realm.addCharacter('Corwin', 'mage', { level: 12, ...look({ hairLight: 0.7, hairSat: 0.05 }) }, first.accountId);
  return first;
}

/**
 * Walks from the sign-in to the news without entering the world, taking a picture at each stop.
 * The prefix goes before every picture's name.
 */
export function onlineScreens(prefix: string, width: number, height: number): Station {
  return async (fileFor) => {
    const realm = await realmWithGame({ byHand: true });
    // The empty query replaces the low graphics that visitRealm would otherwise ask for.
    const player = await visitRealm(realm, { width, height, query: '' });
    const { page } = player;
    const shoot = async (name: string, ms = 700) => {
      // No world runs whose clock could be asked, so fades and figures get a fixed time.
      await page.waitForTimeout(ms);
      await player.picture(fileFor(prefix + name));
    };
    try {
      await playOnline(page);
      await shoot('sign-in');
      await page.click('#btn-auth-toggle');
      await shoot('register');
      // The reload in returnAs also clears away the open registration form, and the page comes up
      // signed in.
      await returnAs(page, addCompany(realm), 'Ansa_account');
      await shoot('realms');
      await chooseRealm(page);
      await page.waitForSelector('#online-preview-container canvas');
      // The canvas exists before its figure need be drawn, hence the far longer pause.
      await shoot('roster', 6000);
      await page.click('#btn-redesign-character');
      await page.click('#charselect-reroll [role=tab]:nth-child(2)');
      await shoot('redesign', 2500);
      // Leaves the redesign, so that the roster's button for a new character can be reached.
      await page.keyboard.press('Escape');
      await page.click('#btn-new-character');
      await shoot('creation', 2500);
      await pressInHeader(page, 'account');
      await shoot('account');
      await pressInHeader(page, 'news');
      await shoot('news');
      // Each different fault is reported once, and none of them stops the pictures.
      for (const fault of new Set(player.faults)) console.warn(fault);
    } finally {
      await player.leave();
      await realm.stop();
    }
  };
}

/**
 * Two players in one world, then the host's line failing in two ways. Only the host is
 * photographed; the friend is there to be seen and to speak.
 */
export const inTheRealm: Station = async (fileFor) => {
  const realm = await realmWithGame();
  const players = [await visitRealm(realm, { width: 1280, height: 720, query: 'gfx=medium' }), await visitRealm(realm)];
  const [host, friend] = players;
  const { page } = host;
  try {
    const company = addCompany(realm);
    await returnAs(page, company, 'Ansa_account');
    await returnAs(friend.page, realm.addCharacter('Tobb', 'hunter', { level: 6 }), 'Tobb_account');
    // Fitted after the reload in returnAs, which would undo it, and before the host's socket to
    // the world is opened.
    const pullPlug = await fitPlug(page);
    for (const player of players) {
      await chooseRealm(player.page);
      await enterWorld(player);
    }
    await friend.hold('e', 0.3);
    await friend.page.evaluate(() => window.__game.world.chat('Well met! Wolves first?'));
    // Gives the friend's words time to reach the host's screen.
    await host.wait(1);
    await host.picture(fileFor('two-players'));

    await writeBugReport(host, 'The well turned round when I walked past it.');
    await host.picture(fileFor('bug-report'));
    // The bug report was written in this menu, which would otherwise still be open in the pictures
    // that follow.
    await page.click('#options-menu [data-close]');

    await pullPlug(true);
    await page.waitForSelector('#reconnect-overlay');
    await host.picture(fileFor('reconnecting'));
    await pullPlug(false);
    await page.waitForSelector('#reconnect-overlay', { state: 'detached' });
    // Now the realm ends the connection itself, for every socket of the account, and the page
    // shows another overlay than for a lost line. The host must be connected again by then, or
    // there would be no socket to end.
    realm.live.endSockets(company.accountId, () => true);
    await page.waitForSelector('#disconnect-overlay');
    await host.picture(fileFor('disconnected'));
  } finally {
    for (const player of players) await player.leave();
    await realm.stop();
  }
};
