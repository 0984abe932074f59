import { classDefs } from '../../game/content/classes/classDefs';
import { contentText } from '../../game/language/contentText';
import { escapeHtml, formatNumber, textHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { ArenaMatchView } from '../../game/sim/world/views';
import type { HudOverlay, HudServices } from '../hud/services';
import { byId, makeElement } from '../kit/elements';
import { uiIconHtml } from '../kit/uiIcons';

function teamsHtml({ allies, enemies }: ArenaMatchView): string {
  const team = (side: string, names: string[]) =>
    `<div class="as-team ${side}"><span class="as-names">${escapeHtml(names.join(' - '))}</span></div>`;
  const ours = [translate('hud.core.you'), ...allies.map(({ name }) => name)];
  const theirs = enemies.map(({ name }) => name);
  const versus = textHtml('hud.arena.vsLine', { name: '' }).trim();
  return `<div class="as-teams">${team('allies', ours)}<div class="as-mid">${versus}</div>${team('enemies', theirs)}</div>`;
}

function opponentHtml({ oppName, oppClass, oppLevel }: ArenaMatchView): string {
  const known = Object.hasOwn(classDefs, oppClass);
  const className = known ? contentText({ kind: 'class', id: oppClass, field: 'name' }) : oppClass;
  const rank = textHtml('hud.arena.levelClass', { level: formatNumber(oppLevel), className });
  const versus = textHtml('hud.arena.vsLine', { name: oppName });
  return `<div class="as-vs">${uiIconHtml('arena')}${versus}<small class="muted">${rank}</small></div>`;
}

function stripHtml(match: ArenaMatchView): string {
  const stage = match.state === 'over' ? 'Returning' : match.state === 'countdown' ? 'Countdown' : 'Fight';
  const timer = textHtml(`hud.arena.status${stage}`, { seconds: formatNumber(Math.round(match.returnIn ?? 0)) });
  return `${match.format === '2v2' ? teamsHtml(match) : opponentHtml(match)}<div class="as-timer">${timer}</div>`;
}

/** Under the compass during a match: against whom, and how far it has come. */
export class ArenaStrip implements HudOverlay {
  private readonly root = makeElement('div', { id: 'arena-status', class: 'panel', role: 'status', hidden: '' });
  private shownHtml = '';

  constructor(private readonly hud: Pick<HudServices, 'world'>) {
    byId('ui').append(this.root);
  }

  everyQuarter(): void {
    const match = this.hud.world().arenaInfo?.match;
    // These have a display of their own for as long as they are fought.
    const hasOwnDisplay = match?.devu || (match?.fiesta && match.state === 'active');
    const html = match && (!hasOwnDisplay || match.state === 'over') ? stripHtml(match) : '';
    if (html === this.shownHtml) return;
    this.root.innerHTML = this.shownHtml = html;
    this.root.hidden = html === '';
  }
}
