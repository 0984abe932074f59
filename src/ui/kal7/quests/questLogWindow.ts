import '../../../game/language/en/kal7/workshop';
import { soundEffects } from '../../../game/audio/soundEffects';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { moneyHtml } from '../../hud/moneyHtml';
import type { HudServices } from '../../hud/services';
import { delegate, repaint } from '../../kit/repaint';
import { QuestLogWindow } from '../../quests/questLogWindow';
import { speechHtml } from '../../quests/questWords';
import { tooltipLine } from '../../tooltips/itemParts';
import { titleBarHtml } from '../../windows/goodsWindow';
import { type Kal7QuestLogItem, kal7QuestLogModel, kal7QuestLogSignature } from './questLogModel';
import { kal7ObjectiveLabel, kal7QuestNarrative, kal7QuestTitle, kal7ReturnToName } from './questTexts';
import { stageWindowHtml, wireStageWindows } from './questWindows';

/** The quest that is being followed, and the button that has it play itself. */
export class Kal7QuestLogWindow extends QuestLogWindow {
  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    delegate(root, 'click', '[data-auto-journey]', ({ dataset }) => {
      soundEffects.click();
      hud.world().setKal7AutoQuest(dataset.on !== 'true', dataset.autoJourney);
      this.refreshIfChanged();
    });
    wireStageWindows(root, hud);
  }

  override get selectedQuestId(): string | null {
    return this.kal7Model().item?.questId ?? null;
  }

  /** By its own key it shows what he follows; the tracker, a thumb's strip and the board may ask for another. */
  override toggle(): void {
    const { hud } = this;
    this.wanted = hud.isMobileLayout() ? hud.overlays.questTracker.onStrip : null;
    super.toggle();
  }

  protected override signature(): unknown {
    const goods = this.hud.world().kal7PlayerState()?.kal7ArcRewards?.items;
    const model = this.kal7Model();
    return [kal7QuestLogSignature(model), model.item && this.mayTravel(model.item), goods];
  }

  protected override paint(): void {
    const { item, summary } = this.kal7Model();
    const title = `<span id="quest-log-title">${textHtml('questUi.log.title')}
      <span class="muted">${textHtml('questUi.log.summary', summary)}</span></span>`;
    const emptyHint = summary.completed > 0 ? 'completedHint' : 'emptyHint';
    repaint(
      this.root,
      `${titleBarHtml(title, translate('questUi.log.close'))}<div class="ql-cols">
        <div class="ql-list" data-scroll>${item ? rowHtml(item) : tooltipLine('ql-empty', 'questUi.log.emptyTitle')}</div>
        <div class="ql-detail">${
          item
            ? detailHtml(item, this.goodsHtml(item), this.actionsHtml(item))
            : tooltipLine('ql-detail-body qd-body parchment', `hudChrome.kal7.questLog.${emptyHint}`)
        }</div></div>`,
    );
  }

  private kal7Model() {
    return kal7QuestLogModel(this.hud.world().kal7PlayerState(), this.wanted);
  }

  /** How many of the land's goods he could hand in: no bag shows them. */
  private goodsHtml({ objective: { stageKind, current, total } }: Kal7QuestLogItem): string {
    if (stageKind !== 'deliver-local-materials') return '';
    const goods = Object.entries(this.hud.world().kal7PlayerState()?.kal7ArcRewards?.items ?? {});
    const held = goods.reduce((sum, [key, count]) => sum + (key.startsWith('material-') ? count : 0), 0);
    return tooltipLine('qd-obj', 'hudChrome.kal7.progression.campaignProfessionMaterials', {
      held,
      needed: total - current,
    });
  }

  private actionsHtml(item: Kal7QuestLogItem): string {
    const { questId } = item;
    const state = this.hud.world().kal7PlayerState()?.kal7ArcQuests?.[questId];
    const actions = stageWindowHtml(state, questId, 'btn') + (this.mayTravel(item) ? journeyHtml(item) : '');
    return actions && `<div class="ql-detail-actions qd-foot">${actions}</div>`;
  }

  private mayTravel({ questId, autoJourneyAvailable }: Kal7QuestLogItem): boolean {
    const entry = this.hud
      .world()
      .kal7QuestTrackerEntries()
      .find(({ id }) => id === questId);
    return autoJourneyAvailable || entry?.autoJourneyAvailable === true;
  }
}

function rowHtml({ questId, ready }: Kal7QuestLogItem): string {
  const name = kal7QuestTitle(questId);
  const status = translate(ready ? 'questUi.log.readyStatus' : 'questUi.log.activeStatus');
  return `<button type="button" class="ql-item sel" data-focus-key="quest-row" aria-pressed="true"
    aria-label="${textHtml('questUi.log.selectedQuestAria', { name, status })}">
    <span>${escapeHtml(name)}${ready ? ` <span class="quest-complete">(${escapeHtml(status)})</span>` : ''}</span></button>`;
}

function detailHtml(item: Kal7QuestLogItem, goods: string, actions: string): string {
  const { questId, ready, objective, xpReward, copperReward } = item;
  const label = kal7ObjectiveLabel({ questId, ready, ...objective });
  const paused = item.autoJourneySuspended ? ` ${translate('hudChrome.questTracker.kal7.pausedSuffix')}` : '';
  const progress = translate('questUi.detail.objectiveProgress', {
    label: label + paused,
    current: Math.min(objective.current, objective.total),
    total: objective.total,
  });
  return `<div class="ql-detail-body qd-body parchment" data-scroll>
      <h2 class="qd-title" id="quest-log-detail-title">${escapeHtml(kal7QuestTitle(questId))}</h2>
      <h3 class="section">${textHtml('questUi.detail.objectives')}</h3>
      <div class="qd-obj${ready ? ' done' : ''}">${escapeHtml(progress)}</div>${goods}
      ${speechHtml(kal7QuestNarrative(questId))}
      <h3 class="section">${textHtml('questUi.detail.rewards')}</h3>
      <div class="qd-obj qd-pay">${textHtml('questUi.detail.xpReward', { xp: formatNumber(xpReward) })}
        ${copperReward > 0 ? moneyHtml(copperReward) : ''}</div>
      ${tooltipLine('qd-obj quest-return', 'questUi.log.returnTo', { name: kal7ReturnToName(questId) })}</div>
    ${actions}`;
}

function journeyHtml({ questId, autoJourneyActive: on }: Kal7QuestLogItem): string {
  const label = textHtml(`hudChrome.questTracker.kal7.${on ? 'stop' : 'start'}AutoJourney`);
  return `<button type="button" class="btn${on ? '' : ' btn-primary'}"
    data-auto-journey="${escapeHtml(questId)}" data-on="${on}" data-focus-key="auto-journey"
    aria-pressed="${on}">${label}</button>`;
}
