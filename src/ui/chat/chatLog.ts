import { classDefs } from '../../game/content/classes/classDefs';
import { cssColor } from '../../game/content/shared/colors';
import type { PlayerClass } from '../../game/content/shared/constants';
import { localizeContentName } from '../../game/language/contentNames';
import { formatDate } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { localizeSpeech, localizeSystemText } from '../../game/language/worldText';
import type { ChatLine } from '../../game/sim/world/worldEvent';
import { withFlair } from '../community/flair';
import type { ChatClock, HudServices } from '../hud/services';
import { AriaAnnouncer } from '../kit/ariaAnnouncer';
import { append, byId, makeElement, onActivateKey } from '../kit/elements';
import { type ChatTab, isChannelTab, maskRudeWords } from './chatChannels';
import { appendChatMessageBody, withLinksAsNames } from './chatLinks';

const KEEPS_PLACE = CSS.supports('overflow-anchor', 'auto');
const MAX_LINES = 200;
const STICK_WITHIN = 24; // pixels from the end
const NAME_MARKER = '__QEL_CHAT_NAME__';
const MESSAGE_MARKER = '__QEL_CHAT_MESSAGE__';

/** Puts sender and body where the template has their markers; a translation that lost one gets the plain form. */
export function fillChatLine(line: HTMLElement, template: string, sender: Node, appendBody: () => void): void {
  const whole = template.includes(NAME_MARKER) && template.includes(MESSAGE_MARKER);
  const pieces = whole ? template.split(/(__QEL_CHAT_(?:NAME|MESSAGE)__)/) : [NAME_MARKER, ': ', MESSAGE_MARKER];
  for (const piece of pieces) {
    if (piece === MESSAGE_MARKER) appendBody();
    else line.append(piece === NAME_MARKER ? sender : piece);
  }
}

/**
 * A pane scrolls from its end (`column-reverse`), so it follows new lines while the reader is there and stays put
 * while he isn't, without anybody measuring it in the middle of a frame.
 */
function linesIn(pane: HTMLElement): HTMLElement {
  // Else no key could scroll it.
  pane.tabIndex = 0;
  pane.addEventListener('scrollend', () => {
    if (-pane.scrollTop < STICK_WITHIN) pane.scrollTop = 0;
  });
  return append(pane, 'div', 'chat-lines');
}

/** The lines of the chat and of the combat log. */
export class ChatLog {
  readonly chatAnnouncer = new AriaAnnouncer((text) => byId('chat-live').replaceChildren(text));
  private readonly chatLogEl = byId('chatlog');
  private readonly combatPane = byId('combatlog');
  private readonly chatLines = linesIn(this.chatLogEl);
  private readonly combatLines = linesIn(this.combatPane);
  /** In a fight they come faster than they are worth making, so they are made for who opens the log. */
  private unseenCombat: { text: string; color: string; at: Date }[] = [];
  private tab: ChatTab = 'all';
  private clock: ChatClock | null = null;

  constructor(
    private readonly hud: HudServices,
    private readonly onSender: (name: string, x: number, y: number, opener: HTMLElement) => void,
  ) {}

  appendLog(text: string, color: string, plain = false, sealUrl?: string): void {
    const line = this.newLine(color);
    if (sealUrl) line.append(Object.assign(new Image(), { className: 'chat-masterwork-seal', src: sealUrl, alt: '' }));
    if (plain) line.append(text);
    else appendChatMessageBody(line, text, this.hud);
    this.addToChat(line, 'system');
  }

  appendCombat(text: string, color: string): void {
    this.unseenCombat.push({ text, color, at: new Date() });
    if (this.tab === 'combat') this.writeCombat();
    else if (this.unseenCombat.length > MAX_LINES) this.unseenCombat.shift();
  }

  private writeCombat(): void {
    for (const { text, color, at } of this.unseenCombat) {
      const line = this.newLine(color, at);
      line.append(text);
      this.add(this.combatLines, line);
    }
    this.unseenCombat = [];
  }

