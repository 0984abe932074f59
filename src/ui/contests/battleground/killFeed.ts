import '../../../game/language/en/contestWindows';
import { escapeHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { WorldEventOf } from '../../../game/sim/world/worldEvent';
import { makeElement } from '../../kit/elements';
import { uiIconHtml } from '../../kit/uiIcons';
import { TEAM_CLASSES } from './fieldModels';
import './battleground.css';

export type KillFeedLine = Pick<WorldEventOf<'bgKill'>, 'killerName' | 'killerTeam' | 'victimName' | 'victimTeam'>;

const MOST_LINES = 5;
const LINE_SECONDS = 6;
/** They stand where a translation puts the names, which may hold anything. */
const [KILLER, VICTIM] = ['\u0001', '\u0002'];
const NAMES = new RegExp(`([${KILLER}${VICTIM}])`);

const sideOf = (team: 0 | 1 | null): string => (team === null ? 'plain' : (TEAM_CLASSES[team] ?? 'plain'));

export function killLineHtml({ killerName, killerTeam, victimName, victimTeam }: KillFeedLine): string {
  const text = killerName
    ? translate('hudChrome.bg.killFeed', { killer: KILLER, victim: VICTIM })
    : translate('hudChrome.bg.killFeedFallen', { victim: VICTIM });
  const name = (who: string, team: 0 | 1 | null) => `<b class="${sideOf(team)}">${escapeHtml(who)}</b>`;
  const pieces = text.split(NAMES).map((piece) => {
    if (piece === KILLER) return name(killerName ?? '', killerTeam);
    return piece === VICTIM ? name(victimName, victimTeam) : piece && `<span>${escapeHtml(piece)}</span>`;
  });
  return `<div class="bg-kill ${sideOf(killerTeam)}">${uiIconHtml('arena')}${pieces.join('')}</div>`;
}

export class BattlegroundKillFeed {
  private lines: (KillFeedLine & { at: number })[] = [];
  private root: HTMLElement | null = null;

  constructor(private readonly layer: () => HTMLElement | null) {}

  /** Times are seconds. */
  push(line: KillFeedLine, at: number): void {
    this.lines = [...this.lines, { ...line, at }].slice(-MOST_LINES);
    this.paint();
  }

  update(now: number): void {
    if (this.lines.length === 0 || now - this.lines[0].at < LINE_SECONDS) return;
    this.lines = this.lines.filter(({ at }) => now - at < LINE_SECONDS);
    this.paint();
  }

  clear(): void {
    if (this.lines.length === 0) return;
    this.lines = [];
    this.paint();
  }

  relocalize(): void {
    this.paint();
  }

  private paint(): void {
    const layer = this.layer();
    if (!this.root && layer) {
      this.root = makeElement('div', { id: 'bg-killfeed', 'aria-hidden': 'true' });
      layer.append(this.root);
    }
    if (this.root) this.root.innerHTML = this.lines.map(killLineHtml).join('');
  }
}
