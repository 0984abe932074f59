import '../../../game/language/en/touchControls';
import { soundEffects } from '../../../game/audio/soundEffects';
import { contentText } from '../../../game/language/contentText';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { slotIconCss } from '../../bars/actionBarPainter';
import { RING_BUTTONS, RING_PAGES, ringSlot } from '../../bars/ringSlots';
import type { BarAction, HudServices } from '../../hud/services';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint } from '../../kit/repaint';
import { uiIconHtml } from '../../kit/uiIcons';
import { itemDisplayName } from '../../tooltips/itemParts';
import { titleBarHtml } from '../../windows/goodsWindow';
import { PlainWindow } from '../../windows/plainWindow';
import { barDragStep, type EditorSelection } from './barDragStep';
import { DIRECTIONS, type Direction } from './gestureGeometry';
import './barEditor.css';

const times = (count: number, html: (index: number) => string) =>
  Array.from({ length: count }, (_, i) => html(i)).join('');
const directionName = (direction: Direction) =>
  translate(direction === 'center' ? 'hudChrome.barEditor.center' : `hudChrome.mobile.${direction}`);

function nameOf({ type, id }: BarAction): string {
  return type === 'item' ? itemDisplayName(id) : contentText({ kind: 'ability', id, field: 'name' });
}

const iconHtml = ({ type, id }: BarAction) =>
  `<span class="icon-label" style="background-image:${escapeHtml(slotIconCss(type, id))}"></span>`;

