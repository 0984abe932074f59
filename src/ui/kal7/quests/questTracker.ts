import { soundEffects } from '../../../game/audio/soundEffects';
import { kal7StagePosition } from '../../../game/content/kal7/arc/arcQuests';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { Kal7TrackerEntry } from '../../../game/sim/kal7/campaign/tracker';
import { ownEscortId } from '../../../game/sim/quests/escorts';
import { unitName } from '../../frames/unitWords';
import type { HudServices } from '../../hud/services';
import { delegate } from '../../kit/repaint';
import { uiIconHtml } from '../../kit/uiIcons';
import { QuestTracker } from '../../quests/questTracker';
import type { StripQuest } from '../../touch/strips/questStripView';
import { kal7ObjectiveLabel, kal7PassageText, kal7QuestTitle } from './questTexts';
import { stageWindowHtml, wireStageWindows } from './questWindows';
import './quests.css';

/** The campaign's open quests, each with the button that has it play itself. */
export class Kal7QuestTracker extends QuestTracker {
  constructor(hud: HudServices) {
    super(hud);
    delegate(this.root, 'click', '[data-journey]', ({ dataset }) => {
      soundEffects.click();
      hud.world().setKal7AutoQuest(dataset.on !== 'true', dataset.journey);
    });
    wireStageWindows(this.root, hud);
  }

  override signature(): string {
    const entries = this.entries();
    return JSON.stringify([entries, entries.map((entry) => [this.waitingName(entry), this.passageText(entry)])]);
  }

  /** Of somebody who won't set out before the player is there. */
  private waitingName({ objective: { stageKind } }: Kal7TrackerEntry): string | null {
    if (!stageKind?.startsWith('escort')) return null;
    const { entities, player } = this.hud.world();
    const escortId = ownEscortId(player.id);
    for (const unit of entities.values()) if (unit.escortId === escortId && !unit.dead) return unitName(unit);
    return null;
  }

  protected override rows(): string[] {
    return this.entries().map((entry, index) => this.rowHtml(entry, index + 1));
  }

  private entries(): readonly Kal7TrackerEntry[] {
    return this.hud.world().kal7QuestTrackerEntries();
  }

  override forStrip(): StripQuest[] {
    return this.entries().map((entry) => ({
      id: entry.id,
      title: kal7QuestTitle(entry.id),
      complete: entry.complete,
      objectives: [this.stepText(entry), this.setOutText(entry), this.passageText(entry)]
        .filter(Boolean)
        .map((text) => ({ text, done: false })),
    }));
  }

  /** How to have somebody come along who waits for him; '' when nobody does. */
  private setOutText(entry: Kal7TrackerEntry): string {
    const name = this.waitingName(entry);
    const key = this.hud.bindings.primaryLabel('interact');
    return name ? translate('hudChrome.questTracker.kal7.setOut', { name, key }) : '';
  }

  private passageText({ id }: Kal7TrackerEntry): string {
    const { cfg, player } = this.hud.world();
    // That campaign's lands border on each other.
    return cfg.world.kal7ArcMapProjections ? '' : kal7PassageText(id, player.pos);
  }

  private stateOf({ id }: Kal7TrackerEntry) {
    return this.hud.world().kal7PlayerState()?.kal7ArcQuests?.[id];
  }

  private stepText(entry: Kal7TrackerEntry): string {
    const { id, complete, objective } = entry;
    const state = this.stateOf(entry);
    const { kind, stageKind, current, total } = objective;
    const stageIndex = state && kal7StagePosition(state);
    const label = kal7ObjectiveLabel({ questId: id, kind, stageKind, stageIndex, ready: complete });
    const progress = total > 1 ? `: ${formatNumber(Math.min(current, total))}/${formatNumber(total)}` : '';
    const paused = entry.autoJourneySuspended ? ` ${translate('hudChrome.questTracker.kal7.pausedSuffix')}` : '';
    return label + progress + paused;
  }

  private rowHtml(entry: Kal7TrackerEntry, number: number): string {
    const { id, complete } = entry;
    const hasJourney = entry.autoJourneyAvailable || entry.autoJourneyActive;
    const isFirst = number === 1;
    const hints = [this.setOutText(entry), this.passageText(entry)].filter(Boolean);
    const quest = escapeHtml(id);
    return `<div class="qt-kal7"><button type="button" class="qt-title" data-quest="${quest}"
      data-focus-key="${quest}"><i class="quest-number">${number}</i>${escapeHtml(kal7QuestTitle(id))}</button>
      ${hasJourney && !isFirst ? this.journeyHtml(entry) : ''}</div>
      <div class="qt-obj${complete ? ' done' : ''}">${escapeHtml(this.stepText(entry))}</div>
      ${hints.map((hint) => `<div class="qt-obj muted">${escapeHtml(hint)}</div>`).join('')}
      ${stageWindowHtml(this.stateOf(entry), id, 'qt-open')}
      ${hasJourney && isFirst ? this.firstJourneyHtml(entry) : ''}`;
  }

  private journeyHtml({ id, autoJourneyActive: on }: Kal7TrackerEntry, isNamed = false): string {
    const label = textHtml(`hudChrome.questTracker.kal7.${on ? 'stop' : 'start'}AutoJourney`);
    return `<button type="button" class="qt-journey${isNamed ? ' named' : ''}" data-journey="${escapeHtml(id)}"
      data-on="${on}" data-focus-key="journey:${escapeHtml(id)}" aria-pressed="${on}" aria-label="${label}"
      title="${label}. ${textHtml('hudChrome.questTracker.kal7.autoJourneyHint')}">${uiIconHtml(
        on ? 'close' : 'next',
      )}${isNamed ? `<span>${label}</span>` : ''}</button>`;
  }

  /** Written out, and explained until he has taken his first quest. */
  private firstJourneyHtml(entry: Kal7TrackerEntry): string {
    const isNew = Object.keys(this.hud.world().kal7PlayerState()?.kal7ArcQuests ?? {}).length === 0;
    const hint = `<div class="qt-obj muted">${textHtml('hudChrome.questTracker.kal7.autoJourneyHint')}</div>`;
    return this.journeyHtml(entry, true) + (isNew ? hint : '');
  }
}
