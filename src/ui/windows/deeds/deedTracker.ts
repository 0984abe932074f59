import { deedTable } from '../../../game/content/deeds/deedTable';
import { own } from '../../../game/content/shared/records';
import { contentText } from '../../../game/language/contentText';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import type { HudOverlay, HudServices } from '../../hud/services';
import { byId, makeElement, releaseFocusAfterClick } from '../../kit/elements';
import { deedCriteriaProgress } from './deedsBook';
import { readWatchList } from './watchList';
import './deeds.css';

/** The deeds that one watches, at the edge of the picture. */
export class DeedTracker implements HudOverlay {
  private readonly root = makeElement('div', { id: 'deed-tracker', class: 'on-world', hidden: '' });
  private shown = '';

  constructor(private readonly hud: HudServices) {
    byId('right-tracker-stack').append(this.root);
    releaseFocusAfterClick(this.root);
    this.root.addEventListener('click', () => hud.withWindow('deeds', (book) => book.open()));
  }

  everySecond(): void {
    const { deedsEarned, deedStats } = this.hud.world();
    const lines = readWatchList(this.hud.world()).flatMap((id) => {
      const deed = own(deedTable, id);
      return deed && !deedsEarned.has(id) ? [lineHtml(id, deedCriteriaProgress(deed.trigger, deedStats))] : [];
    });
    const html =
      lines.length === 0
        ? ''
        : `<button type="button" class="dt-header section" title="${textHtml('hudChrome.deeds.openBookHint')}">${textHtml('hudChrome.deeds.trackerLabel')}</button><div class="dt-list" id="deed-watch-list">${lines.join('')}</div>`;
    if (html === this.shown) return;
    this.root.innerHTML = this.shown = html;
    this.root.hidden = html === '';
  }

  relocalize(): void {
    this.shown = '';
    this.everySecond();
  }
}

function lineHtml(id: string, made: ReturnType<typeof deedCriteriaProgress>): string {
  const name = escapeHtml(contentText({ kind: 'deed', id, field: 'name' }));
  if (!made) return `<div class="dt-line"><span class="dt-name">${name}</span></div>`;
  const words = { current: formatNumber(made.current), target: formatNumber(made.target) };
  return `<div class="dt-line"><span class="dt-name">${name}</span><span class="dt-count">${textHtml('hudChrome.deeds.progressText', words)}</span>
    <span class="deed-bar" aria-hidden="true"><i style="width:${Math.round((100 * made.current) / made.target)}%"></i></span></div>`;
}
