// KAL7's sanctuaries, codex and result cards, on a desk and on a phone.
import type { WorldEvent } from '../../src/game/sim/world/worldEvent';
import { ScriptedPlayer, type VisitOptions } from '../player';
import type { Station } from '../stations';

const QUERY = 'profile=kal7-gameplay-port&gfx=low';
const SCREENS: Record<string, VisitOptions> = {
  desk: { width: 1280, height: 720, query: QUERY },
  phone: { width: 844, height: 390, touch: true, query: QUERY },
};
/** A card stands for some seconds of the wall's clock, of which drawing in software takes a good part. */
const LANDED_MS = 700;

/** In the middle of his collecting. Runs in the page. */
export function stageCollector(): void {
  const { world } = window.__game;
  const record = world.ctx.players.get(world.playerId);
  if (!record) throw new Error('nobody there');
  world.setPlayerLevel(26);
  record.kal7ArcRewards = {
    systems: ['mount-summon', 'spirit-summon'],
    tickets: { 'mount-ticket-dawn': 40, 'mount-ticket-twilight': 300, 'spirit-ticket-dawn': 25 },
  };
  record.kal7Materials = { knowledgeFragment: 30, knowledgeTomeCommon: 1 };
  record.kal7Spirits = { pending: [{ id: 'waiting', spiritId: 'spirit-epic-05', grade: 4 }] };
  for (let round = 0; round < 3; round++) world.kal7RedeemTicket('mount-ticket-twilight', 20);
}

const finishQuest = (): void => {
  const done: WorldEvent = { type: 'questDone', questId: 'M01-Q01' };
  window.__game.hud.handleEvents([done]);
};

async function visit(screen: string, fileFor: (picture: string) => string): Promise<void> {
  const player = await ScriptedPlayer.visit(SCREENS[screen]);
  const { page } = player;
  const shoot = (name: string) => player.picture(fileFor(`kal7-${screen}-${name}`));
  const skipCards = () =>
    page.evaluate(() => {
      const skip = () => document.querySelector<HTMLElement>('.kal7-result-skip');
      while (skip()) skip()?.click();
    });
  const open = async (action: string, root: string) => {
    await page.evaluate((wanted) => window.__game.hud.toggleWindow(wanted), action);
    await page.waitForSelector(`#${root} [data-close]`);
  };
  const shootCard = async (name: string) => {
    await page.waitForSelector('.kal7-result-card');
    await page.waitForTimeout(LANDED_MS);
    await page.screenshot({ path: fileFor(`kal7-${screen}-${name}`) });
    await skipCards();
  };
  try {
    await player.enter();
    await page.evaluate(stageCollector);
    await skipCards();

    await open('kal7Spirits', 'spirit-sanctuary-window');
    await page.click('#kal7-spirit-tab-summon');
    await page.click('[data-focus-key="ticket:spirit-ticket-dawn:10"]');
    await shootCard('summoned');
    for (const tab of ['summon', 'fusion', 'confirmations', 'collection']) {
      await page.click(`#kal7-spirit-tab-${tab}`);
      await player.wait(0.5);
      await shoot(`spirits-${tab}`);
    }
    await page.click('#spirit-sanctuary-window [data-close]');
    await open('kal7Mounts', 'mount-sanctuary-window');
    await player.wait(0.5);
    await shoot('mounts');
    await page.click('#mount-sanctuary-window [data-close]');
    await open('kal7Codex', 'codex-window');
    await shoot('codex');
    await page.click('#codex-window [data-close]');
    await page.evaluate(finishQuest);
    await shootCard('mission');
    for (const fault of new Set(player.faults)) console.warn(fault);
  } finally {
    await player.leave();
  }
}

export const kal7CollectionStation: Station = async (fileFor) => {
  for (const screen of Object.keys(SCREENS)) await visit(screen, fileFor);
};
