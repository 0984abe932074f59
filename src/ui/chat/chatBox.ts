import { translate } from '../../game/language/translate';
import { readRecord, writeJson } from '../../game/settings/storage';
import type { ContextMenu } from '../hud/popups/menus';
import type { ChatClock, ChatServices, HudServices } from '../hud/services';
import { byId } from '../kit/elements';
import './chat.css';
import { chatChannelForCommand, composeChatSend, isChannelTab } from './chatChannels';
import { chatLink } from './chatLinks';
import { ChatLog } from './chatLog';
import { ChatLogTabs } from './chatLogTabs';

/** The chat in the corner: tabs, log and the field to type in. */
export class ChatBox implements ChatServices {
  readonly log: ChatLog;
  private readonly tabs: ChatLogTabs;
  private readonly field = byId<HTMLTextAreaElement>('chat-input');
  private times: { on: boolean; clock: ChatClock };

  constructor(
    private readonly hud: HudServices,
    private readonly menu: ContextMenu,
  ) {
    this.log = new ChatLog(hud, (name, x, y, opener) => this.openPlayerMenu(name, x, y, opener));
    this.tabs = new ChatLogTabs({
      menu,
      sendChat: (line) => hud.world().chat(line),
      onSelect: (tab) => this.log.showTab(tab),
    });
    const stored = readRecord('qel_chat_clock');
    this.times = { on: stored?.on === true, clock: stored?.clock === '12h' ? '12h' : '24h' };
    this.log.showTimes(this.times.on ? this.times.clock : null);
    this.field.addEventListener('keydown', (event) => this.onKeydown(event));
    byId('game-canvas').addEventListener('pointerdown', () => this.closeInput());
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
    const { active } = this.tabs;
    field.placeholder = translate(`hud.core.chatChannels.${isChannelTab(active) ? active : 'say'}`);
    field.setAttribute('aria-label', translate('hud.chat.inputAria'));
    field.style.display = 'block';
    if (text) field.value = text;
    field.focus();
    field.setSelectionRange(field.value.length, field.value.length);
  }

  closeInput(): void {
    if (!this.isInputOpen) return;
    this.field.value = '';
    this.field.blur();
    this.field.style.display = 'none';
  }

  insertLink(kind: 'item' | 'quest', id: string): boolean {
    const { field } = this;
    const link = chatLink(kind, id);
    if (!this.isInputOpen) return false;
    if (field.value.length + link.length <= field.maxLength) {
      field.setRangeText(link, field.selectionStart, field.selectionEnd, 'end');
    }
    field.focus();
    return true;
  }

  relocalize(): void {
    this.tabs.renderTabs();
  }

  private setTimes(on: boolean, clock: ChatClock): void {
    this.times = { on, clock };
    writeJson('qel_chat_clock', this.times);
    this.log.showTimes(on ? clock : null);
  }

  private onKeydown(event: KeyboardEvent): void {
    event.stopPropagation();
    if (event.isComposing || (event.key !== 'Enter' && event.key !== 'Escape')) return;
    event.preventDefault();
    // The Enter that opened the field may still be held.
    if (event.repeat) return;
    if (event.key === 'Enter') this.send(this.field.value);
    this.closeInput();
  }

  private send(typed: string): void {
    if (/^\s*\/share(\s|$)/i.test(typed)) {
      this.shareSelectedQuest();
      return;
    }
    const line = composeChatSend(typed, this.tabs.active);
    if (!line) return;
    this.hud.world().chat(line);
    // The answer must not arrive behind a tab that hides it.
    const channel = /^\/[wr]\s/i.test(line) ? 'whisper' : chatChannelForCommand(line);
    if (this.tabs.active !== channel) this.tabs.selectTab('all');
  }

  private shareSelectedQuest(): void {
    const world = this.hud.world();
    // A log that was never opened would show the first.
    const questId = this.hud.loadedWindow('questlog')?.selectedQuestId ?? [...world.questLog.keys()].at(0);
    if (questId && world.questLog.has(questId)) world.chat(`/p ${chatLink('quest', questId)}`);
    else this.hud.showError(translate('hudChrome.questShare.noQuestSelected'));
  }

  private openPlayerMenu(name: string, x: number, y: number, opener: HTMLElement): void {
    const world = this.hud.world();
    const items = [
      { label: translate('hud.chat.context.whisper'), run: () => this.openInput(`/w ${name} `) },
      { label: translate('hud.chat.context.invite'), run: () => world.chat(`/invite ${name}`) },
    ];
    this.menu.open(name, name === world.player.name ? [] : items, x, y, opener);
  }
}
