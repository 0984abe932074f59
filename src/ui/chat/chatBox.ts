import { isComposingKey } from '../../game/input/keyCodes';
import { translate } from '../../game/language/translate';
import { readRecord, writeJson } from '../../game/settings/storage';
import { MeterFrame } from '../frames/meterFrame';
import type { ContextMenu } from '../hud/popups/menus';
import type { ChatClock, ChatServices, HudServices } from '../hud/services';
import { byId } from '../kit/elements';
import './chat.css';
import { chatChannelForCommand, composeChatSend, isChannelTab } from './chatChannels';
import { ChatCommandMenu } from './chatCommandMenu';
import { chatLink, withLinksAsNames } from './chatLinks';
import { ChatLog } from './chatLog';
import { ChatLogTabs } from './chatLogTabs';

const UNSEEN = '\u2060';
/** Whoever takes hold of it again has done with typing. */
const WORLD = '#game-canvas, #mobile-move-zone, #mobile-move-joystick';
const FRAME_LIMITS = { min: { w: 220, h: 110 }, max: { w: 900, h: 700 } }; // style pixels

/** The chat in the corner: tabs, log and the field to type in. */
export class ChatBox implements ChatServices {
  readonly log: ChatLog;
  private readonly tabs: ChatLogTabs;
  private readonly field = byId<HTMLTextAreaElement>('chat-input');
  private readonly commands = new ChatCommandMenu(this.field, () => this.hud.optionsHooks?.online === true);
  private readonly frame: MeterFrame;
  private times: { on: boolean; clock: ChatClock };
  /** Of the line being typed: each link by the words that stand for it. */
  private readonly links = new Map<string, string>();

  constructor(
    private readonly hud: HudServices,
    menu: ContextMenu,
  ) {
    this.log = new ChatLog(hud, (name, x, y, opener) => hud.openUnitMenu({ name, x, y, opener, byName: true }));
    this.tabs = new ChatLogTabs({
      menu,
      isMobileLayout: () => hud.isMobileLayout(),
      sendChat: (line) => hud.world().chat(line),
      onSelect: (tab) => this.log.showTab(tab),
    });
    this.frame = new MeterFrame(
      {
        el: byId('chatlog-wrap'),
        handles: [byId('chatlog-tabs')],
        storageKey: 'qel_chat_window',
        fallbackSize: FRAME_LIMITS.min,
        limits: FRAME_LIMITS,
      },
      hud,
    ).init();
    const stored = readRecord('qel_chat_clock');
    this.times = { on: stored?.on === true, clock: stored?.clock === '12h' ? '12h' : '24h' };
    this.log.showTimes(this.times.on ? this.times.clock : null);
    this.field.addEventListener('keydown', (event) => this.onKeydown(event));
    document.addEventListener('pointerdown', ({ target }) => {
      if (target instanceof Element && target.closest(WORLD)) this.closeInput();
    });
  }

  get timestamps(): boolean {
    return this.times.on;
  }
  set timestamps(on: boolean) {
    this.setTimes(on, this.times.clock);
  }
  get clock(): ChatClock {
    return this.times.clock;
  }
  set clock(clock: ChatClock) {
    this.setTimes(this.times.on, clock);
  }

  get isInputOpen(): boolean {
    return this.field.style.display === 'block';
  }

  openInput(text = ''): void {
    const { field } = this;
    this.labelField();
    field.style.display = 'block';
    if (text) field.value = text;
    field.focus();
    field.setSelectionRange(field.value.length, field.value.length);
  }

  closeInput(): void {
    if (!this.isInputOpen) return;
    this.field.value = '';
    this.links.clear();
    this.commands.hide();
    this.field.blur();
    this.field.style.display = 'none';
  }

  insertLink(kind: 'item' | 'quest', id: string): boolean {
    const { field } = this;
    if (!this.isInputOpen) return false;
    const link = chatLink(kind, id);
    let words = withLinksAsNames(link);
    // Two things may share a name. What nobody sees tells them apart.
    while ((this.links.get(words) ?? link) !== link) words = `${words.slice(0, -1)}${UNSEEN}]`;
    if (field.value.length + words.length <= field.maxLength) {
      this.links.set(words, link);
      field.setRangeText(words, field.selectionStart, field.selectionEnd, 'end');
    }
    field.focus();
    return true;
  }

  relocalize(): void {
    this.tabs.renderTabs();
    this.commands.render();
    this.labelField();
  }

  layOut(): void {
    this.frame.refresh();
  }

  resetFrame(): void {
    this.frame.reset();
  }

  private labelField(): void {
    const { active } = this.tabs;
    this.field.placeholder = translate(`hud.core.chatChannels.${isChannelTab(active) ? active : 'say'}`);
    this.field.setAttribute('aria-label', translate('hud.chat.inputAria'));
  }

  private setTimes(on: boolean, clock: ChatClock): void {
    this.times = { on, clock };
    writeJson('qel_chat_clock', this.times);
    this.log.showTimes(on ? clock : null);
  }

  private onKeydown(event: KeyboardEvent): void {
    event.stopPropagation();
    if (isComposingKey(event)) return;
    const usedByMenu = this.commands.onKeydown(event);
    if (!usedByMenu && event.key !== 'Enter' && event.key !== 'Escape') return;
    event.preventDefault();
    // The Enter that opened the field may still be held.
    if (usedByMenu || event.repeat) return;
    if (event.key === 'Enter') this.send(this.withLinks(this.field.value));
    this.closeInput();
  }

  /** A link may be longer than its words. One that finds no room is sent as these. */
  private withLinks(typed: string): string {
    return [...this.links].reduce((line, [words, link]) => {
      const linked = line.replaceAll(words, link);
      return linked.length <= this.field.maxLength ? linked : line;
    }, typed);
  }

  private send(typed: string): void {
    if (/^\s*\/share(\s|$)/i.test(typed)) {
      this.shareSelectedQuest();
      return;
    }
    if (/^\s*\/dev\s*$/i.test(typed) && this.hud.world().devCommandsAvailable) {
      this.hud.toggleWindow('devCommands');
      return;
    }
    const line = composeChatSend(typed, this.tabs.active);
    if (!line) return;
    this.hud.world().chat(line);
    // The answer must not arrive behind a tab that hides it.
    const channel = /^\/(w|whisper|t|tell|r|reply)\s/i.test(line) ? 'whisper' : chatChannelForCommand(line);
    if (this.tabs.active !== channel) this.tabs.selectTab('all');
  }

  private shareSelectedQuest(): void {
    const world = this.hud.world();
    const open = [...world.questLog.keys(), ...world.kal7QuestTrackerEntries().map(({ id }) => id)];
    // A log that was never opened would show the first.
    const questId = this.hud.loadedWindow('questlog')?.selectedQuestId ?? open.at(0);
    if (questId && open.includes(questId)) world.chat(`/p ${chatLink('quest', questId)}`);
    else this.hud.showError(translate('hudChrome.questShare.noQuestSelected'));
  }
}
