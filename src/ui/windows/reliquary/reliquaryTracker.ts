import { collectionCompletion, relicPagesById } from '../../../game/content/deeds/relics';
import { escapeHtml, textHtml } from '../../../game/language/format';
import type { HudOverlay, HudServices } from '../../hud/services';
import { byId, makeElement, releaseFocusAfterClick } from '../../kit/elements';
import { readPins } from './pins';
import { relicOwnershipIn } from './relicOwnership';

/** The pinned pages, at the edge of the picture. */
export class ReliquaryTracker implements HudOverlay {
  private readonly root = makeElement('div', { id: 'reliquary-tracker', class: 'on-world', hidden: '' });
  private shown = '';

  constructor(private readonly hud: HudServices) {
    byId('right-tracker-stack').append(this.root);
    releaseFocusAfterClick(this.root);
    this.root.addEventListener('click', () => hud.withWindow('reliquary', (window) => window.open()));
  }

  everySecond(): void {
    const world = this.hud.world();
    const pins = this.hud.settings.get('showReliquaryTracker') ? readPins(world) : [];
    const view = pins.length > 0 ? relicOwnershipIn(world) : null;
    const lines = pins.map((id) => {
      const page = relicPagesById[id];
      const { owned, total } = view ? collectionCompletion(view, [page]) : { owned: 0, total: 0 };
      return `<div class="dt-line"><span class="dt-name">${escapeHtml(page.name)}</span><span class="dt-count">${textHtml('hudChrome.reliquary.progressText', { owned, total })}</span></div>`;
    });
    const html =
      lines.length === 0
        ? ''
        : `<button type="button" class="dt-header section" title="${textHtml('hudChrome.reliquary.openHint')}">${textHtml('hudChrome.reliquary.trackerLabel')}</button>${lines.join('')}`;
    if (html === this.shown) return;
    this.root.innerHTML = this.shown = html;
    this.root.hidden = html === '';
  }

  relocalize(): void {
    this.shown = '';
    this.everySecond();
  }
}
