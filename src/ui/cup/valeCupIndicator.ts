import '../../game/language/en/cupWindows';
import { soundEffects } from '../../game/audio/soundEffects';
import { escapeHtml, formatNumber, textHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { DomWriter } from '../kit/createDomWriter';
import { within } from '../kit/elements';
import { uiIconHtml } from '../kit/uiIcons';
import { bracketLabel, liveClockText } from '../windows/valecup/valeCupQueueWindow';
import { valeCupFlagHtml } from './cupFlag';
import type { IndicatorView } from './cupModels';

interface IndicatorDeps {
  root(): HTMLElement;
  open(): void;
  writers: DomWriter;
}

function chipHtml(view: Exclude<IndicatorView, { kind: 'hidden' }>): string {
  if (view.kind === 'queued') {
    const { position, waiting: count } = view;
    const bracket = bracketLabel(view.bracket);
    return `${uiIconHtml('ball')}<span>${textHtml('hudChrome.vcup.indicatorQueued', { bracket, position, count })}</span>`;
  }
  const { nationA, nationB, scoreA, scoreB, awayPalette: away } = view;
  const names = {
    nationA: translate(`hudChrome.vcup.nation.${nationA}`),
    nationB: translate(`hudChrome.vcup.nation.${nationB}`),
  };
  return `<span class="vci-title" aria-hidden="true">${textHtml('hudChrome.vcup.indicatorLive')}</span>
    <span class="vci-score" aria-hidden="true">${valeCupFlagHtml(nationA)}<b>${formatNumber(scoreA)} : ${formatNumber(scoreB)}</b>${valeCupFlagHtml(nationB, { away })}</span>
    <time aria-hidden="true">${escapeHtml(liveClockText(view))}</time><span class="visually-hidden">${textHtml('hudChrome.vcup.liveAria', { ...names, scoreA, scoreB })}</span>`;
}

/** The chip that tells of the queue, or of the match that is on. */
export class ValeCupIndicator {
  private lastSig = '';

  constructor(private readonly deps: IndicatorDeps) {
    deps.root().addEventListener('click', () => {
      soundEffects.click();
      deps.open();
    });
  }

  update(view: IndicatorView): void {
    const { writers } = this.deps;
    const root = this.deps.root();
    writers.setDisplay(root, view.kind === 'hidden' ? 'none' : 'flex');
    if (view.sig !== this.lastSig) {
      this.lastSig = view.sig;
      root.title = translate('hudChrome.vcup.indicatorOpen');
      if (view.kind !== 'hidden') root.innerHTML = chipHtml(view);
    }
    if (view.kind === 'live') writers.setText(within(root, 'time'), liveClockText(view));
  }

  relocalize(): void {
    this.lastSig = '';
  }
}
