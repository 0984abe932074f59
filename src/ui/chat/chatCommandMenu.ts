import { translate } from '../../game/language/translate';
import { simMessage } from '../../game/language/worldText';
import { ANNOUNCEMENT_IDS, type AnnouncementId } from '../../game/sim/chat/announcements';
import { append, makeElement } from '../kit/elements';

const TYPING_A_COMMAND = /^\s*!([a-z]*)$/i;
const STEPS: Record<string, number> = { ArrowDown: 1, ArrowUp: -1 };

/** Over the chat's field while a "!" command is being typed: those that begin so. */
export class ChatCommandMenu {
  private readonly root = makeElement('div', { id: 'chat-cmd-menu', class: 'chat-cmd-menu', role: 'listbox' });
  private items: AnnouncementId[] = [];
  private active = 0;

  constructor(
    private readonly field: HTMLTextAreaElement,
    private readonly isOffered: () => boolean,
  ) {
    field.before(makeElement('div', { class: 'chat-cmd-anchor' }, this.root));
    field.setAttribute('aria-controls', this.root.id);
    field.addEventListener('input', () => this.update());
    this.root.addEventListener('mousedown', (event) => {
      // The field keeps the focus.
      event.preventDefault();
      const row = (event.target as Element).closest<HTMLElement>('[data-idx]');
      if (row) this.select(Number(row.dataset.idx));
    });
    this.hide();
  }

  get isOpen(): boolean {
    return this.items.length > 0;
  }

  update(): void {
    const prefix = this.isOffered() ? TYPING_A_COMMAND.exec(this.field.value)?.[1].toLowerCase() : undefined;
    this.items = prefix === undefined ? [] : ANNOUNCEMENT_IDS.filter((id) => id.startsWith(prefix));
    if (this.isOpen && this.active >= this.items.length) this.active = 0;
    this.render();
  }

  /** Answers whether the key was the menu's. */
  onKeydown({ key }: KeyboardEvent): boolean {
    const count = this.items.length;
    if (count === 0) return false;
    if (key === 'Enter' || key === 'Tab') this.select(this.active);
    else if (key === 'Escape') this.hide();
    else if (key in STEPS) {
      this.active = (this.active + STEPS[key] + count) % count;
      this.render();
    } else return false;
    return true;
  }

  hide(): void {
    this.items = [];
    this.render();
  }

  render(): void {
    const { root, field } = this;
    root.hidden = !this.isOpen;
    root.replaceChildren();
    field.removeAttribute('aria-activedescendant');
    for (const [index, id] of this.items.entries()) {
      const isActive = index === this.active;
      const row = append(root, 'div', isActive ? 'chat-cmd-row on' : 'chat-cmd-row');
      Object.assign(row, { id: `chat-cmd-${id}`, role: 'option', ariaSelected: String(isActive) });
      row.dataset.idx = String(index);
      append(row, 'span', 'chat-cmd-id', `!${id}`);
      append(row, 'span', 'chat-cmd-label', simMessage(`announcements.${id}`));
      append(row, 'span', 'chat-cmd-hint', translate(`hud.chat.commandHint.${id}`));
      if (isActive) field.setAttribute('aria-activedescendant', row.id);
    }
  }

  private select(index: number): void {
    this.field.value = `!${this.items[index]} `;
    this.hide();
  }
}
