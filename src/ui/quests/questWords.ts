// The texts and blocks that dialog, log, tracker and map all show a quest with.
import type { PlayerClass } from '../../game/content/shared/constants';
import type { QuestDef } from '../../game/content/zones/quest';
import { contentText, englishClassName } from '../../game/language/contentText';
import { escapeHtml, formatNumber, textHtml, withinSentence } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { questRewardFor } from '../../game/sim/quests/log';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { moneyHtml } from '../hud/moneyHtml';
import type { HudServices } from '../hud/services';
import type { ObjectiveProgress } from '../map/questPlaces';
import { itemIconHtml, itemNameHtml } from '../tooltips/itemParts';
import './quests.css';

export const questTitle = (id: string): string => contentText({ kind: 'quest', id, field: 'title' });

export function npcName(world: GameWorld, id: string): string {
  return Object.hasOwn(world.cfg.world.npcs, id) ? contentText({ kind: 'npc', id, field: 'name' }) : '?';
}

export function progressText({ questId, objectiveIndex, current, total }: ObjectiveProgress): string {
  const label = contentText({ kind: 'questObjective', questId, objectiveIndex });
  return translate('questUi.detail.objectiveProgress', { label, current, total });
}

/** What `$N` and `$C` stand for when somebody speaks to the player. */
export function addressOf({ player, cfg }: GameWorld) {
  const className = contentText({ kind: 'class', id: cfg.playerClass, field: 'name' });
  return {
    playerName: player.name,
    className,
    classNameLower: withinSentence(className),
    englishClassLower: englishClassName(cfg.playerClass).toLowerCase(),
  };
}

export function speechHtml(text: string): string {
  const paragraphs = text.split(/\n+/).map((paragraph) => `<p>${escapeHtml(paragraph)}</p>`);
  return `<div class="qd-text">${paragraphs.join('')}</div>`;
}

export function narrativeHtml(world: GameWorld, id: string, field: 'text' | 'completion'): string {
  return speechHtml(contentText({ kind: 'quest', id, field }, addressOf(world)));
}

export function headingHtml({ id, suggestedPlayers: count }: QuestDef, elementId: string): string {
  const group = count
    ? `<span class="quest-suggested">${textHtml('questUi.log.suggestedPlayers', { count })}</span>`
    : '';
  return `<h2 class="qd-title" id="${elementId}">${escapeHtml(questTitle(id))}${group}</h2>`;
}

export function objectivesHtml(objectives: readonly ObjectiveProgress[]): string {
  const lines = objectives.map(
    (progress) => `<div class="qd-obj${progress.done ? ' done' : ''}">${escapeHtml(progressText(progress))}</div>`,
  );
  return `<h3 class="section">${textHtml('questUi.detail.objectives')}</h3>${lines.join('')}`;
}

export function rewardsHtml(quest: QuestDef, playerClass: PlayerClass): string {
  const itemId = questRewardFor(quest, playerClass);
  const item = itemId
    ? `<div class="qd-reward-row" data-reward="${escapeHtml(itemId)}" data-focus-key="reward" data-skip-open-focus
        tabindex="0">${itemIconHtml(itemId)}
        <span><small class="muted">${textHtml('questUi.detail.itemReward')}</small>${itemNameHtml(itemId)}</span></div>`
    : '';
  return `<h3 class="section">${textHtml('questUi.detail.rewards')}</h3>
    <div class="qd-obj qd-pay">${textHtml('questUi.detail.xpReward', { xp: formatNumber(quest.xpReward) })}
      ${quest.copperReward > 0 ? moneyHtml(quest.copperReward) : ''}</div>${item}`;
}

export function attachRewardTooltip(hud: HudServices, root: HTMLElement): void {
  const row = root.querySelector<HTMLElement>('[data-reward]');
  if (row) hud.attachTooltip(row, () => hud.itemTooltip(row.dataset.reward ?? ''));
}
