import { bindTouchTap } from '../../game/input/touch/tapBinders';
import { escapeHtml } from '../../game/language/format';
import type { HudServices } from '../hud/services';
import { byId, makeElement } from '../kit/elements';
import { type UiIconName, uiIconHtml } from '../kit/uiIcons';
import './indicators.css';

export type IndicatorHost = Pick<
  HudServices,
  'world' | 'writer' | 'settings' | 'attachTooltip' | 'answersTo' | 'isOpen' | 'toggleWindow'
>;

/** A round button in the row under the minimap, hidden until there is something to tell. */
export function addBadge(hud: IndicatorHost, id: string, icon: UiIconName, tip: () => string, act: () => void) {
  const badge = makeElement('button', { type: 'button', id, class: 'minimap-badge', hidden: '' });
  badge.innerHTML = uiIconHtml(icon);
  bindTouchTap(badge, act);
  hud.attachTooltip(badge, () => `<div class="tt-sub">${escapeHtml(tip())}</div>`);
  return byId('minimap-badges').appendChild(badge);
}

/** Shows it under that name, or hides it without one. */
export function showBadge({ writer }: IndicatorHost, badge: HTMLElement, name: string | null): void {
  writer.setAttr(badge, 'hidden', name === null ? '' : null);
  writer.setAttr(badge, 'aria-label', name);
}
