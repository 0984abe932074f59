import { formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { makeElement, within } from '../kit/elements';
import { clockText } from '../windows/valecup/valeCupQueueWindow';
import { nationHtml, valeCupFlagHtml } from './cupFlag';
import type { MatchHudView, valeCupMatchModel } from './cupModels';
import type { OverlayDeps } from './valeCupBriefing';

function boardHtml({ nationA, nationB, awayPalette, myTeam }: MatchHudView): string {
  const side = (which: 'A' | 'B', inside: string) =>
    `<div class="vcm-side ${myTeam === which ? 'mine' : ''}">${inside}</div>`;
  return `<div class="vcm-row">${side('A', `${valeCupFlagHtml(nationA, { extra: 'lg' })}<b>${nationHtml(nationA)}</b>`)}
    <div class="vcm-core"><b data-score-a></b>:<b data-score-b></b></div>
    ${side('B', `<b>${nationHtml(nationB)}</b>${valeCupFlagHtml(nationB, { away: awayPalette, extra: 'lg' })}`)}</div>
    <div class="vcm-foot"><time></time><strong></strong></div>`;
}

/** The score, the clock, and what stage the match is in. */
export class ValeCupMatchHud {
  private root: HTMLElement | null = null;
  private lastSig = '';
  private goals = -1;
  private isShown = false;

  constructor(private readonly deps: OverlayDeps) {}

  update(view: ReturnType<typeof valeCupMatchModel>): void {
    const { writers } = this.deps;
    if (this.isShown !== view.active) {
      this.isShown = view.active;
      document.body.classList.toggle('in-cup-match', view.active);
    }
    if (!view.active) {
      if (this.root) writers.setDisplay(this.root, 'none');
      this.lastSig = view.sig;
      return;
    }
    const root = this.element();
    if (!root) return;
    writers.setDisplay(root, 'flex');
    if (view.sig !== this.lastSig) {
      this.lastSig = view.sig;
      this.goals = -1;
      root.innerHTML = boardHtml(view);
    }
    writers.setText(within(root, '[data-score-a]'), formatNumber(view.scoreA));
    writers.setText(within(root, '[data-score-b]'), formatNumber(view.scoreB));
    writers.setText(within(root, 'time'), clockText(view));
    const phase = this.phaseText(view);
    const line = within(root, 'strong');
    writers.setText(line, phase);
    writers.setDisplay(line, phase ? '' : 'none');
    const goals = view.scoreA + view.scoreB;
    if (this.goals >= 0 && goals > this.goals)
      root.animate({ scale: [1.16, 1] }, { duration: 500, easing: 'ease-out' });
    this.goals = goals;
  }

  phaseText({ phase, countdown, golden, returnIn }: MatchHudView): string {
    if (phase === 'countdown') return translate('hudChrome.vcup.phaseCountdown', { seconds: countdown });
    if (phase === 'goal') return translate('hudChrome.vcup.phaseGoal');
    if (phase === 'over') {
      const over = translate('hudChrome.vcup.phaseOver');
      return returnIn > 0 ? `${over} · ${translate('hudChrome.vcup.returnIn', { seconds: returnIn })}` : over;
    }
    return golden || phase === 'golden' ? translate('hudChrome.vcup.phaseGolden') : '';
  }

  relocalize(): void {
    this.lastSig = '';
  }

  private element(): HTMLElement | null {
    const layer = this.deps.layer();
    if (this.root || !layer) return this.root;
    this.root = makeElement('div', { id: 'vcup-match-hud', role: 'status', 'aria-live': 'off' });
    layer.append(this.root);
    return this.root;
  }
}
