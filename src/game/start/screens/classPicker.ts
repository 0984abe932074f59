import { makeElement } from '../../../ui/kit/elements';
import { registerRelocalizer } from '../../language/page';
import { translate } from '../../language/translate';
import type { GameProfile } from '../../sim/world/worldContext';
import { markSelected } from '../lookEditor/rows';
import type { ClassCatalog, ClassChoice } from './classCatalog';
import { withIcons } from './classDetails';
import { classicClasses } from './classicClasses';

const HOVER_DELAY_MS = 50;
const LEAVE_DELAY_MS = 100;

/** The class buttons, and the details of the one that is chosen or under the pointer. */
export class ClassPicker {
  private catalog = classicClasses;
  private buttons: HTMLButtonElement[] = [];
  private selected = this.catalog.choices[0];
  private drawn: ClassChoice | null = null;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly row: Element,
    private readonly details: HTMLElement,
    private readonly onSelect: (choice: ClassChoice) => void,
  ) {
    registerRelocalizer(details.id, () => {
      this.drawn = null;
      this.renderClassDetails(this.selected);
    });
  }

  get profile(): GameProfile {
    return this.catalog.profile;
  }

  /** With the first class chosen. */
  offer(catalog: ClassCatalog): void {
    this.catalog = catalog;
    this.drawn = null;
    this.buttons = catalog.choices.map((choice) => this.buildButton(choice));
    this.row.replaceChildren(...this.buttons);
    this.select(catalog.choices[0]);
  }

  private select(choice: ClassChoice): void {
    this.selected = choice;
    for (const button of this.buttons) markSelected(button, button.dataset.class === choice.key);
    this.renderClassDetails(choice);
    this.onSelect(choice);
  }

  private buildButton(choice: ClassChoice): HTMLButtonElement {
    const { key, name, visualClass } = choice;
    const portrait = makeElement('img', { class: 'mini-class-portrait icon', alt: '', decoding: 'async' });
    withIcons(({ showClassCrest }) => showClassCrest(portrait, visualClass));
    const button = makeElement(
      'button',
      { type: 'button', class: 'mini-class has-portrait', 'data-class': key, 'data-visual-class': visualClass },
      portrait,
      makeElement('span', { class: 'mini-class-label', 'data-i18n': name }, translate(name)),
    );
    const later = (delay: number, shown: () => ClassChoice) => () => {
      clearTimeout(this.timer);
      this.timer = setTimeout(() => this.renderClassDetails(shown()), delay);
    };
    const leave = later(LEAVE_DELAY_MS, () => this.selected);
    button.addEventListener('click', () => this.select(choice));
    button.addEventListener('focus', () => this.renderClassDetails(choice));
    button.addEventListener(
      'mouseenter',
      later(HOVER_DELAY_MS, () => choice),
    );
    button.addEventListener('mouseleave', leave);
    button.addEventListener('blur', leave);
    return button;
  }

  private renderClassDetails(choice: ClassChoice): void {
    clearTimeout(this.timer);
    // The pointer may have left a button that has gone since.
    if (choice !== this.drawn && this.catalog.choices.includes(choice))
      this.catalog.renderDetails(this.details, choice.key);
    this.drawn = choice;
  }
}
