import { npcVoicePlayer } from '../../game/audio/npcVoicePlayer';
import { soundEffects } from '../../game/audio/soundEffects';
import { voiceLineIds } from '../../game/audio/voiceLines';
import type { Id } from '../../game/content/shared/constants';
import { distXZ } from '../../game/content/shared/geometry';
import { smoothstep } from '../../game/content/shared/numbers';
import { own } from '../../game/content/shared/records';
import { questDefs } from '../../game/content/zones/allQuests';
import { isChronicler } from '../../game/content/zones/npcDef';
import type { QuestDef } from '../../game/content/zones/quest';
import { isTyping } from '../../game/input/keyOwner';
import type { Entity } from '../../game/sim/world/entity';
import type { WorldEvent } from '../../game/sim/world/worldEvent';
import type { HudServices, HudWindow } from '../hud/services';
import { type FocusHandle, setDialogA11y } from '../kit/focus';
import { delegate, repaint, wireGridKeys } from '../kit/repaint';
import { openObjectives } from '../map/questPlaces';
import { wayOn } from './nextGiver';
import { type DialogAction, detailHtml, gossipHtml, gossipOf, linkedHtml } from './questDialogView';
import { attachRewardTooltip } from './questWords';

const TALKING_RANGE = 8; // yards
const EARSHOT = 30; // yards

/** With a person and no quest it is small talk; with a quest and no person, a link from the chat. */
interface Page {
  npcId?: Id;
  quest?: QuestDef;
  senderId?: Id;
}

/** The talk with a person: his greeting, his quests and the way to his shop. */
export class QuestDialog implements HudWindow {
  private page: Page | null = null;
  private painted = '';
  private trap: FocusHandle | null = null;
  private openedAt = 0;
  private voiceNpcId: Id | null = null;

  private readonly actions: Record<DialogAction, (page: Page) => void> = {
    back: ({ npcId }) => this.turnTo({ npcId }),
    farewell: () => this.close(),
    accept: ({ quest }) => {
      const trade = this.root.querySelector<HTMLSelectElement>('[data-profession-selection]')?.value;
      if (quest) this.hud.world().acceptQuest(quest.id, trade);
      this.afterCommand('quest_accept');
    },
    complete: ({ quest }) => {
      if (quest) this.hud.world().turnInQuest(quest.id);
      this.afterCommand('quest_turnin');
    },
    acceptLinked: ({ quest, senderId }) => {
      if (quest && senderId !== undefined) this.hud.world().acceptLinkedQuest(quest.id, senderId);
      this.close();
    },
    bank: () => this.hud.withWindow('bank', (window) => window.open()),
    market: () => this.hud.withWindow('market', (window) => window.open()),
    heroicShop: ({ npcId = -1 }) => this.hud.withWindow('heroicShop', (window) => window.open(npcId)),
    warfareShop: ({ npcId = -1 }) => this.hud.withWindow('warfareShop', (window) => window.open(npcId)),
    train: ({ npcId = -1 }) => this.hud.withWindow('trainer', (window) => window.open(npcId)),
    unbind: ({ npcId = -1 }) => this.hud.withWindow('unbind', (window) => window.open(npcId)),
    valecup: () => this.hud.withWindow('valecup', (window) => window.open()),
    cardDuel: ({ npcId }) => this.hud.withWindow('cardDuel', (window) => window.open(npcId)),
    wayOn: () => {
      const way = wayOn(this.hud.world());
      if (way) this.hud.windows.map.open(way);
    },
    goods: ({ npcId }) => {
      const opener = this.trap?.opener();
      if (npcId !== undefined) this.hud.windows.vendor.open(npcId, opener);
    },
  };

