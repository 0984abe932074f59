import { makeElement } from '../../../ui/kit/elements';
import { resolveKnownAbilities } from '../../content/abilities/known';
import { classDefs } from '../../content/classes/classDefs';
import type { PlayerClass } from '../../content/shared/constants';
import { PLAYER_CLASSES } from '../../content/shared/constants';
import { contentTranslation } from '../../language/contentTranslation';
import { registerRelocalizer } from '../../language/page';
import { translate } from '../../language/translate';
import { markSelected } from '../lookEditor/rows';

const HOVER_DELAY_MS = 50;
const LEAVE_DELAY_MS = 100;
/** The abilities shown are the first of those known by this level. */
const TASTE = { level: 4, count: 4 };

/**
 * The icons' painter knows every item, and through them every zone: it comes when the panel opens, not with the
 * start page. The panel can be used without it.
 */
function withIcons(use: (icons: typeof import('./classIcons')) => void): void {
  import('./classIcons').then(use, (error) => console.warn('The class icons could not be loaded', error));
}

function classDetails(playerClass: PlayerClass): HTMLElement[] {
  const { resourceType, armor } = classDefs[playerClass];
  const facts = [
    [translate('classDetails.labels.role'), translate(`classDetails.roles.${playerClass}`)],
    [translate('classDetails.labels.resource'), translate(`classDetails.resources.${resourceType}`)],
    [translate('classDetails.labels.armor'), translate(`classDetails.armor.${armor}`)],
  ];
  const firsts = resolveKnownAbilities(playerClass, TASTE.level)
    .filter(({ def }) => !def.passive)
    .slice(0, TASTE.count);
  const names = firsts.map(({ def }) => contentTranslation({ kind: 'ability', id: def.id, field: 'name' }) ?? def.name);
  const icons = firsts.map(({ def }, i) => {
    const icon = makeElement('img', { class: 'icon', alt: '', title: names[i] });
    withIcons(({ showAbilityIcon }) => showAbilityIcon(icon, def.id));
    return icon;
  });
  return [
    makeElement('h3', {}, translate(`classes.${playerClass}`)),
    makeElement('p', {}, translate(`classDetails.lore.${playerClass}`)),
    makeElement(
      'dl',
      {},
      ...facts.flatMap(([term, text]) => [makeElement('dt', {}, term), makeElement('dd', {}, text)]),
    ),
    makeElement('div', { class: 'first-abilities' }, ...icons, makeElement('span', {}, names.join(', '))),
  ];
}

/** The nine class buttons, and the details of the one that is chosen or under the pointer. */
export class ClassPicker {
  private readonly buttons = new Map(PLAYER_CLASSES.map((playerClass) => [playerClass, this.buildButton(playerClass)]));
  private selected: PlayerClass = 'warrior';
  private drawn: PlayerClass | null = null;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    row: Element,
    private readonly details: Element,
    private readonly onSelect: (playerClass: PlayerClass) => void,
  ) {
    row.replaceChildren(...this.buttons.values());
    registerRelocalizer(details.id, () => {
      this.drawn = null;
      this.renderClassDetails(this.selected);
    });
  }

  select(playerClass: PlayerClass): void {
    this.selected = playerClass;
    for (const [key, button] of this.buttons) markSelected(button, key === playerClass);
    this.renderClassDetails(playerClass);
    this.onSelect(playerClass);
  }

  private buildButton(playerClass: PlayerClass): HTMLButtonElement {
    const key = `classes.${playerClass}` as const;
    const portrait = makeElement('img', { class: 'mini-class-portrait icon', alt: '', decoding: 'async' });
    withIcons(({ showClassCrest }) => showClassCrest(portrait, playerClass));
    const button = makeElement(
      'button',
      { type: 'button', class: 'mini-class has-portrait', 'data-class': playerClass, 'data-visual-class': playerClass },
      portrait,
      makeElement('span', { class: 'mini-class-label', 'data-i18n': key }, translate(key)),
    );
    const later = (delay: number, shown: () => PlayerClass) => () => {
      clearTimeout(this.timer);
      this.timer = setTimeout(() => this.renderClassDetails(shown()), delay);
    };
    const leave = later(LEAVE_DELAY_MS, () => this.selected);
    button.addEventListener('click', () => this.select(playerClass));
    button.addEventListener('focus', () => this.renderClassDetails(playerClass));
    button.addEventListener(
      'mouseenter',
      later(HOVER_DELAY_MS, () => playerClass),
    );
    button.addEventListener('mouseleave', leave);
    button.addEventListener('blur', leave);
    return button;
  }

  private renderClassDetails(playerClass: PlayerClass): void {
    clearTimeout(this.timer);
    if (playerClass !== this.drawn) this.details.replaceChildren(...classDetails(playerClass));
    this.drawn = playerClass;
  }
}