/** All slots as the ring shows them, for who can't drag from bar to bar. It edits the bar of the form he is in. */
export class BarEditor extends PlainWindow {
  private selection: EditorSelection = null;
  private page = 0;
  private painted = '';

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    delegate(root, 'click', '[data-slot]', ({ dataset }) => this.tapSlot(Number(dataset.slot)));
    delegate(root, 'click', '[data-ability]', ({ dataset }) => {
      const abilityId = dataset.ability ?? '';
      const again = this.selection?.kind === 'ability' && this.selection.abilityId === abilityId;
      this.arm(again ? null : { kind: 'ability', abilityId });
    });
    delegate(root, 'click', '[data-clear]', () =>
      this.arm(this.selection?.kind === 'clear' ? null : { kind: 'clear' }),
    );
    delegate(root, 'click', '[data-page]', ({ dataset }) => {
      this.page = Number(dataset.page);
      soundEffects.click();
      this.render();
    });
  }

  refreshIfChanged(): void {
    if (this.signature() !== this.painted) this.render();
  }

  protected begin(): void {
    this.selection = null;
    this.render();
  }

  render(): void {
    this.painted = this.signature();
    setDialogA11y(this.root, { label: translate('hudChrome.barEditor.title') });
    const pages = times(
      RING_PAGES,
      (page) => `<button type="button" role="tab" data-page="${page}" data-focus-key="page${page}"
        aria-selected="${page === this.page}">${textHtml('hudChrome.barEditor.page', { page: page + 1 })}</button>`,
    );
    const isClearing = this.selection?.kind === 'clear';
    repaint(
      this.root,
      `${titleBarHtml(`<span>${textHtml('hudChrome.barEditor.title')}</span>`, translate('hudChrome.barEditor.close'))}
      <p class="be-hint" role="status">${escapeHtml(this.hint())}</p>
      <div class="be-body">
        <div class="be-slots" data-scroll>
          <div class="be-tools"><div class="tab-strip" role="tablist">${pages}</div>
            <button type="button" class="btn be-clear" data-clear data-focus-key="clear" aria-pressed="${isClearing}">${uiIconHtml(
              'trash',
            )}${textHtml('hudChrome.barEditor.clearTool')}</button></div>
          <div class="be-crosses">${times(RING_BUTTONS, (button) => this.crossHtml(button))}</div>
        </div>
        <div class="be-abilities" data-scroll role="group" aria-label="${textHtml('hudChrome.barEditor.abilities')}">
          ${this.abilitiesHtml()}
        </div>
      </div>`,
    );
  }

  private get isLocked(): boolean {
    return this.hud.settings.get('lockActionBars');
  }

  private actionAt(slot: number): BarAction | null {
    return this.hud.actionBars.actions[slot - 1] ?? null;
  }

  private signature(): string {
    const { hud } = this;
    return JSON.stringify([
      hud.actionBars.actions,
      hud.world().known.map(({ def }) => def.id),
      this.selection,
      this.isLocked,
    ]);
  }

  private hint(): string {
    const { selection } = this;
    if (this.isLocked) return translate('hudChrome.barEditor.locked');
    if (!selection) return translate('hudChrome.barEditor.idle');
    if (selection.kind === 'clear') return translate('hudChrome.barEditor.clear');
    if (selection.kind === 'ability')
      return translate('hudChrome.barEditor.place', { name: nameOf({ type: 'ability', id: selection.abilityId }) });
    const action = this.actionAt(selection.slot);
    return translate('hudChrome.barEditor.swap', { name: action ? nameOf(action) : '' });
  }

  /** One button of the ring: its middle, and what lies round it. */
  private crossHtml(button: number): string {
    const cells = DIRECTIONS.map((direction, index) => {
      const slot = ringSlot(this.page, button, index);
      if (slot === null) return `<span class="be-none" data-at="${direction}"></span>`;
      const action = this.actionAt(slot);
      const label = translate('hudChrome.barEditor.slotAria', {
        button: translate('hudChrome.barEditor.button', { button: button + 1 }),
        direction: directionName(direction),
        name: action ? nameOf(action) : translate('hudChrome.barEditor.emptySlot'),
      });
      const picked = this.selection?.kind === 'slot' && this.selection.slot === slot;
      return `<button type="button" class="action-btn${action ? '' : ' empty'}" data-slot="${slot}" data-at="${direction}"
        data-focus-key="slot${slot}" aria-pressed="${picked}" aria-label="${escapeHtml(label)}">${
          action ? iconHtml(action) : ''
        }</button>`;
    });
    return `<div class="be-cross">${cells.join('')}</div>`;
  }

  private abilitiesHtml(): string {
    const { selection, hud } = this;
    const { actionBars } = hud;
    return hud
      .world()
      .known.map(({ def }): BarAction => ({ type: 'ability', id: def.id }))
      .filter((action) => actionBars.isAssignableAction(action))
      .map((action) => {
        const armed = selection?.kind === 'ability' && selection.abilityId === action.id;
        const onBar = actionBars.hasAbility(action.id) ? ' on-bar' : '';
        return `<button type="button" class="be-ability${onBar}" data-ability="${action.id}" data-focus-key="${action.id}"
          aria-pressed="${armed}"><span class="icon">${iconHtml(action)}</span>${escapeHtml(nameOf(action))}</button>`;
      })
      .join('');
  }

  private arm(selection: EditorSelection): void {
    if (this.refuses()) return;
    soundEffects.click();
    this.selection = selection;
    this.render();
  }

  private tapSlot(slot: number): void {
    if (this.refuses()) return;
    const { actionBars } = this.hud;
    const step = barDragStep(
      this.selection,
      { slot, inRange: slot >= 1 && slot <= actionBars.actions.length },
      this.actionAt(slot) !== null,
    );
    this.selection = step.selection;
    if (step.kind === 'place') actionBars.putAt(step.slot, { type: 'ability', id: step.abilityId });
    else if (step.kind === 'swap') actionBars.putAt(step.to, this.actionAt(step.from));
    else if (step.kind === 'clear') actionBars.putAt(step.slot, null);
    if (step.kind !== 'idle') soundEffects.click();
    this.render();
  }

  private refuses(): boolean {
    if (this.isLocked) this.hud.showError(translate('hudChrome.barEditor.locked'));
    return this.isLocked;
  }
}
