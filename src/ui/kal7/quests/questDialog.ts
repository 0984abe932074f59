import { soundEffects } from '../../../game/audio/soundEffects';
import type { Id } from '../../../game/content/shared/constants';
import { localizeContentName } from '../../../game/language/contentNames';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { type Kal7NarrativeDialogue, parseNarrativeDialogue } from '../../../game/sim/kal7/campaign/narrative';
import type { Entity } from '../../../game/sim/world/entity';
import { unitName } from '../../frames/unitWords';
import type { HudServices } from '../../hud/services';
import { delegate } from '../../kit/repaint';
import { QuestDialog } from '../../quests/questDialog';
import { goodsRowHtml, greetingHtml, pageHtml } from '../../quests/questDialogView';
import { type Kal7Dialogue, kal7DialogueForNpc } from './dialogue';
import './questTexts';
import './questDialog.css';

const READING_SECONDS = 6;
const LEAST_SECONDS = 0.05;
const LOOK_EVERY_MS = 200;

const answers = {
  accept: 'questUi.dialog.accept',
  advance: 'questUi.dialog.continue',
  complete: 'questUi.dialog.completeQuest',
} as const;

/** The talk with people of the campaign; others are spoken to as in the classic game. */
export class Kal7QuestDialog extends QuestDialog {
  private narrative: { id: string; npcId: Id; startedAt: number; isSkipped?: true; isAside?: true } | null = null;
  private nextLook = 0;
  private lastBody = '';
  private lastWait = '';

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    delegate(root, 'click', '[data-kal7-answer]', () => {
      soundEffects.click();
      const npc = this.npc();
      this.close();
      if (npc) hud.world().talkToNpc(npc.id);
    });
    delegate(root, 'click', '.qd-dialogue-skip', (button) => {
      (button as HTMLButtonElement).disabled = true;
      this.skip();
    });
  }

  override open(npcId: Id): void {
    const npc = this.hud.world().entities.get(npcId);
    if (npc?.kind !== 'npc' || !this.dialogueOf(npc)) super.open(npcId);
    else this.begin({ npcId });
  }

  /** The board has its order taken already, and the log tells what it asks. */
  override openLinked(questId: string): void {
    this.hud.withWindow('questlog', (log) => log.openWithQuest(questId));
  }

  /** What the world tells would open again: it has been heard, unless he only walked off. */
  override close(): void {
    const npc = this.npc();
    if (npc && this.narrative?.npcId === npc.id && this.isInTalkingRange(npc)) this.skip();
    super.close();
  }

  /** Nothing is answered by it: he hears on once he has closed the other window. */
  stepAside(): void {
    if (this.narrative) this.narrative.isAside = true;
    super.close();
  }

  private skip(): void {
    const told = this.hud.world().kal7PlayerState()?.kal7NarrativeDialogue;
    if (!told || told.id !== this.narrative?.id) return;
    this.narrative.isSkipped = true;
    this.hud.world().kal7SkipNarrativeDialogue(told.id);
  }

  /** A talk that the world has begun opens by itself, and ends with it. */
  override everyFrame(now = performance.now()): void {
    super.everyFrame();
    if (now < this.nextLook) return;
    this.nextLook = now + LOOK_EVERY_MS;
    this.syncNarrativeDialogue(parseNarrativeDialogue(this.hud.world().kal7PlayerState()?.kal7NarrativeDialogue));
  }

  protected override html(): string | null {
    const npc = this.npc();
    const dialogue = npc && this.dialogueOf(npc);
    this.root.classList.toggle('kal7-narrative-dialogue', dialogue?.autoNarrative === true);
    return npc && dialogue ? this.renderKal7Dialogue(npc, dialogue) : super.html();
  }

  /** What somebody says is listed under his English name. */
  private dialogueOf(npc: Entity): Kal7Dialogue | null {
    return kal7DialogueForNpc(npc.templateId, npc.name, this.hud.world().kal7PlayerState());
  }

  private syncNarrativeDialogue(told: Kal7NarrativeDialogue | null): void {
    if (!told) {
      // He may be talking with somebody else by now.
      if (this.narrative && this.narrative.npcId === this.npc()?.id) this.close();
      this.narrative = null;
      return;
    }
    if (told.id === this.narrative?.id && (this.isOpen || this.narrative.isSkipped)) return;
    const npc = this.hud.world().entities.get(told.npcEntityId);
    if (npc?.kind !== 'npc' || npc.templateId !== told.npcTemplateId) return;
    if (told.id !== this.narrative?.id) this.narrative = { id: told.id, npcId: npc.id, startedAt: performance.now() };
    // Whoever has walked off hears on when he comes back; opened now, it would close again at once.
    if (!this.isInTalkingRange(npc)) return;
    // On a phone it would close what he is using.
    const givesWay = this.narrative?.isAside || (!this.isOpen && this.hud.isMobileLayout());
    if (givesWay && this.isBusyElsewhere()) return;
    this.lastBody = '';
    this.begin({ npcId: npc.id });
  }

  /** Between the end of a talk and the next look, what else he has to say would flash up. */
  override refreshIfChanged(): void {
    if (this.narrative && !this.hud.world().kal7PlayerState()?.kal7NarrativeDialogue) this.syncNarrativeDialogue(null);
    if (this.isOpen) super.refreshIfChanged();
  }

  /** On a journey that goes on by itself, Enter is meant for the chat. */
  protected override mayTakeFocus(): boolean {
    return super.mayTakeFocus() && !(this.narrative && this.hud.world().kal7PlayerState()?.kal7AutoQuest);
  }

  private isBusyElsewhere(): boolean {
    return this.hud.world().player.dead || document.body.classList.contains('mobile-window-open');
  }

  private renderKal7Dialogue(npc: Entity, dialogue: Kal7Dialogue): string {
    const { questTitle, lines, objectiveText, progress, action, autoNarrative } = dialogue;
    const count = progress ? ` ${formatNumber(progress.current)}/${formatNumber(progress.total)}` : '';
    const body = [
      questTitle && `<h2 class="qd-title qd-sub" id="quest-dialog-title">${escapeHtml(questTitle)}</h2>`,
      lines.length === 0 && greetingHtml(this.hud.world(), npc),
      ...lines.map(
        ({ speaker, text }) =>
          `<div class="qd-text"><p><b>${escapeHtml(localizeContentName(speaker))}:</b> ${escapeHtml(text)}</p></div>`,
      ),
      objectiveText &&
        `<h3 class="section">${textHtml('questUi.detail.objectives')}</h3>
         <div class="qd-obj">${escapeHtml(objectiveText + count)}</div>`,
      !autoNarrative && goodsRowHtml(this.hud.world(), npc),
    ];
    const text = body.filter(Boolean).join('');
    // Its time is only told again along with other words, or the page would be made anew without end.
    if (autoNarrative && text !== this.lastBody) this.lastWait = this.waitHtml(dialogue);
    this.lastBody = autoNarrative ? text : '';
    return pageHtml(unitName(npc), text, autoNarrative ? this.lastWait : answersHtml(action));
  }

  private waitHtml({ readingSeconds }: Kal7Dialogue): string {
    const whole = Math.max(LEAST_SECONDS, readingSeconds ?? READING_SECONDS);
    const passed = this.narrative ? Math.max(0, (performance.now() - this.narrative.startedAt) / 1000) : 0;
    const share = Math.min(100, (passed / whole) * 100).toFixed(0);
    const left = Math.max(LEAST_SECONDS, whole - passed).toFixed(2);
    return `<div class="qd-dialogue-wait" role="progressbar" aria-label="${textHtml('questUi.dialog.autoContinue')}"
        style="--kal7-dialogue-duration:${left}s;--kal7-dialogue-from:${share}%"><span aria-hidden="true"></span></div>
      <button type="button" class="btn btn-primary qd-dialogue-skip" data-focus-key="skip">${textHtml('questUi.dialog.skipDialogue')}</button>`;
  }
}

function answersHtml(action: Kal7Dialogue['action']): string {
  const farewell = `<button type="button" class="btn" data-action="farewell"
    data-focus-key="farewell">${textHtml('questUi.dialog.farewell')}</button>`;
  if (action === 'none') return farewell;
  return `${farewell}<button type="button" class="btn btn-primary" data-kal7-answer="${action}"
    data-focus-key="answer">${escapeHtml(translate(answers[action]))}</button>`;
}
