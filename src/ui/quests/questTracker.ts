import { escapeHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { readRecord, writeJson } from '../../game/settings/storage';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { HudOverlay, HudServices } from '../hud/services';
import { byId, releaseFocusAfterClick, within } from '../kit/elements';
import { delegate, repaint } from '../kit/repaint';
import { tooltipLine } from '../tooltips/itemParts';
import type { StripQuest } from '../touch/strips/questStripView';
import { type LoggedQuest, loggedQuests } from './questLogModel';
import { npcName, progressText, questTitle } from './questWords';

function rowHtml(world: GameWorld, { questId, number, ready, objectives, turnInNpcId }: LoggedQuest): string {
  const id = escapeHtml(questId);
  const lines = objectives.map(
    (progress) => `<div class="qt-obj${progress.done ? ' done' : ''}">${escapeHtml(progressText(progress))}</div>`,
  );
  if (ready) lines.push(tooltipLine('qt-obj', 'questUi.log.returnTo', { name: npcName(world, turnInNpcId) }));
  return `<button type="button" class="qt-title" data-quest="${id}" data-focus-key="${id}"><i
    class="quest-number">${number}</i>${escapeHtml(questTitle(questId))}</button>${lines.join('')}`;
}

/** The open quests at the edge of the picture. */
export class QuestTracker implements HudOverlay {
  protected readonly root = byId('quest-tracker');
  private readonly header = within(this.root, '.qt-header');
  private readonly list = within(this.root, '.qt-list');
  private collapsed = readRecord('qel_quest_tracker')?.collapsed === true;
  private painted = '';

  constructor(protected readonly hud: HudServices) {
    this.header.classList.add('section');
    releaseFocusAfterClick(this.root);
    this.header.addEventListener('click', () => this.toggleQuestTrackerCollapsed());
    delegate(this.list, 'click', '.qt-title', ({ dataset }) => this.activateQuest(dataset.quest ?? null));
  }

  toggleQuestTrackerCollapsed(): void {
    this.collapsed = !this.collapsed;
    writeJson('qel_quest_tracker', { collapsed: this.collapsed });
    this.relocalize();
  }

  activateQuest(id: string | null): void {
    this.hud.withWindow('questlog', (log) => log.openWithQuest(id));
  }

  everyTenth(): void {
    const progress = this.signature();
    if (progress !== this.painted) this.relocalize();
    this.painted = progress;
  }

  /** Changes whenever a row would. */
  signature(): string {
    const { questLog, player } = this.hud.world();
    let progress = `${player.level} `;
    for (const { questId, state, counts } of questLog.values()) progress += `${questId} ${state} ${counts};`;
    return progress;
  }

  /** The same for the strip that thumbs have in its place. */
  forStrip(): StripQuest[] {
    const world = this.hud.world();
    return loggedQuests(world).map(({ questId, ready, objectives, turnInNpcId }) => ({
      id: questId,
      title: questTitle(questId),
      complete: ready,
      // Once all is done, the one thing left to know is who waits for it.
      objectives: ready
        ? [{ text: translate('questUi.log.returnTo', { name: npcName(world, turnInNpcId) }), done: false }]
        : objectives.map((objective) => ({ text: progressText(objective), done: objective.done })),
    }));
  }

  protected rows(): string[] {
    const world = this.hud.world();
    return loggedQuests(world).map((quest) => rowHtml(world, quest));
  }

  relocalize(): void {
    const quests = this.rows();
    const title = this.collapsed ? 'questUi.tracker.collapsedTitle' : 'questUi.tracker.title';
    // Without a heading the style sheet hides the whole tracker.
    this.header.textContent = quests.length > 0 ? translate(title, { count: quests.length }) : '';
    this.header.setAttribute('aria-expanded', String(!this.collapsed));
    repaint(this.list, this.collapsed ? '' : quests.join(''));
  }
}
