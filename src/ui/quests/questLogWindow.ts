import { soundEffects } from '../../game/audio/soundEffects';
import { own } from '../../game/content/shared/records';
import { questDefs } from '../../game/content/zones/allQuests';
import { escapeHtml, textHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { HudServices } from '../hud/services';
import { setDialogA11y } from '../kit/focus';
import { delegate, repaint, wireGridKeys } from '../kit/repaint';
import { tooltipLine } from '../tooltips/itemParts';
import { GoodsWindow, titleBarHtml } from '../windows/goodsWindow';
import { nextGiver, wayOn } from './nextGiver';
import { elsewhereHtml } from './questDialogView';
import { type LoggedQuest, questLogModel } from './questLogModel';
import {
  attachRewardTooltip,
  headingHtml,
  narrativeHtml,
  npcName,
  objectivesHtml,
  questTitle,
  rewardsHtml,
  speechHtml,
} from './questWords';
import './questLog.css';

function itemHtml({ questId, number, ready }: LoggedQuest, selected: boolean): string {
  const name = questTitle(questId);
  const id = escapeHtml(questId);
  const status = translate(ready ? 'questUi.log.readyStatus' : 'questUi.log.activeStatus');
  return `<button type="button" class="ql-item${selected ? ' sel' : ''}" data-quest="${id}" data-focus-key="quest:${id}"
    data-cell aria-pressed="${selected}" aria-label="${textHtml('questUi.log.selectedQuestAria', { name, status })}">
    <i class="quest-number">${number}</i>
    <span>${escapeHtml(name)}${ready ? ` <span class="quest-complete">(${escapeHtml(status)})</span>` : ''}</span></button>`;
}

export class QuestLogWindow extends GoodsWindow {
  protected wanted: string | null = null;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    setDialogA11y(this.root, { labelledBy: 'quest-log-title' });
    wireGridKeys(this.root);
    delegate(this.root, 'click', '.ql-item[data-quest]', ({ dataset: { quest = '' } }, { shiftKey }) => {
      if (!shiftKey) this.openWithQuest(quest);
      else {
        if (!hud.chat.isInputOpen) hud.chat.openInput();
        hud.chat.insertLink('quest', quest);
      }
    });
    delegate(this.root, 'click', '[data-abandon]', () => this.askToAbandon());
    delegate(this.root, 'click', '[data-action=wayOn]', () => {
      const way = wayOn(this.hud.world());
      if (way) this.hud.windows.map.open(way);
    });
  }

  get selectedQuestId(): string | null {
    return this.model().selected?.questId ?? null;
  }

  toggle(): void {
    if (this.isOpen) this.close();
    else this.openWithQuest(this.wanted);
  }

  openWithQuest(questId: string | null): void {
    this.wanted = questId;
    soundEffects.click();
    this.hud.closeOtherWindows(this.root);
    if (this.isOpen) this.render();
    else this.show();
    this.hud.bringWindowToFront(this.root);
    this.root.querySelector('.ql-detail-body')?.scrollTo(0, 0);
  }

  private model() {
    return questLogModel(this.hud.world(), this.wanted);
  }

  /** For whom the log is empty, since his land has no work left. */
  private elsewhere() {
    const world = this.hud.world();
    return world.questLog.size === 0 ? nextGiver(world) : undefined;
  }

  protected signature(): unknown {
    return [this.model(), this.elsewhere()?.npcId];
  }

  protected paint(): void {
    const { items, selected, summary } = this.model();
    const title = `<span id="quest-log-title">${textHtml('questUi.log.title')}
      <span class="muted">${textHtml('questUi.log.summary', summary)}</span></span>`;
    const list = items.map((item) => itemHtml(item, item === selected)).join('');
    repaint(
      this.root,
      `${titleBarHtml(title, translate('questUi.log.close'))}<div class="ql-cols">
        <div class="ql-list" data-scroll>${list || tooltipLine('ql-empty', 'questUi.log.emptyTitle')}</div>
        <div class="ql-detail">${this.detailHtml(selected)}</div></div>`,
      () => {
        attachRewardTooltip(this.hud, this.root);
        this.tooltips('.ql-item', () => tooltipLine('tt-sub', 'hudChrome.questShare.linkTitle'));
      },
    );
  }

  private detailHtml(item: LoggedQuest | null): string {
    const world = this.hud.world();
    const quest = item && own(questDefs, item.questId);
    if (!quest) {
      const elsewhere = this.elsewhere();
      return `<div class="ql-detail-body qd-body parchment">${speechHtml(translate('questUi.log.emptyHint'))}
        ${elsewhere ? elsewhereHtml(world, elsewhere) : ''}</div>`;
    }
    return `<div class="ql-detail-body qd-body parchment" data-scroll>${headingHtml(quest, 'quest-log-detail-title')}
      ${objectivesHtml(item.objectives)}${narrativeHtml(world, quest.id, 'text')}
      ${rewardsHtml(quest, world.cfg.playerClass)}
      ${tooltipLine('qd-obj quest-return', 'questUi.log.returnTo', { name: npcName(world, item.turnInNpcId) })}</div>
      <div class="ql-detail-actions qd-foot"><button type="button" class="btn" data-abandon
        data-focus-key="abandon">${textHtml('questUi.log.abandon')}</button></div>`;
  }

  private askToAbandon(): void {
    const questId = this.selectedQuestId;
    if (!questId) return;
    this.hud.confirmDialog(
      translate('questUi.log.abandonConfirmTitle'),
      translate('questUi.log.abandonConfirmBody', { name: questTitle(questId) }),
      translate('questUi.log.abandonConfirm'),
      translate('questUi.log.abandonCancel'),
      () => {
        this.hud.world().abandonQuest(questId);
        this.refreshIfChanged();
      },
    );
  }
}
