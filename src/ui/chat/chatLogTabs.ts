import { translate } from '../../game/language/translate';
import { read, readJson, write, writeJson } from '../../game/settings/storage';
import type { ContextMenu } from '../hud/popups/menus';
import { append, byId, makeElement } from '../kit/elements';
import { tabKeyTarget } from '../kit/tabs';
import { CHANNEL_TABS, type ChannelTab, type ChatTab, isChannelTab, isOptionalChannel } from './chatChannels';

interface ChatLogTabsDeps {
  sendChat(line: string): void;
  onSelect(tab: ChatTab): void;
  menu: ContextMenu;
  isMobileLayout(): boolean;
}

const labelOf = (tab: ChatTab) => translate(`hud.core.chatChannels.${tab}`);

/** The strip over the chat: two tabs that are always there, and one for each channel the player picks. */
export class ChatLogTabs {
  active: ChatTab = 'all';
  private readonly strip = byId('chatlog-tabs');
  private channels: ChannelTab[];
  private dragged: ChannelTab | null = null;

  constructor(private readonly deps: ChatLogTabsDeps) {
    const stored = readJson('qel_chat_tabs');
    this.channels = Array.isArray(stored) ? [...new Set(stored.filter(isChannelTab))] : [];
    for (const channel of this.channels.filter(isOptionalChannel)) deps.sendChat(`/join ${channel}`);
    this.strip.addEventListener('wheel', (event) => this.scrollSideways(event), { passive: false });
    this.renderTabs();
    this.selectTab(this.order.find((tab) => tab === read('qel_chat_tab')) ?? 'all');
  }

  selectTab(tab: ChatTab): void {
    this.active = tab;
    write('qel_chat_tab', tab);
    this.updateTabStyles(tab);
    this.deps.onSelect(tab);
  }

  addTab(tab: ChannelTab): void {
    if (this.channels.includes(tab)) return;
    this.setChannels([...this.channels, tab]);
    if (isOptionalChannel(tab)) this.deps.sendChat(`/join ${tab}`);
    if (tab === 'whisper') this.selectTab(tab);
  }

  removeTab(tab: ChannelTab): void {
    this.setChannels(this.channels.filter((other) => other !== tab));
    if (isOptionalChannel(tab)) this.deps.sendChat(`/leave ${tab}`);
    if (this.active === tab) this.selectTab('all');
  }

  renderTabs(): void {
    // The button that adds a tab is none itself, and has no place among them.
    const tabs = makeElement('div', { role: 'tablist' });
    this.strip.replaceChildren(tabs);
    for (const tab of this.order) {
      const button = append(tabs, 'button', 'chat-tab', labelOf(tab));
      button.dataset.tab = tab;
      button.setAttribute('role', 'tab');
      button.addEventListener('click', () => this.selectTab(tab));
      button.addEventListener('keydown', (event) => this.onTabKeyDown(tab, event));
      if (isChannelTab(tab)) this.wireChannelTab(button, tab);
    }
    const add = append(this.strip, 'button', 'chat-tab chat-tab-add', '+');
    add.title = translate('hud.core.chatChannels.add');
    add.setAttribute('aria-label', add.title);
    add.addEventListener('click', () => this.openChannelMenu(add));
    this.wireDropTarget(add, null);
    this.updateTabStyles(this.active);
    byId('chatlog').setAttribute('aria-label', labelOf('all'));
    byId('combatlog').setAttribute('aria-label', labelOf('combat'));
  }

  private get order(): ChatTab[] {
    return ['all', 'combat', ...this.channels];
  }

  private setChannels(channels: ChannelTab[]): void {
    this.channels = channels;
    writeJson('qel_chat_tabs', channels);
    this.renderTabs();
  }

