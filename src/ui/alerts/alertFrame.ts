import { formatNumber } from '../../game/language/format';
import { iconImageUrl } from '../../icons/images';
import { warmIcon } from '../../icons/warming';
import type { DomWriter } from '../kit/createDomWriter';
import { append, makeElement } from '../kit/elements';
import { cssPercent, numberText } from '../kit/frameText';
import type { AuraOverlayConfig } from './configStore';
import type { AuraOverlayDef } from './procDefs';

/** What an alert needs to know of the aura that lights it. */
export interface Lighting {
  remaining: number;
  duration: number;
}

/** Pixels. */
const ICON_RADIUS = 31;
const ICON_RIM = 4;

const percent = (fraction: number) => `${Math.round(fraction * 10_000) / 100}%`;

/** One alert on the screen: its two crescents, its icon and the seconds left. */
export class AlertFrame {
  readonly root = makeElement('div', { class: 'aura-overlay-frame' });
  readonly icon = makeElement('img', { class: 'aura-overlay-icon', alt: '', draggable: 'false' });
  isLit = false;
  private readonly timer: HTMLElement;
  private readonly secondsText = numberText((seconds) => formatNumber(seconds));

  constructor(
    public def: AuraOverlayDef,
    public config: AuraOverlayConfig,
    private readonly writer: DomWriter,
  ) {
    this.root.classList.add(`aura-overlay-${def.theme}`);
    this.root.dataset.proc = def.id;
    const shell = append(this.root, 'div', 'aura-overlay-arcs-shell');
    for (const side of ['left', 'right']) append(shell, 'i', `aura-overlay-arc aura-overlay-arc-${side}`);
    this.root.append(this.icon);
    this.timer = append(this.root, 'span', 'aura-overlay-timer');
  }

  /** The picture may change with what the character learns. */
  show(def: AuraOverlayDef): void {
    this.def = def;
    const showIcon = () => this.writer.setAttr(this.icon, 'src', iconImageUrl('ability', this.def.iconAbilityId));
    const painting = warmIcon('ability', def.iconAbilityId);
    if (painting) painting.then(showIcon, showIcon);
    else showIcon();
  }

  apply(config: AuraOverlayConfig, crescentBlockScale: number): void {
    const { root, writer } = this;
    this.config = config;
    writer.toggleClass(root, 'disabled', !config.enabled);
    writer.toggleClass(root, 'hide-icon', !config.showIcon);
    writer.toggleClass(root, 'hide-arcs', !config.showArcs);
    writer.setStyleProp(root, '--aura-icon-x', percent(config.iconPosX));
    writer.setStyleProp(root, '--aura-icon-y', percent(config.iconPosY));
    writer.setStyleProp(root, '--aura-icon-half', `${ICON_RADIUS * config.scale + ICON_RIM}px`);
    writer.setStyleProp(root, '--aura-opacity', String(config.opacity));
    writer.setStyleProp(root, '--aura-icon-scale', String(config.scale));
    writer.setStyleProp(root, '--aura-arcs-scale', String(config.arcsScale * crescentBlockScale));
    writer.setStyleProp(root, '--aura-color', config.color);
  }

  paint(aura: Lighting | undefined): void {
    const { timer, writer } = this;
    const timed = aura !== undefined && Number.isFinite(aura.remaining) && aura.duration > 0;
    this.isLit = aura !== undefined;
    writer.toggleClass(this.root, 'active', this.isLit);
    writer.setText(timer, timed ? this.secondsText(Math.ceil(Math.max(0, aura.remaining))) : '');
    writer.setStyleProp(timer, '--aura-remaining-ratio', cssPercent(timed ? aura.remaining / aura.duration : 0));
  }
}
