import { clamp } from '../../content/shared/formulas';

interface ListMenuParts {
  trigger: HTMLElement;
  /** Its `[role=option]` elements may come and go. */
  list: HTMLElement;
  onChoose(option: HTMLElement): void;
  onOpen?(): void;
}

/** A button that drops a list of options, for mouse and keyboard alike. */
export class ListMenu {
  constructor(private readonly parts: ListMenuParts) {
    const { trigger, list } = parts;
    const keys: Record<string, () => void> = {
      ArrowDown: () => this.activate(this.active + 1),
      ArrowUp: () => this.activate(this.active - 1),
      Home: () => this.activate(0),
      End: () => this.activate(this.options.length - 1),
      Enter: () => this.choose(this.options[Math.max(0, this.active)]),
      ' ': () => this.choose(this.options[Math.max(0, this.active)]),
      Escape: () => this.close(),
    };
    list.tabIndex = -1;
    list.addEventListener('keydown', (event) => {
      if (event.key === 'Tab') this.close(false);
      if (!Object.hasOwn(keys, event.key)) return;
      event.preventDefault();
      keys[event.key]();
    });
    list.addEventListener('click', ({ target }) =>
      this.choose(this.options.find((option) => option.contains(target as Node))),
    );
    trigger.addEventListener('click', () => (this.isOpen ? this.close() : this.open()));
    document.addEventListener('pointerdown', ({ target }) => {
      if (![trigger, list].some((part) => part.contains(target as Node))) this.close(false);
    });
  }

  get isOpen(): boolean {
    return !this.parts.list.hidden;
  }

  /** Also after the options were drawn anew. */
  activateSelected(): void {
    this.activate(this.options.findIndex((option) => option.getAttribute('aria-selected') === 'true'));
  }

  private get options(): HTMLElement[] {
    return [...this.parts.list.querySelectorAll<HTMLElement>('[role=option]')];
  }

  private get active(): number {
    return this.options.findIndex((option) => option.classList.contains('is-active'));
  }

  private activate(index: number): void {
    const { options } = this;
    const active = options[clamp(index, 0, options.length - 1)];
    for (const option of options) option.classList.toggle('is-active', option === active);
    (active ?? this.parts.list).focus();
  }

  private open(): void {
    this.parts.list.hidden = false;
    this.parts.trigger.setAttribute('aria-expanded', 'true');
    this.parts.onOpen?.();
    this.activateSelected();
  }

  private close(refocus = true): void {
    this.parts.list.hidden = true;
    this.parts.trigger.setAttribute('aria-expanded', 'false');
    if (refocus) this.parts.trigger.focus();
  }

  private choose(option: HTMLElement | undefined): void {
    if (!option) return;
    this.close();
    this.parts.onChoose(option);
  }
}
