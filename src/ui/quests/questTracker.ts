import { escapeHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { readRecord, writeJson } from '../../game/settings/storage';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { HudOverlay, HudServices } from '../hud/services';
import { byId, within } from '../kit/elements';
import { delegate, repaint } from '../kit/repaint';
import type { StripQuest } from '../touch/strips/questStripView';
import { type LoggedQuest, loggedQuests } from './questLogModel';
import { npcName, progressText, questTitle } from './questWords';

/** What is asked and, once all is done, who waits for it. */
function linesOf(world: GameWorld, { ready, objectives, turnInNpcId }: LoggedQuest): StripQuest['objectives'] {
  const asked = objectives.map((progress) => ({ text: progressText(progress), done: progress.done }));
  const back = { text: translate('questUi.log.returnTo', { name: npcName(world, turnInNpcId) }), done: false };
  return ready ? [...asked, back] : asked;
}

function rowHtml(world: GameWorld, quest: LoggedQuest): string {
  const { questId, number } = quest;
  const id = escapeHtml(questId);
  const lines = linesOf(world, quest).map(
    ({ text, done }) => `<div class="qt-obj${done ? ' done' : ''}">${escapeHtml(text)}</div>`,
  );
  return `<button type="button" class="qt-title" data-quest="${id}" data-focus-key="${id}"><i
    class="quest-number">${number}</i>${escapeHtml(questTitle(questId))}</button>${lines.join('')}`;
}

/** The open quests at the edge of the picture. */
export class QuestTracker implements HudOverlay {
  /** What the strip shows that thumbs have in its place. */
  onStrip: string | null = null;
  protected readonly root = byId('quest-tracker');
  private readonly header = within(this.root, '.qt-header');
  private readonly list = within(this.root, '.qt-list');
  private collapsed = readRecord('qel_quest_tracker')?.collapsed === true;
  private painted = '';

  constructor(protected readonly hud: HudServices) {
    this.header.classList.add('section');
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
    let progress = '';
    for (const { questId, state, counts } of this.hud.world().questLog.values())
      progress += `${questId} ${state} ${counts};`;
    return progress;
  }

  /** The same for the strip that thumbs have in its place. */
  forStrip(): StripQuest[] {
    const world = this.hud.world();
    return loggedQuests(world.questLog).map((quest) => ({
      id: quest.questId,
      title: questTitle(quest.questId),
      complete: quest.ready,
      objectives: linesOf(world, quest),
    }));
  }

  protected rows(): string[] {
    const world = this.hud.world();
    return loggedQuests(world.questLog).map((quest) => rowHtml(world, quest));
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
