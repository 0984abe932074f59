import '../../game/language/en/auraWindows';
import { contentText } from '../../game/language/contentText';
import { translate } from '../../game/language/translate';
import { iconImageUrl } from '../../icons/images';
import { makeElement } from '../kit/elements';
import { focusByKey } from '../kit/repaint';
import type { OptionsPage, PageContent, PageHost } from '../windows/options/page';
import { optionButton, rangeRow, settingRow, toggleRow } from '../windows/options/rows';
import type { AlertFrame } from './alertFrame';
import type { AuraOverlayFrames } from './auraOverlayFrames';
import './aurasPage.css';
import { type AuraOverlayConfig, OPACITY_RANGE, SIZE_RANGE } from './configStore';
import { PlacementToolbar, procLabel } from './placementToolbar';

const SWITCHES = [
  ['enabled', 'hudChrome.auraOverlay.enabled'],
  ['showIcon', 'hudChrome.auraOverlay.icon'],
  ['showArcs', 'hudChrome.auraOverlay.arcs'],
  ['showGroundRing', 'hudChrome.auraOverlay.groundRing'],
] as const;

/** The page of the game menu with a card for each of the character's alerts. */
export class AurasPage implements OptionsPage {
  readonly titleKey = 'hudChrome.auraOverlay.title';
  readonly wide = 'aura-wide';
  private readonly alerts: AuraOverlayFrames;
  private toolbar: PlacementToolbar | null = null;
  private drawnLoadout = 0;

  constructor(private readonly host: PageHost) {
    this.alerts = host.hud.overlays.procAlerts;
  }

  get isStale(): boolean {
    return this.drawnLoadout !== this.alerts.loadoutRevision;
  }

  draw(): PageContent {
    const { frames, loadoutRevision } = this.alerts;
    this.drawnLoadout = loadoutRevision;
    this.alerts.setPlacement(true);
    if (frames.length === 0) this.closePlacement();
    this.toolbar?.render();
    const className = contentText({ kind: 'class', id: this.host.hud.world().cfg.playerClass, field: 'name' });
    const intro = makeElement(
      'div',
      { class: 'aura-settings-intro' },
      makeElement('b', {}, translate('hudChrome.auraOverlay.currentClass', { class: className })),
      makeElement('p', { class: 'set-note' }, translate('hudChrome.auraOverlay.previewHint')),
    );
    if (frames.length === 0) return { body: [intro, makeElement('p', {}, translate('hudChrome.auraOverlay.noProcs'))] };
    const cards = frames.map((frame, place) => this.card(frame, place));
    return { body: [intro, this.bulkActions(), makeElement('div', { class: 'aura-settings-grid' }, ...cards)] };
  }

  leave(): void {
    this.closePlacement();
    this.alerts.setPlacement(false);
  }

  private bulkActions(): HTMLElement {
    const all = (enabled: boolean) => () => {
      this.alerts.setAll(enabled);
      this.host.redraw();
    };
    const reposition = translate('hudChrome.auraOverlay.reposition');
    return makeElement(
      'div',
      { class: 'aura-bulk-actions' },
      optionButton(translate('hudChrome.auraOverlay.allOn'), 'aura-all-on', 'aura-all-on', all(true)),
      optionButton(translate('hudChrome.auraOverlay.allOff'), 'aura-all-off', 'aura-all-off', all(false)),
      optionButton(reposition, 'aura-setup', 'btn-primary aura-setup-btn', () => this.openPlacement()),
    );
  }

  private card(frame: AlertFrame, place: number): HTMLElement {
    const { alerts, host } = this;
    const { def, config } = frame;
    const patch = (change: Partial<AuraOverlayConfig>) => alerts.patch(frame, change);
    const chip = makeElement(
      'h3',
      { class: `aura-settings-chip aura-overlay-${def.theme}`, style: `--aura-color:${config.color}` },
      makeElement('img', { src: iconImageUrl('ability', def.iconAbilityId), alt: '' }),
      procLabel(def),
    );
    const colorName = translate('hudChrome.auraOverlay.color');
    const color = makeElement('input', { type: 'color', value: config.color, 'aria-label': colorName });
    // No redraw: it would close the picker that is being dragged.
    color.addEventListener('input', () => {
      patch({ color: color.value });
      chip.style.setProperty('--aura-color', color.value);
    });
    const switches = SWITCHES.map(([field, labelKey]) =>
      toggleRow(labelKey, config[field], (on) => {
        patch({ [field]: on });
        host.redraw();
      }),
    );
    const reset = optionButton(translate('hudChrome.auraOverlay.reset'), 'aura-reset', 'aura-reset-btn', () => {
      alerts.reset(frame);
      host.redraw();
    });
    const card = makeElement(
      'section',
      { class: 'aura-settings-card', 'data-proc': def.id, 'aria-label': procLabel(def) },
      chip,
      this.orderRow(frame, place),
      ...switches,
      rangeRow('hudChrome.auraOverlay.opacity', OPACITY_RANGE, config.opacity, (opacity) => patch({ opacity })),
      settingRow('hudChrome.auraOverlay.color', color),
      makeElement('p', { class: 'set-note aura-position-label' }, translate('hudChrome.auraOverlay.icon')),
      rangeRow('hudChrome.auraOverlay.size', SIZE_RANGE, config.scale, (scale) => patch({ scale })),
      reset,
    );
    // Every card has the same controls, and the focus must come back to this card's.
    for (const control of card.querySelectorAll<HTMLElement>('[data-focus-key]')) {
      control.dataset.focusKey += `:${def.id}`;
    }
    return card;
  }

  private orderRow(frame: AlertFrame, place: number): HTMLElement {
    const count = this.alerts.frames.length;
    const button = (direction: number) => {
      const isAtEnd = (at: number) => at + direction < 0 || at + direction >= count;
      const [way, back] = direction < 0 ? ['up', 'down'] : ['down', 'up'];
      const move = () => {
        this.alerts.reorder(frame, direction);
        this.host.redraw();
        focusByKey(this.host.root, `aura-order:${isAtEnd(place + direction) ? back : way}:${frame.def.id}`);
      };
      const classes = `aura-order-btn aura-order-${way}`;
      const control = optionButton(direction < 0 ? '↑' : '↓', `aura-order:${way}`, classes, move, isAtEnd(place));
      control.title = translate('hudChrome.auraOverlay.spellOrder');
      control.setAttribute('aria-label', translate(`hudChrome.auraOverlay.move${direction < 0 ? 'Earlier' : 'Later'}`));
      return control;
    };
    const position = translate('hudChrome.auraOverlay.spellPosition', { position: place + 1, count });
    const name = makeElement('span', { class: 'set-name' }, position);
    return makeElement('div', { class: 'set-row aura-order-row' }, name, button(-1), button(1));
  }

  private openPlacement(): void {
    const { host } = this;
    host.root.classList.add('aura-placement-hidden');
    this.toolbar = new PlacementToolbar(host.hud, () => {
      this.closePlacement();
      host.redraw();
      focusByKey(host.root, 'aura-setup');
    });
  }

  private closePlacement(): void {
    this.toolbar?.close();
    this.toolbar = null;
    this.host.root.classList.remove('aura-placement-hidden');
  }
}