  chatLogFrom(chat: ChatLine, color: string): void {
    const { channel, from, fromId, to, cls, topic, flair } = chat;
    const line = this.newLine(color);
    const name = to ?? from;
    const template = translate(`hud.chat.line.${to ? 'whisperTo' : channel}`, {
      name: NAME_MARKER,
      message: MESSAGE_MARKER,
      topic: topic ? localizeSystemText(topic) : '',
    });
    // Only players can be spoken to.
    const sender = cls ? this.senderElement(name, cls) : makeElement('span', {}, localizeContentName(name));
    fillChatLine(line, template, withFlair(sender, flair), () =>
      appendChatMessageBody(line, localizeSpeech(chat), this.hud, (text) => this.maskChat(text), fromId),
    );
    this.addToChat(line, channel);
  }

  /** Words as they may stand in a bubble. */
  spoken(chat: ChatLine): string {
    return this.maskChat(withLinksAsNames(localizeSpeech(chat)));
  }

  showTab(tab: ChatTab): void {
    this.tab = tab;
    this.chatLogEl.hidden = tab === 'combat';
    this.combatPane.hidden = tab !== 'combat';
    if (tab === 'combat') this.writeCombat();
    for (const line of this.chatLines.querySelectorAll('p')) this.hideIfFiltered(line);
  }

  /** Null hides the times; lines remember theirs all the same. */
  showTimes(clock: ChatClock | null): void {
    this.clock = clock;
    for (const lines of [this.chatLines, this.combatLines]) {
      for (const time of lines.querySelectorAll('time')) this.stamp(time);
    }
  }

  private maskChat(text: string): string {
    return this.hud.settings.get('filterProfanity') ? maskRudeWords(text) : text;
  }

  private senderElement(name: string, cls: PlayerClass): HTMLElement {
    const title = translate('hudChrome.playerMenu.openFor', { name });
    const sender = makeElement(
      'span',
      { class: 'chat-player-name', role: 'button', tabindex: '0', title, 'aria-label': title },
      name,
    );
    sender.style.setProperty('--class-color', cssColor(classDefs[cls].color));
    const openBelow = () => {
      const { left, bottom } = sender.getBoundingClientRect();
      this.onSender(name, left, bottom, sender);
    };
    sender.addEventListener('click', openBelow);
    onActivateKey(sender, openBelow);
    sender.addEventListener('contextmenu', (event) => {
      event.preventDefault();
      this.onSender(name, event.clientX, event.clientY, sender);
    });
    return sender;
  }

  private newLine(color: string, at = new Date()): HTMLElement {
    const time = makeElement('time', { datetime: at.toISOString() });
    this.stamp(time);
    const line = makeElement('p', {}, time);
    line.style.color = color;
    return line;
  }

  private stamp(time: HTMLTimeElement): void {
    const hourCycle = this.clock === '12h' ? 'h12' : 'h23';
    time.textContent = this.clock ? `${formatDate(new Date(time.dateTime), { timeStyle: 'short', hourCycle })} ` : '';
  }

  private hideIfFiltered(line: HTMLElement): void {
    line.hidden = isChannelTab(this.tab) && line.dataset.chan !== this.tab;
  }

  private addToChat(line: HTMLElement, channel: string): void {
    line.dataset.chan = channel;
    this.hideIfFiltered(line);
    this.add(this.chatLines, line);
    if (!line.hidden) this.chatAnnouncer.push(line.textContent, performance.now());
  }

  private add(lines: HTMLElement, line: HTMLElement): void {
    const pane = lines.parentElement as HTMLElement;
    // Where the browser doesn't keep the text in place for who has scrolled up, it is done here.
    const reading = !KEEPS_PLACE && -pane.scrollTop >= STICK_WITHIN;
    const before = reading ? lines.offsetHeight : 0;
    lines.append(line);
    if (reading) pane.scrollTop -= lines.offsetHeight - before;
    if (lines.childElementCount > MAX_LINES) lines.firstElementChild?.remove();
  }
}
