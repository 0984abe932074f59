import { own } from '../../game/content/shared/records';
import { mobTemplates } from '../../game/content/zones/allMobs';
import { contentText } from '../../game/language/contentText';
import { escapeHtml, formatNumber, textHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { RaidLockout } from '../../game/sim/world/views';
import type { HudOverlay } from '../hud/services';
import { byId, makeElement } from '../kit/elements';
import { addBadge, type IndicatorHost, showBadge } from './badge';

const HEROIC = ':heroic';
const MINUTE_MS = 60_000;

/** By its two largest units, each rounded down. */
export function formatLockoutDuration(ms: number): string {
  const minutes = Math.floor(ms / MINUTE_MS);
  const hours = Math.floor(minutes / 60);
  const plain = (count: number) => formatNumber(count, { useGrouping: false });
  const values = { d: plain(Math.floor(hours / 24)), h: plain(hours % 24), m: plain(minutes % 60) };
  const kind = hours >= 24 ? 'daysHours' : hours >= 1 ? 'hoursMinutes' : minutes >= 1 ? 'minutes' : 'lessThanMinute';
  return translate(`hudChrome.raidLockout.${kind}`, values);
}

function raidName(id: string): string {
  if (own(mobTemplates, id)) return contentText({ kind: 'mob', id, field: 'name' });
  const heroic = id.endsWith(HEROIC);
  const name = contentText({ kind: 'dungeon', id: heroic ? id.slice(0, -HEROIC.length) : id, field: 'name' });
  return heroic ? translate('hudChrome.raidLockout.heroicName', { name }) : name;
}

const isRunning = ({ msRemaining }: RaidLockout) => msRemaining > 0;

function raidLockoutPanelView(lockouts: readonly RaidLockout[]): string {
  const rows = lockouts
    .filter(isRunning)
    .sort((a, b) => a.msRemaining - b.msRemaining || a.id.localeCompare(b.id))
    .map(
      ({ id, msRemaining }) =>
        `<li><span>${escapeHtml(raidName(id))}</span><b>${escapeHtml(formatLockoutDuration(msRemaining))}</b></li>`,
    );
  const list = rows.length > 0 ? `<ul>${rows.join('')}</ul>` : textHtml('hudChrome.raidLockout.allReady');
  return `<h3 class="section">${textHtml('hudChrome.raidLockout.title')}</h3>${list}`;
}

/** The padlock under the minimap, and the list of bosses and dungeons that must wait for their reset. */
export class RaidLockouts implements HudOverlay {
  private readonly panel = makeElement('div', { id: 'raid-lockout-panel', class: 'panel', hidden: '' });
  private readonly button: HTMLElement;
  private isOpen = false;
  private shownHtml = '';

  constructor(private readonly hud: IndicatorHost) {
    const title = () => translate('hudChrome.raidLockout.title');
    this.button = addBadge(hud, 'raid-lockout', 'lock', title, () => this.setOpen(!this.isOpen));
    this.button.setAttribute('aria-controls', this.panel.id);
    byId('minimap-badges').append(this.panel);
  }

  everyQuarter(): void {
    const { hud, isOpen } = this;
    const lockouts = hud.world().raidLockouts();
    showBadge(hud, this.button, isOpen || lockouts.some(isRunning) ? translate('hudChrome.raidLockout.title') : null);
    hud.writer.setAttr(this.button, 'aria-expanded', isOpen ? 'true' : 'false');
    const html = isOpen ? raidLockoutPanelView(lockouts) : '';
    if (html === this.shownHtml) return;
    this.panel.innerHTML = this.shownHtml = html;
    this.panel.hidden = !isOpen;
  }

  dismiss(): boolean {
    if (!this.isOpen) return false;
    this.setOpen(false);
    return true;
  }

  private setOpen(open: boolean): void {
    this.isOpen = open;
    this.everyQuarter();
  }
}
