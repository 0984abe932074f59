import { append, byId, makeElement } from '../kit/elements';
import { applyUiIcons } from '../kit/uiIcons';
import { DIRECTIONS } from './ring/gestureGeometry';

const many = (count: number, make: (index: number) => string): string =>
  Array.from({ length: count }, (_, i) => make(i)).join('');
const button = (attributes: string) => `<button type="button" ${attributes}></button>`;
const petals = (kind: string, inner = '') =>
  DIRECTIONS.slice(1)
    .map(
      (direction) =>
        `<button type="button" class="${kind} action-btn" data-radial-dir="${direction}">${inner}</button>`,
    )
    .join('');

/** In their order on the strip, with what each stands for: a key's action, or one of its own. */
export const STRIP_ITEMS = [
  { id: 'mobile-menu-mount', icon: 'mount' },
  { id: 'mobile-menu-chat', icon: 'chat' },
  { id: 'mobile-menu-map', icon: 'map' },
  { id: 'mobile-menu-bags', icon: 'bags' },
  { id: 'mobile-social', icon: 'friends' },
  { id: 'mobile-quest', icon: 'questlog' },
  { id: 'mobile-menu-char', icon: 'character' },
  { id: 'mobile-menu-spellbook', icon: 'book' },
  { id: 'mobile-menu', icon: 'gear' },
  { id: 'mobile-more', icon: 'more' },
] as const;

/** The layer of controls for thumbs, which a page without them never holds. */
export function buildTouchPage(): void {
  if (document.getElementById('mobile-controls')) return;
  const root = makeElement('div', { id: 'mobile-controls' });
  root.innerHTML = `
    <div id="mobile-move-zone"></div>
    <div id="mobile-move-joystick"><div id="mobile-autorun-target" data-icon="jump"></div><i id="mobile-move-stick"></i></div>
    <div id="mobile-camera-joystick"><i id="mobile-camera-stick" data-icon="eye"></i></div>
    <div id="mobile-action-ring">
      ${button('id="mobile-action-attack" class="action-btn"')}
      ${many(4, (i) => `<button type="button" class="mobile-action-slot action-btn" data-mobile-index="${i}"><i class="slide-marks"></i></button>`)}
      <button type="button" id="mobile-action-page-toggle" data-icon="swap"><span class="mobile-action-page-indicator"></span></button>
      ${button('id="mobile-consumable-seat" class="action-btn"')}
      <button type="button" id="mobile-stance-anchor" class="action-btn"><span class="icon-label"></span></button>
    </div>
    ${button('id="mobile-jump" data-icon="jump"')}
    ${button('id="mobile-interact" data-icon="interact"')}
    ${button('id="mobile-target" data-icon="target"')}
    <div id="mobile-combat-controls"></div>
    <div id="mobile-action-radial" class="mobile-radial">
      ${button('id="mobile-action-radial-cancel" class="mobile-cancel" data-icon="close"')}${petals('mobile-action-petal')}
    </div>
    <div id="mobile-stance-radial" class="mobile-radial">
      ${button('id="mobile-stance-cancel" class="mobile-cancel" data-icon="close"')}
      ${petals('mobile-stance-petal', '<span class="icon-label"></span>')}
    </div>
    <div id="mobile-consumable-strip" class="mobile-strip">
      ${many(6, (i) => `<button type="button" class="mobile-consumable-item action-btn" data-consumable-index="${i}"></button>`)}
      ${button('id="mobile-consumable-cancel" class="mobile-cancel" data-icon="close"')}
    </div>
    <div id="mobile-consumable-caption" class="mobile-caption"><span class="tt-title"></span></div>
    ${button('id="mobile-menu-anchor" data-icon="more"')}
    <div id="mobile-menu-strip" class="mobile-strip">
      ${button('id="mobile-menu-cancel" class="mobile-cancel" data-icon="close"')}
      ${STRIP_ITEMS.map(({ id, icon }) => button(`id="${id}" data-icon="${icon}"`)).join('')}
    </div>
    <div id="mobile-menu-caption" class="mobile-caption"><span class="tt-title"></span></div>
    <div id="quest-strip" class="empty">
      <button type="button" id="quest-strip-main" aria-labelledby="quest-strip-title quest-strip-complete quest-strip-count"
        aria-describedby="quest-strip-objs quest-strip-hint">
        <span id="quest-strip-head"><b id="quest-strip-title"></b><span id="quest-strip-complete"></span>
          <span id="quest-strip-cycle"><i id="quest-strip-prev" data-icon="prev"></i><span id="quest-strip-count"></span><i
            id="quest-strip-next" data-icon="next"></i></span></span>
        <span id="quest-strip-objs">${many(4, () => '<span class="quest-strip-obj"></span>')}<span
          id="quest-strip-more" class="quest-strip-obj"></span></span>
      </button>
      <span id="quest-strip-hint" class="visually-hidden"></span>
    </div>
    <div id="mobile-line-feed" aria-hidden="true"></div>`;
  byId('ui').append(root);
  applyUiIcons(root);
  append(byId('ui'), 'div', '').id = 'mobile-drop-world';
}
