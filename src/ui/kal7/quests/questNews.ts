import { soundEffects } from '../../../game/audio/soundEffects';
import type { Kal7ArcQuestDef, Kal7Beat } from '../../../game/content/kal7/arc/arcQuest';
import { type Kal7ArcQuestState, kal7ArcQuest, kal7StagesDone } from '../../../game/content/kal7/arc/arcQuests';
import { LOG_COLORS } from '../../../game/content/shared/colors';
import { onDemand } from '../../../game/files/onDemand';
import { localizeContentName } from '../../../game/language/contentNames';
import { formatNumber } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { kal7ReadingSeconds } from '../../../game/sim/kal7/campaign/narrative';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import type { HudOverlay, HudServices } from '../../hud/services';
import { append, byId } from '../../kit/elements';
import type { PayDay } from './questPay';
import { kal7QuestLines, kal7QuestTitle, kal7StageText } from './questTexts';

const payCode = onDemand('the words of what quests pay', () => import('./questPay'));

/** Tells what comes of each step, and lets the player hear the giver's word on what he has found. */
export class QuestNews implements HudOverlay {
  private readonly words = append(byId('hud-overlay'), 'div', 'on-world');
  /** Null until the character's quests are known: what he did before is no news. */
  private known: Map<string, number> | null = null;
  private now = 0;
  private hushAt = 0;
  /** Whose pay hasn't been told. */
  private readonly unpaid: [PayDay, Kal7ArcQuestDef][] = [];

  constructor(private readonly hud: HudServices) {
    this.words.id = 'kal7-words';
    this.words.setAttribute('role', 'status');
  }

  everyQuarter(now: number): void {
    this.now = now;
    if (this.hushAt > 0 && now > this.hushAt) this.hush();
    this.tellPay();
    const state = this.hud.world().kal7PlayerState();
    if (!state) return;
    const isNews = this.known !== null;
    this.known ??= new Map();
    for (const questId in state.kal7ArcQuests) {
      const entry = state.kal7ArcQuests[questId];
      const quest = kal7ArcQuest(questId);
      if (!quest || entry.state === 'done') {
        this.known.delete(questId);
        continue;
      }
      const done = kal7StagesDone(quest, entry);
      const before = this.known.get(questId);
      if (done === before) continue;
      this.known.set(questId, done);
      if (isNews && before !== undefined && done > before) this.tell(quest, entry, before, done);
    }
  }

  onEvent(event: WorldEvent): void {
    if (event.type !== 'questAccepted' && event.type !== 'questDone') return;
    const quest = kal7ArcQuest(event.questId);
    if (!quest) return;
    this.unpaid.push([event.type, quest]);
    this.tellPay();
    // A notice board has no talk of its own.
    if (!quest.giverNpcId) this.say(quest, event.type === 'questAccepted' ? 'accept' : 'complete');
  }

  private tellPay(): void {
    const code = this.unpaid.length > 0 ? payCode() : null;
    if (!code) return;
    for (const [day, quest] of this.unpaid.splice(0)) {
      const item = code.kal7QuestPayText(day, quest, this.hud.world().player);
      if (item) this.hud.log(translate('hud.loot.received', { item }), 'var(--chat-loot)');
    }
  }

  private tell(quest: Kal7ArcQuestDef, state: Kal7ArcQuestState, before: number, done: number): void {
    const index = Math.floor(before);
    const position = state.selectedStageIndexes?.[index] ?? index;
    const { goal: total = 1 } = quest.stages[position];
    const isOver = done >= index + 1;
    const current = isOver ? total : state.stageProgress;
    this.hud.showProgress(
      translate('hud.quest.progress', {
        label: kal7StageText(quest.questId, position),
        current: formatNumber(current),
        total: formatNumber(total),
      }),
    );
    if (state.state === 'ready') {
      soundEffects.playFeedback('quest_ready');
      this.hud.showBanner(translate('hud.quest.ready'), [kal7QuestTitle(quest.questId)]);
    } else if (isOver) soundEffects.questDone();
    const { revealAt = 0 } = quest;
    if (before < revealAt && done >= revealAt) this.say(quest, 'reveal');
  }

  private say(quest: Kal7ArcQuestDef, at: Kal7Beat): void {
    const index = quest.dialogue.findIndex(({ beat }) => beat === at);
    if (index < 0) return;
    const line = kal7QuestLines(quest)[index];
    this.words.replaceChildren();
    const speaker = localizeContentName(line.speaker);
    append(this.words, 'b', '', speaker);
    append(this.words, 'span', '', line.text);
    this.words.classList.add('shown');
    this.hushAt = this.now + 1000 * kal7ReadingSeconds([quest.dialogue[index]]);
    this.hud.log(`${speaker}: ${line.text}`, LOG_COLORS.say, { plain: true });
  }

  private hush(): void {
    this.hushAt = 0;
    this.words.classList.remove('shown');
  }
}
