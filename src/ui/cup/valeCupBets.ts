import '../../game/language/en/cupWindows';
import { soundEffects } from '../../game/audio/soundEffects';
import { CUP_LARGEST_STAKE } from '../../game/content/contests/vcup';
import { escapeHtml, formatMoney, formatNumber, formatPercent, textHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { CupSide } from '../../game/sim/world/views';
import { makeElement, within } from '../kit/elements';
import { wireNumberFields } from '../kit/numberFields';
import { delegate } from '../kit/repaint';
import { uiIconHtml } from '../kit/uiIcons';
import { coinFieldsHtml, coinsIn } from '../windows/coinFields';
import { nationHtml, valeCupFlagHtml } from './cupFlag';
import type { RosterSide, SpectatorView, valeCupSpectatorModel } from './cupModels';
import { CupPanel, type OverlayDeps } from './cupPanel';

const FIRST_STAKE = 100; // copper

const sideHtml = (nation: SpectatorView['nationA'], rows: RosterSide, side: CupSide, away: boolean) => {
  const players = rows.map(
    ({ name, role }) => `<li>${escapeHtml(name)} <i>${textHtml(`hudChrome.vcup.role.${role}.name`)}</i></li>`,
  );
  const team = translate(`hudChrome.vcup.nation.${nation}`);
  return `<div class="vcbet-side">${valeCupFlagHtml(nation, { away, extra: 'lg' })}<b>${nationHtml(nation)}</b>
    <ul>${players.join('')}</ul><p><span data-pool-${side}></span> · ${textHtml('hudChrome.vcup.bet.oddsLabel')} <b data-odds-${side}></b></p>
    <button type="button" class="btn" data-back="${side}">${textHtml('hudChrome.vcup.bet.back', { team })}</button></div>`;
};

function panelHtml({ nationA, nationB, teamA, teamB, awayPalette }: SpectatorView): string {
  return `<header><h3>${uiIconHtml('ball')}${textHtml('hudChrome.vcup.bet.title')}</h3><span data-closes></span>
      <button type="button" data-fold aria-expanded="true">${uiIconHtml('chevron')}</button></header>
    <div class="vcbet-split" role="img" aria-label="${textHtml('hudChrome.vcup.bet.splitAria')}"><i></i><span data-pct-a></span><span data-pct-b></span></div>
    <div class="vcbet-body"><div class="vcbet-sides">${sideHtml(nationA, teamA, 'A', false)}${sideHtml(nationB, teamB, 'B', awayPalette)}</div>
      <div class="vcbet-stake">${coinFieldsHtml('cup-stake', FIRST_STAKE)}</div>
      <p data-mine></p><p class="muted" data-record></p></div>`;
}

/** For who watches from the stands: both sides, what they pay, and his own stake. */
export class ValeCupBets extends CupPanel<OverlayDeps & { onBet(side: CupSide, copper: number): void }> {
  protected readonly display = 'block';

  update(view: ReturnType<typeof valeCupSpectatorModel>): void {
    if (!view.visible) {
      this.hide();
      return;
    }
    const root = this.show(view.sig, (panel) => {
      panel.innerHTML = panelHtml(view);
      this.label(panel);
    });
    if (root) this.paint(root, view);
  }

  private paint(root: HTMLElement, view: SpectatorView): void {
    const { writers } = this.deps;
    const closes = view.open
      ? translate('hudChrome.vcup.bet.closesIn', { seconds: view.countdown })
      : translate('hudChrome.vcup.bet.closed');
    writers.setText(within(root, '[data-closes]'), closes);
    writers.setWidth(within(root, '.vcbet-split i'), `${view.pctA.toFixed(1)}%`);
    const odds = (value: number | null) =>
      value === null ? '–' : `×${formatNumber(value, { maximumFractionDigits: 2 })}`;
    for (const [side, pool, pays, share, locked] of [
      ['A', view.poolA, view.oddsA, view.pctA, view.lockA],
      ['B', view.poolB, view.oddsB, view.pctB, view.lockB],
    ] as const) {
      writers.setText(within(root, `[data-pool-${side}]`), formatMoney(pool));
      writers.setText(within(root, `[data-odds-${side}]`), odds(pays));
      writers.setText(within(root, `[data-pct-${side}]`), formatPercent(share));
      writers.setAttr(within(root, `[data-back="${side}"]`), 'disabled', locked ? '' : null);
    }
    const mine = within(root, '[data-mine]');
    const { mySide, myStake, record } = view;
    const team = translate(`hudChrome.vcup.nation.${mySide === 'B' ? view.nationB : view.nationA}`);
    writers.setText(
      mine,
      mySide
        ? translate('hudChrome.vcup.bet.mine', { amount: formatMoney(myStake), team })
        : translate('hudChrome.vcup.bet.none'),
    );
    const { wins, losses, net } = record;
    const sign = net < 0 ? '−' : '+';
    const earned = { wins, losses, sign, net: formatMoney(Math.abs(net)) };
    writers.setText(within(root, '[data-record]'), translate('hudChrome.vcup.bet.record', earned));
  }

  protected create(): HTMLElement {
    // It comes by itself to whoever passes the ground, so it starts as a line at the edge of his view.
    const root = makeElement('div', { id: 'vcup-bets', class: 'panel folded', role: 'region' });
    wireNumberFields(root);
    delegate(root, 'click', '[data-back]:not(:disabled)', ({ dataset }) => {
      const copper = Math.min(CUP_LARGEST_STAKE, coinsIn(root));
      if (copper < 1) return;
      soundEffects.click();
      this.deps.onBet(dataset.back as CupSide, copper);
    });
    delegate(root, 'click', '[data-fold]', () => {
      root.classList.toggle('folded');
      this.label(root);
    });
    return root;
  }

  private label(root: HTMLElement): void {
    const folded = root.classList.contains('folded');
    root.setAttribute('aria-label', translate('hudChrome.vcup.bet.aria'));
    const fold = within(root, '[data-fold]');
    fold.setAttribute('aria-expanded', String(!folded));
    fold.setAttribute('aria-label', translate(`hudChrome.vcup.bet.${folded ? 'expand' : 'collapse'}`));
  }
}
