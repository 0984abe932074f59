// The campaign's first two quests, played by somebody who presses every key himself and goes by tracker and map.
import { afterAll, beforeAll, expect, it } from 'vitest';
import { installWorld } from '../../src/game/content/activeWorld';
import { kal7NpcTemplateId } from '../../src/game/content/kal7/arc/arcNpcs';
import { type Kal7ArcQuestDef, kal7StageFamily, kal7StageTarget } from '../../src/game/content/kal7/arc/arcQuest';
import { type Kal7ArcQuestState, kal7CurrentStage, kal7MainQuests } from '../../src/game/content/kal7/arc/arcQuests';
import { profileWorldContent } from '../../src/game/content/kal7/arc/campaignWorld';
import { kal7StageObjectivePoint } from '../../src/game/content/kal7/arc/objectivePoints';
import { ScriptedPlayer } from '../player';

let player: ScriptedPlayer;

beforeAll(async () => {
  // His ways are looked for on this land.
  installWorld(profileWorldContent());
  player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=low&profile=kal7-gameplay-port' });
  await player.enter('warrior', 'Torvald');
  // On a slow machine he runs on for a few steps too many, which here end among a pack.
  await player.findAllSlain();
});
afterAll(async () => {
  installWorld(null);
  await player?.leave();
});

const stateOf = ({ questId }: Kal7ArcQuestDef): Promise<Kal7ArcQuestState | undefined> =>
  player.page.evaluate((id) => window.__game.world.kal7PlayerState()?.kal7ArcQuests?.[id], questId);

async function talkTo({ mapId }: Kal7ArcQuestDef, npcId: string): Promise<void> {
  const { page } = player;
  const npc = await player.find(kal7NpcTemplateId(mapId, npcId));
  await player.approach(npc, 3.5);
  for (let tries = 0; tries < 5 && !(await page.isVisible('[data-kal7-answer]')); tries++) {
    await player.click(npc, 'right');
    await player.wait(0.6);
  }
  await page.click('[data-kal7-answer]');
  await player.wait(0.5);
}

async function playStage(quest: Kal7ArcQuestDef, state: Kal7ArcQuestState): Promise<void> {
  const { page } = player;
  const stage = kal7CurrentStage(state) ?? expect.unreachable();
  const family = kal7StageFamily(stage.kind);
  expect(await page.innerText('#quest-tracker')).toContain(stage.text);
  if (family === 'talk') return talkTo(quest, kal7StageTarget(stage) ?? '');
  if (family === 'tutorial') {
    await page.click('#quest-tracker [data-window=bags]');
    await page.click('#bags [aria-label*="Healing Potion"]');
    await page.keyboard.press('Escape');
    return player.wait(0.5);
  }
  const place = kal7StageObjectivePoint(quest.questId, stage, state.stageProgress) ?? expect.unreachable();
  await player.walkTo(place, family === 'travel' ? 8 : 3);
  await player.wait(0.5);
  if (family === 'combat') await player.fight(await player.track(await ownFoe()));
  else if (family !== 'travel') {
    await page.keyboard.press('f');
    await player.wait(2.5);
  }
}

const ownFoe = () =>
  player.page.evaluate(() => {
    const foes = [...window.__game.world.entities.values()].filter(({ dead }) => !dead);
    return foes.find(({ templateId }) => templateId.startsWith('kal7_quest_'))?.templateId ?? '';
  });

it.each(kal7MainQuests.slice(0, 2))('$title, from the offer to the reward', async (quest) => {
  await talkTo(quest, quest.giverNpcId);
  for (let steps = 0; steps < 30; steps++) {
    const state = (await stateOf(quest)) ?? expect.unreachable();
    if (state.state === 'ready') break;
    await playStage(quest, state);
  }
  await player.page.waitForSelector('#quest-tracker:has-text("Return to")');
  const card = player.page.waitForSelector('.kal7-result-card.kind-mission');
  await talkTo(quest, quest.turnInNpcId);
  await card;
  expect((await stateOf(quest))?.state).toBe('done');
  expect(player.faults).toEqual([]);
});
