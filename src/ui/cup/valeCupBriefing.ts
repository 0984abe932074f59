import '../../game/language/en/cupWindows';
import { soundEffects } from '../../game/audio/soundEffects';
import { isTyping } from '../../game/input/keyOwner';
import { contentText } from '../../game/language/contentText';
import { escapeHtml, formatMoney, formatPercent, textHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { VcupRosterRow } from '../../game/sim/world/views';
import { iconImageUrl } from '../../icons/images';
import { makeElement, within } from '../kit/elements';
import { uiIconHtml } from '../kit/uiIcons';
import { bracketLabel } from '../windows/valecup/valeCupQueueWindow';
import { nationHtml, valeCupFlagHtml } from './cupFlag';
import type { BriefingView, valeCupBriefingModel } from './cupModels';
import { CupPanel, type OverlayDeps } from './cupPanel';

const RULES = [1, 2, 3, 4, 5] as const;

function sideHtml({ myTeam, nationA, nationB, awayPalette }: BriefingView, side: 'A' | 'B'): string {
  const nation = side === 'A' ? nationA : nationB;
  const flag = valeCupFlagHtml(nation, { away: side === 'B' && awayPalette, extra: 'xl' });
  return `<div class="vcupb-side ${myTeam === side ? 'mine' : ''}">${flag}<b>${nationHtml(nation)}</b></div>`;
}

function kitHtml({ kit, myRole }: BriefingView): string {
  const moves = kit.map((id) => {
    const text = (field: 'name' | 'description') => escapeHtml(contentText({ kind: 'ability', id, field }));
    return `<li><img src="${iconImageUrl('ability', id)}" alt="" draggable="false"><div><b>${text('name')}</b><span>${text('description')}</span></div></li>`;
  });
  return `<section><h3 class="section">${textHtml('hudChrome.vcup.briefing.kitHeading')} <small>${textHtml(`hudChrome.vcup.role.${myRole ?? 'allrounder'}.name`)}</small></h3>
    <ul class="vcupb-kit">${moves.join('')}</ul><p class="muted">${textHtml('hudChrome.vcup.briefing.kitNote')}</p></section>`;
}

function rosterHtml(view: BriefingView): string {
  const row = ({ name, me, bot, role }: VcupRosterRow) => {
    const tag = me ? 'you' : bot ? 'bot' : null;
    const tagHtml = tag ? ` <small>${textHtml(`hudChrome.vcup.briefing.${tag}`)}</small>` : '';
    return `<li data-player>${uiIconHtml('check')}<span>${escapeHtml(name)}${tagHtml}</span><i>${textHtml(`hudChrome.vcup.role.${role}.name`)}</i></li>`;
  };
  const column = (side: 'A' | 'B') => {
    const [rows, nation] = side === 'A' ? [view.teamA, view.nationA] : [view.teamB, view.nationB];
    return `<div class="${view.myTeam === side ? 'mine' : ''}"><h4>${nationHtml(nation)}</h4><ul>${rows.map(row).join('')}</ul></div>`;
  };
  return `<section><h3 class="section">${textHtml('hudChrome.vcup.briefing.rosterHeading')} <small data-count></small></h3>
    <div class="vcupb-roster">${column('A')}${column('B')}</div></section>`;
}

function cardHtml(view: BriefingView): string {
  const rules = RULES.map((n) => `<li>${textHtml(`hudChrome.vcup.briefing.rule${n}`)}</li>`);
  const unrated = view.practice ? 'practiceUnratedNote' : 'unratedNote';
  if (!view.rated) rules.push(`<li class="muted">${textHtml(`hudChrome.vcup.briefing.${unrated}`)}</li>`);
  return `<header><h2 id="vcupb-title">${textHtml('hudChrome.vcup.title')}</h2><p>${textHtml('hudChrome.vcup.briefing.subtitle')}</p>
      <div class="vcupb-matchup">${sideHtml(view, 'A')}<div class="vcupb-vs"><b>${textHtml('hudChrome.vcup.briefing.vs')}</b>${escapeHtml(bracketLabel(view.format))}</div>${sideHtml(view, 'B')}</div></header>
    <div class="vcupb-columns"><section><h3 class="section">${textHtml('hudChrome.vcup.briefing.rulesHeading')}</h3><ol>${rules.join('')}</ol></section>
      ${kitHtml(view)}${rosterHtml(view)}</div>
    <footer><button type="button" class="btn btn-primary" data-ready aria-label="${textHtml('hudChrome.vcup.briefing.readyAria')}"><span></span></button>
      <p data-whistle role="status" aria-live="off"></p><p data-waiting class="muted">${textHtml('hudChrome.vcup.briefing.waiting')}</p>
      <p data-bets role="status" aria-live="off"></p></footer>`;
}

/** The card before a match: against whom, with what, and who is ready. */
export class ValeCupBriefing extends CupPanel<OverlayDeps & { onReady(): void }> {
  protected readonly display = 'flex';
  private asked = false;

  update(view: ReturnType<typeof valeCupBriefingModel>): void {
    if (!view.visible) {
      this.hide();
      this.asked = false;
      return;
    }
    const root = this.show(view.sig, (card) => {
      card.innerHTML = cardHtml(view);
    });
    if (!root) return;
    const ready = within(root, '[data-ready]');
    // Who is writing is asked afterwards: his next word would press it.
    if (!this.asked && !isTyping()) {
      ready.focus({ preventScroll: true });
      this.asked = true;
    }
    this.paint(root, ready, view);
  }

  private paint(root: HTMLElement, ready: HTMLElement, view: BriefingView): void {
    const { writers } = this.deps;
    const players = [...view.teamA, ...view.teamB];
    const rows = root.querySelectorAll('[data-player]');
    for (const [at, row] of rows.entries()) writers.toggleClass(row, 'ready', players[at]?.ready ?? false);
    const count = players.filter((player) => player.ready).length;
    writers.setText(
      within(root, '[data-count]'),
      translate('hudChrome.vcup.briefing.readyCount', { ready: count, total: players.length }),
    );
    writers.setText(
      within(root, '[data-whistle]'),
      translate('hudChrome.vcup.briefing.whistle', { seconds: view.briefingLeft }),
    );
    writers.toggleClass(ready, 'done', view.iAmReady);
    writers.setAttr(ready, 'aria-pressed', String(view.iAmReady));
    writers.setAttr(ready, 'aria-disabled', String(view.iAmReady));
    writers.setText(
      within(ready, 'span'),
      translate(`hudChrome.vcup.briefing.${view.iAmReady ? 'readyDone' : 'ready'}`),
    );
    writers.setDisplay(within(root, '[data-waiting]'), view.iAmReady && count < players.length ? '' : 'none');
    const bets = within(root, '[data-bets]');
    const total = view.poolA + view.poolB;
    writers.setDisplay(bets, total > 0 ? '' : 'none');
    if (total > 0) writers.setText(bets, betsLine(view, total));
  }

  protected create(): HTMLElement {
    const root = makeElement('div', {
      id: 'vcup-briefing',
      'data-asks': '',
      class: 'panel parchment',
      role: 'dialog',
      'aria-labelledby': 'vcupb-title',
    });
    root.addEventListener('click', ({ target }) => {
      const button = target instanceof Element && target.closest('[data-ready]');
      if (!button || button.getAttribute('aria-disabled') === 'true') return;
      soundEffects.click();
      this.deps.onReady();
    });
    return root;
  }
}

function betsLine({ poolA, nationA, nationB }: BriefingView, total: number): string {
  const shareA = Math.round((100 * poolA) / total);
  const name = (nation: BriefingView['nationA']) => translate(`hudChrome.vcup.nation.${nation}`);
  const prize = translate('hudChrome.vcup.bet.prize', { amount: formatMoney(total) });
  const [a, b] = [shareA, 100 - shareA].map((share) => formatPercent(share));
  return `${translate('hudChrome.vcup.bet.title')}: ${name(nationA)} ${a} / ${b} ${name(nationB)} · ${prize}`;
}