  constructor(
    protected readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {
    wireGridKeys(this.root);
    delegate(this.root, 'click', '[data-quest]', ({ dataset }) => this.readQuest(dataset.quest ?? ''));
    delegate(this.root, 'click', '[data-action]', ({ dataset }) => {
      soundEffects.click();
      if (this.page) own(this.actions, dataset.action ?? '')?.(this.page);
    });
  }

  get isOpen(): boolean {
    return this.page !== null;
  }

  open(npcId: Id): void {
    const world = this.hud.world();
    const npc = world.entities.get(npcId);
    if (npc?.kind !== 'npc') return;
    world.greetNpc(npcId);
    // Where a quest only asks to speak to him, the greeting is the deed.
    const wanted = openObjectives(world.questLog).some(({ objective }) => objective.targetNpcId === npc.templateId);
    if (wanted) world.talkToNpc(npcId);
    this.speak(npcId, voiceLineIds.greeting(npc.templateId));
    // Who keeps a bank or the chronicle, and asks nothing else, has it open before he has said his greeting.
    const isIdle = gossipOf(world, npc).rows.length === 0;
    if (isIdle && own(world.cfg.world.npcs, npc.templateId)?.banker) this.hud.withWindow('bank', (bank) => bank.open());
    else if (isIdle && isChronicler(npc)) this.hud.withWindow('deeds', (book) => book.open());
    else this.begin({ npcId });
  }

  openLinked(questId: string, senderId?: Id): void {
    const quest = own(questDefs, questId);
    if (quest) this.begin({ quest, senderId });
  }

  close(): void {
    if (!this.page) return;
    const opener = this.root.contains(document.activeElement) && this.trap?.opener();
    this.page = null;
    this.root.style.display = 'none';
    this.hud.hideTooltip();
    this.trap?.release(false);
    this.trap = null;
    // At once: later it would be taken from the shop to which he has been led.
    if (opener) opener.focus({ preventScroll: true });
  }

  everyFrame(_now?: number): void {
    if (this.voiceNpcId !== null) this.updateVoice(this.voiceNpcId);
    if (this.page?.npcId === undefined) return;
    const npc = this.npc();
    if (!npc || !this.isInTalkingRange(npc)) this.close();
  }

  refreshIfChanged(): void {
    const html = this.html();
    if (html === null) this.close();
    else if (html !== this.painted) {
      this.painted = html;
      repaint(this.root, html, () => attachRewardTooltip(this.hud, this.root));
      setDialogA11y(this.root, { labelledBy: this.page?.quest ? 'quest-dialog-title' : 'quest-dialog-speaker' });
    }
  }

  onEvent(event: WorldEvent): void {
    if (event.type === 'noticeboard' && event.contractQuestId) this.openLinked(event.contractQuestId);
  }

  protected npc(): Entity | undefined {
    return this.page?.npcId === undefined ? undefined : this.hud.world().entities.get(this.page.npcId);
  }

  protected isInTalkingRange({ pos }: Entity): boolean {
    return distXZ(pos, this.hud.world().player.pos) <= TALKING_RANGE;
  }

  protected html(): string | null {
    const world = this.hud.world();
    const { npcId, quest, senderId } = this.page ?? {};
    const npc = this.npc();
    if (npc) return quest ? detailHtml(world, npc, quest) : gossipHtml(world, npc);
    return quest && npcId === undefined ? linkedHtml(world, quest, senderId) : null;
  }

  protected begin(page: Page): void {
    this.hud.closeTransient();
    this.hud.closeOtherWindows(this.root);
    this.openedAt = performance.now();
    this.trap ??= this.hud.focus.open({ root: () => this.root });
    this.root.style.display = 'block';
    this.turnTo(page);
  }

  private turnTo(page: Page): void {
    this.page = page;
    this.hud.hideTooltip();
    this.refreshIfChanged();
    this.root.querySelector('[data-scroll]')?.scrollTo(0, 0);
    // At once, so that a quick Enter after the key that began the talk doesn't open the chat.
    const first = (selector: string) => this.root.querySelector<HTMLElement>(selector);
    const next = first('.btn-primary:enabled') ?? first('.qd-list-item:not(.later)') ?? first('.qd-foot .btn');
    if (this.mayTakeFocus()) next?.focus({ preventScroll: true });
  }

  /** A talk may open by itself while he writes. */
  protected mayTakeFocus(): boolean {
    return !isTyping();
  }

  private readQuest(questId: string): void {
    const quest = own(questDefs, questId);
    const npc = this.npc();
    if (!quest || !npc) return;
    soundEffects.click();
    const isReady = this.hud.world().questState(questId) === 'ready';
    this.speak(npc.id, isReady ? voiceLineIds.completion(questId) : voiceLineIds.offer(questId));
    this.turnTo({ npcId: npc.id, quest });
  }

  /** The talk goes on only while he has something left to offer. */
  private afterCommand(kind: 'quest_accept' | 'quest_turnin'): void {
    const world = this.hud.world();
    const npc = this.npc();
    world.reportTelemetry(kind, { timeMs: performance.now() - this.openedAt });
    const gossip = npc && gossipOf(world, npc);
    if (gossip && (gossip.sells || gossip.trains || gossip.rows.length > 0 || gossip.elsewhere))
      this.turnTo({ npcId: npc.id });
    else this.close();
  }

  private speak(npcId: Id, lineId: string): void {
    npcVoicePlayer.play(lineId);
    this.voiceNpcId = npcId;
  }

  /** He finishes his sentence after the window has closed, fainter with every step away. */
  private updateVoice(npcId: Id): void {
    const { entities, player } = this.hud.world();
    const npc = entities.get(npcId);
    if (!npcVoicePlayer.isPlaying()) this.voiceNpcId = null;
    else npcVoicePlayer.setDistanceGain(npc ? 1 - smoothstep(TALKING_RANGE, EARSHOT, distXZ(npc.pos, player.pos)) : 0);
  }
}
