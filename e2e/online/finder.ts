// An administrator looks for a group by keyboard, among bots that he calls up from the developer window.
import type { Page } from 'playwright-core';
import { partyOf } from '../../src/game/sim/groups/party';
import type { Station } from '../stations';
import { chooseRealm, enterWorld, realmWithGame, returnAs, visitRealm } from './screens';

async function pressByKey(page: Page, selector: string): Promise<void> {
  await page.keyboard.press('F6');
  await page.focus(`${selector}:enabled`);
  await page.keyboard.press('Enter');
}

/** Answers what came of it. `shoot` is called wherever there is something to see. */
export async function lookForGroup(fileFor?: (picture: string) => string) {
  const realm = await realmWithGame({ devCommands: true });
  const player = await visitRealm(realm, { width: 1280, height: 720 });
  const { page } = player;
  const shoot = async (picture: string) => fileFor && player.picture(fileFor(picture));
  const press = (selector: string) => pressByKey(page, selector);
  const runCard = async (card: string) => {
    await page.evaluate(() => (document.activeElement as HTMLElement).blur());
    await page.keyboard.press('Enter');
    await page.keyboard.type('/dev');
    await page.keyboard.press('Enter');
    await press('[data-dev-category="groups"]');
    await press(`[data-dev-run="${card}"]`);
  };
  const backToFinder = async (tab: string) => {
    await press('[data-dev-close]');
    if (!(await page.isVisible('#dungeon-finder-window'))) await page.keyboard.press('Shift+I');
    await press(`[data-tab="${tab}"]`);
  };
  try {
    const ada = realm.addCharacter('Ada', 'paladin', { level: 20, talents: { spec: 'holy', rows: {} } });
    realm.store.accounts.grant(ada.accountId, 'admin');
    await returnAs(page, ada, 'Ada_account');
    await chooseRealm(page);
    await enterWorld(player);

    await page.keyboard.press('Shift+I');
    await press('[data-row="hollow_crypt_heroic"]');
    await shoot('finder-catalogue');
    await press('[data-tab="queue"]');
    await press('[data-role="healer"]');
    await page.waitForSelector('[data-role="healer"][aria-pressed="true"]');
    await press('[data-opt="hollow_crypt_heroic"]');
    await press('[data-act="join"]');
    await page.waitForSelector('[data-df-clock="waited"]');
    await shoot('finder-queue');

    await press('[data-tab="board"]');
    await press('[data-tag="quest_run"]');
    await shoot('finder-publish');
    await press('[data-act="create"]');
    await runCard('finderboard');
    await press('[data-dev-category="goods"]');
    await page.fill('[data-dev-item-search]', 'wolf');
    await page.keyboard.press('ArrowDown');
    await shoot('developer-window');
    await backToFinder('board');
    await page.waitForSelector('[data-appacc]');
    await shoot('finder-board');

    await runCard('finder');
    await backToFinder('queue');
    await page.waitForSelector('[data-act="accept"]');
    await shoot('finder-proposal');
    await press('#dungeon-finder-window [data-close]');
    await shoot('finder-popup');
    await press('[data-dfp="accept"]');
    await page.waitForSelector('#dfinder-proposal-popup', { state: 'detached' });
    const { ctx } = realm.live.world;
    const party = partyOf(ctx, realm.live.pidOf(ada.characterId) ?? -1);
    return { roles: party?.members.map((pid) => ctx.players.get(pid)?.talentMods.role), faults: player.faults };
  } finally {
    await player.leave();
    await realm.stop();
  }
}

export const finderStation: Station = async (fileFor) => {
  const { faults } = await lookForGroup(fileFor);
  for (const fault of new Set(faults)) console.warn(fault);
};
