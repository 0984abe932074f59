import type { Id } from '../../src/game/content/shared/constants';
import type { ScriptedPlayer } from '../player';

/** What a kind of hands speaks to people with. */
export interface Talker {
  player: ScriptedPlayer;
  approach(id: Id, within: number): Promise<void>;
  /** Answers once somebody speaks. */
  address(): Promise<void>;
  takeLeave(): Promise<void>;
}

/** The one button speaks to whoever stands nearest, so now and then it takes another step, with nobody chosen. */
export async function talkTo(talker: Talker, npcTemplateId: string): Promise<void> {
  const { page } = talker.player;
  const npc = await talker.player.find(npcTemplateId);
  const name = await page.evaluate((id) => window.__game.world.entities.get(id)?.name, npc);
  for (const reach of [3.5, 2.5, 1.5]) {
    await talker.approach(npc, reach);
    await talker.address();
    if ((await page.textContent('#quest-dialog-speaker')) === name) return;
    await talker.takeLeave();
    await page.evaluate(() => window.__game.world.targetEntity(null));
  }
  throw new Error(`${name} would not talk`);
}
