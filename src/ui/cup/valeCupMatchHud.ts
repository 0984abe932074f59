import '../../game/language/en/cupWindows';
import { formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { makeElement, within } from '../kit/elements';
import { clockText } from '../windows/valecup/valeCupQueueWindow';
import { nationHtml, valeCupFlagHtml } from './cupFlag';
import type { MatchHudView, valeCupMatchModel } from './cupModels';
import { CupPanel } from './cupPanel';

function boardHtml({ nationA, nationB, awayPalette, myTeam }: MatchHudView): string {
  const side = (which: 'A' | 'B', inside: string) =>
    `<div class="vcm-side ${myTeam === which ? 'mine' : ''}">${inside}</div>`;
  return `<div class="vcm-row">${side('A', `${valeCupFlagHtml(nationA, { extra: 'lg' })}<b>${nationHtml(nationA)}</b>`)}
    <div class="vcm-core"><b data-score-a></b>:<b data-score-b></b></div>
    ${side('B', `<b>${nationHtml(nationB)}</b>${valeCupFlagHtml(nationB, { away: awayPalette, extra: 'lg' })}`)}</div>
    <div class="vcm-foot"><time></time><strong></strong></div>`;
}

/** The score, the clock, and what stage the match is in. */
export class ValeCupMatchHud extends CupPanel {
  protected readonly display = 'flex';
  private goals = -1;

  update(view: ReturnType<typeof valeCupMatchModel>): void {
    const { writers } = this.deps;
    if (!view.active) {
      this.hide();
      return;
    }
    const root = this.show(view.sig, (board) => {
      this.goals = -1;
      board.innerHTML = boardHtml(view);
    });
    if (!root) return;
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

  protected create(): HTMLElement {
    return makeElement('div', { id: 'vcup-match-hud', role: 'status', 'aria-live': 'off' });
  }
}