  /** `roving` is the one tab at which the Tab key stops. */
  private updateTabStyles(roving: ChatTab): void {
    for (const button of this.strip.querySelectorAll<HTMLElement>('[data-tab]')) {
      const active = button.dataset.tab === this.active;
      button.classList.toggle('active', active);
      button.setAttribute('aria-selected', String(active));
      button.tabIndex = button.dataset.tab === roving ? 0 : -1;
    }
  }

  private scrollSideways(event: WheelEvent): void {
    if (event.deltaY === 0 || this.strip.scrollWidth <= this.strip.clientWidth) return;
    event.preventDefault();
    this.strip.scrollLeft += event.deltaY;
  }

  private wireChannelTab(button: HTMLElement, tab: ChannelTab): void {
    button.title = translate('hud.core.chatChannels.close', { channel: labelOf(tab) });
    button.setAttribute('aria-keyshortcuts', 'Alt+ArrowLeft Alt+ArrowRight');
    // A held finger closes it, and the browser would begin to drag it at that very moment.
    button.draggable = !this.deps.isMobileLayout();
    button.addEventListener('contextmenu', (event) => {
      event.preventDefault();
      this.removeTab(tab);
    });
    button.addEventListener('dragstart', (event) => {
      this.dragged = tab;
      button.classList.add('chat-tab-dragging');
      if (!event.dataTransfer) return;
      event.dataTransfer.setData('text/plain', tab);
      event.dataTransfer.effectAllowed = 'move';
    });
    button.addEventListener('dragend', () => {
      this.dragged = null;
      button.classList.remove('chat-tab-dragging');
    });
    this.wireDropTarget(button, tab);
  }

  /** A tab lands before the one it is dropped on, and at the end on the button that adds. */
  private wireDropTarget(button: HTMLElement, before: ChannelTab | null): void {
    button.addEventListener('dragover', (event) => {
      if (!this.dragged || this.dragged === before) return;
      event.preventDefault();
      button.classList.add('drop-target');
    });
    button.addEventListener('dragleave', () => button.classList.remove('drop-target'));
    button.addEventListener('drop', (event) => {
      const { dragged } = this;
      if (!dragged || dragged === before) return;
      event.preventDefault();
      this.dragged = null;
      const others = this.channels.filter((tab) => tab !== dragged);
      this.setChannels(others.toSpliced(before ? others.indexOf(before) : others.length, 0, dragged));
    });
  }

  private onTabKeyDown(tab: ChatTab, event: KeyboardEvent): void {
    const next = event.altKey ? this.shiftTab(tab, event.key) : this.neighbour(tab, event.key);
    if (!next) return;
    event.preventDefault();
    event.stopPropagation();
    this.updateTabStyles(next);
    this.strip.querySelector<HTMLElement>(`[data-tab="${next}"]`)?.focus();
  }

  private neighbour(tab: ChatTab, key: string): ChatTab | null {
    const { order } = this;
    return order[tabKeyTarget(key, order.indexOf(tab), order.length) ?? -1] ?? null;
  }

  private shiftTab(tab: ChatTab, key: string): ChatTab | null {
    if (!isChannelTab(tab) || (key !== 'ArrowLeft' && key !== 'ArrowRight')) return null;
    const from = this.channels.indexOf(tab);
    const to = from + (key === 'ArrowLeft' ? -1 : 1);
    if (to < 0 || to >= this.channels.length) return null;
    this.setChannels(this.channels.toSpliced(from, 1).toSpliced(to, 0, tab));
    return tab;
  }

  private openChannelMenu(opener: HTMLElement): void {
    const items = CHANNEL_TABS.map((tab) =>
      this.channels.includes(tab)
        ? { label: `${labelOf(tab)} ✓`, run: () => this.removeTab(tab) }
        : { label: labelOf(tab), run: () => this.addTab(tab) },
    );
    const { left, bottom } = opener.getBoundingClientRect();
    this.deps.menu.open(translate('hud.core.chatChannels.addTitle'), items, left, bottom, opener);
  }
}
