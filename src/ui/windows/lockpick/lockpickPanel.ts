import '../../../game/language/en/delveWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { type LockAnteId, lockAntesFor, lockToolKeys } from '../../../game/content/instances/delves/lockTables';
import type { Id } from '../../../game/content/shared/constants';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { LockpickState } from '../../../game/sim/world/views';
import type { WorldEvent, WorldEventOf } from '../../../game/sim/world/worldEvent';
import type { HudServices } from '../../hud/services';
import { hasLeftChest } from '../../instances/chestReach';
import { lootTierName } from '../../instances/delveWords';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint } from '../../kit/repaint';
import { uiIconHtml } from '../../kit/uiIcons';
import { titleBarHtml } from '../goodsWindow';
import { PlainWindow } from '../plainWindow';
import { type LockColumn, lockpickBoardLayout, lockpickFeedbackLine, moveKeyOf } from './lockBoard';
import './lockpick.css';

const URGENT = 3; // seconds
const BEAT_MS = 100;
const NO_FEEDBACK = lockpickFeedbackLine('');
const OUTCOME_COLOURS = { success: '#7fdc4f', fail: '#ff7a6a', abandoned: '#ccc' };
const STEP_SOUNDS: Record<string, string> = {
  advanced: 'lockpick_advanced',
  slip: 'lockpick_slip',
  bind: 'lockpick_bind',
  trap: 'lockpick_trap',
  retry: 'lockpick_retry',
  pageCleared: 'lockpick_page_cleared',
  success: 'lockpick_success',
  fail: 'lockpick_fail',
};
const GLYPHS = {
  up: 'M5 18L18 6M18 6h-7M18 6v7',
  level: 'M4 12h15M13 6l6 6-6 6',
  down: 'M5 6l13 12M18 18h-7M18 18v-7',
};

const glyphHtml = (path: string) =>
  `<svg class="ui-icon" viewBox="0 0 24 24" aria-hidden="true"><path d="${path}"/></svg>`;
/** Where a row lies on its track. */
const depthOf = (row: number, rows: number): string => `${(100 * row) / Math.max(1, rows - 1)}%`;
const secondsText = (left: number): string =>
  translate('lockpickUi.seconds', {
    seconds: formatNumber(left, { minimumFractionDigits: 1, maximumFractionDigits: 1 }),
  });

function columnHtml({ state, notches, isGate, isSeat, markerRow }: LockColumn, rows: number): string {
  const marks = notches.map(({ row, kind }) => `<i class="lp-notch ${kind}" style="top: ${depthOf(row, rows)}"></i>`);
  const pick = markerRow === null ? '' : `<i class="lp-pick" style="top: ${depthOf(markerRow, rows)}"></i>`;
  return `<div class="lp-col ${state}${isGate ? ' gate' : ''}${isSeat ? ' seat' : ''}"><div class="lp-track">${marks.join('')}${pick}</div></div>`;
}

interface Ante {
  objectId: Id;
  isCoffer: boolean;
}

/** A warded chest: first what is staked on it, then its locks, one ward at a time against the clock. */
export class LockpickPanel extends PlainWindow {
  protected override readonly trapsFocus = true;
  private ante: Ante | null = null;
  private feedback = NO_FEEDBACK;
  private painted = '';
  /** Of the lock that is over for him, whatever a late snapshot still says of it. */
  private leftId = '';
  /** In the world's seconds, which stand still behind a curtain. */
  private timing = { move: '', endsAt: 0, length: 0 };
  private beat = 0;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    const press = (selector: string, act: (data: DOMStringMap) => void) =>
      delegate(root, 'click', selector, ({ dataset }) => !hud.consumePeek() && act(dataset));
    press('[data-ante]', ({ ante }) => {
      if (this.ante) hud.world().lockpickEngage(this.ante.objectId, Number(ante) as LockAnteId);
      soundEffects.click();
    });
    press('[data-tool]', ({ tool = '' }) => this.submitAction(tool));
    press('[data-withdraw]', () => this.submitAbort());
  }

  onEvent(event: WorldEvent): void {
    if (event.type === 'lockpickOffer') this.openAnte(event);
    else if (event.type === 'lockpickSession') this.openBoard();
    else if (event.type === 'lockpickStep') this.onStep(event);
    else if (event.type === 'lockpickEnd') this.end(event);
  }

  refreshIfChanged(): void {
    if (!this.isOpen) return;
    const state = this.state();
    if (!state && hasLeftChest(this.hud.world(), this.ante?.objectId)) this.shut();
    else if (state && JSON.stringify(state) !== this.painted) this.render();
    this.syncTimer();
  }

  /** For who comes back to the page while his lock still waits. */
  resume(): void {
    const state = this.state();
    if (state && !this.isOpen && state.sessionId !== this.leftId) this.openBoard();
  }

  render(): void {
    const state = this.state();
    if (state) this.renderBoard(state);
    else if (this.ante) this.renderAnte(this.ante);
    else this.shut();
  }

  /** The first time it withdraws, and waits for the lock's answer; the second time it goes at once. */
  override close(): void {
    const state = this.isOpen ? this.state() : null;
    if (state && this.leftId !== state.sessionId) {
      this.submitAbort();
      return;
    }
    if (state) this.hud.world().lockpickAction('abort');
    this.shut();
  }

  protected begin(): void {
    window.addEventListener('keydown', this.onKey, true);
    this.render();
  }

  private openAnte({ objectId, bountiful }: WorldEventOf<'lockpickOffer'>): void {
    this.ante = { objectId, isCoffer: bountiful };
    if (this.isOpen) this.render();
    else this.open();
    this.hud.focus.focusFirst(this.root, '[data-ante]');
  }

  private openBoard(): void {
    this.ante = null;
    this.leftId = this.timing.move = '';
    this.feedback = NO_FEEDBACK;
    soundEffects.play('lockpick_begin');
    if (this.isOpen) this.render();
    else this.open();
    // The keys are the lock's now, and no button may swallow them.
    this.root.focus({ preventScroll: true });
    this.syncTimer();
  }

  private onStep({ result }: WorldEventOf<'lockpickStep'>): void {
    this.feedback = lockpickFeedbackLine(result);
    if (this.feedback.result) soundEffects.play(STEP_SOUNDS[this.feedback.result]);
    if (!this.isOpen) return;
    this.render();
    this.syncTimer();
  }

  private end({ outcome, lootTier, sessionId }: WorldEventOf<'lockpickEnd'>): void {
    const text =
      outcome === 'success' && lootTier
        ? translate('lockpickUi.summary.success', { tier: lootTierName(lootTier) })
        : translate(`lockpickUi.summary.${outcome === 'success' ? 'successGeneric' : outcome}`);
    if (outcome === 'success') this.hud.showBanner(text);
    if (outcome === 'abandoned') soundEffects.play('lockpick_end');
    this.hud.log(text, OUTCOME_COLOURS[outcome]);
    const state = this.state();
    if (state && state.sessionId !== sessionId) return;
    this.leftId = sessionId;
    this.shut();
  }

  private submitAction(tool: string): void {
    this.hud.world().lockpickAction(tool, this.state()?.sessionId);
  }

  private submitAbort(): void {
    this.leftId = this.state()?.sessionId ?? '';
    this.stopTimer();
    this.hud.world().lockpickAction('abort');
  }

  private shut(): void {
    this.stopTimer();
    window.removeEventListener('keydown', this.onKey, true);
    this.ante = null;
    this.painted = '';
    super.close();
  }

  private state(): LockpickState | null {
    return this.hud.world().lockpickState;
  }

  private readonly onKey = (event: KeyboardEvent): void => {
    const state = this.state();
    if (!this.isOpen || !state || event.repeat || event.ctrlKey || event.altKey || event.metaKey) return;
    // Who answers his party meanwhile means letters.
    if (document.activeElement?.matches('input, textarea')) return;
    // A keyboard of another script has the same keys under letters of its own.
    const letter = /^[ -~]/.test(event.key) ? event.key : event.code.replace('Key', '');
    const tool = lockToolKeys.find(({ key }) => key === letter.toLowerCase());
    if (!tool || !state.allowed.includes(tool.action)) return;
    event.preventDefault();
    event.stopPropagation();
    this.submitAction(tool.action);
  };

  private renderAnte({ isCoffer }: Ante): void {
    const title = translate(isCoffer ? 'lockpickUi.cofferTitle' : 'lockpickUi.pickTitle');
    const options = lockAntesFor(isCoffer).map(
      ({
        ante,
        tier,
        pages,
        tries,
        timerSeconds,
      }) => `<button type="button" class="lp-ante ${tier}" data-ante="${ante}" data-focus-key="ante:${ante}">
        <strong>${textHtml('lockpickUi.cache', { tier: lootTierName(tier) })}</strong>
        <span class="lp-locks" role="img" aria-label="${textHtml('lockpickUi.pagesAria', { count: pages })}">${uiIconHtml('lock').repeat(pages)}</span>
        <span>${tries > 1 ? textHtml('lockpickUi.tries', { count: tries }) : textHtml('lockpickUi.triesOne')}</span>
        <span>${textHtml('lockpickUi.perMove', { seconds: timerSeconds })}</span></button>`,
    );
    setDialogA11y(this.root, { label: title });
    repaint(
      this.root,
      `${titleBarHtml(`<span>${escapeHtml(title)}</span>`, translate('lockpickUi.closeAria'))}
      <p class="lp-blurb${isCoffer ? ' coffer' : ''}">${textHtml(isCoffer ? 'lockpickUi.cofferBlurb' : 'lockpickUi.pickBlurb')}</p>
      <div class="lp-antes" data-scroll>${options.join('')}</div>`,
    );
  }

  private renderBoard(state: LockpickState): void {
    this.painted = JSON.stringify(state);
    const { feedback } = this;
    const { page, pageCount, tries, triesTotal, lootTier, allowed, stepTimeoutMs } = state;
    const { w, h, activeCol, columns } = lockpickBoardLayout(state);
    const title = translate('lockpickUi.boardTitle', { tier: lootTierName(lootTier) });
    const pages = Array.from(
      { length: pageCount },
      (_, k) => `<i class="${k + 1 < page ? 'done' : k + 1 === page ? 'now' : ''}"></i>`,
    );
    const picks = Array.from({ length: triesTotal }, (_, k) => `<i class="${k < tries ? '' : 'spent'}"></i>`);
    const tools = lockToolKeys.map(
      ({
        action,
        key,
      }) => `<button type="button" class="btn lp-tool" data-tool="${action}" data-focus-key="tool:${action}"${allowed.includes(action) ? '' : ' disabled'}>
        <kbd>${escapeHtml(key.toUpperCase())}</kbd>${glyphHtml(GLYPHS[action])}<span>${textHtml(`lockpickUi.action.${action}`)}</span></button>`,
    );
    const timer =
      stepTimeoutMs === null
        ? ''
        : `<div class="lp-timer" role="timer" aria-label="${textHtml('lockpickUi.timerAria')}"><i class="lp-timer-bar"></i>
            <span class="lp-timer-value">${escapeHtml(secondsText(stepTimeoutMs / 1000))}</span></div>`;
    setDialogA11y(this.root, { label: title });
    repaint(
      this.root,
      `${titleBarHtml(`<span>${escapeHtml(title)}</span>`, translate('lockpickUi.withdrawAria'))}
      <div class="lp-status">
        <span aria-label="${textHtml('lockpickUi.lockOfAria', { page, total: pageCount })}"><span class="lp-pages">${pages.join('')}</span>${textHtml('lockpickUi.lockOf', { page, total: pageCount })}</span>
        <span aria-label="${textHtml('lockpickUi.triesOfAria', { tries, total: triesTotal })}"><span class="lp-picks">${picks.join('')}</span>${textHtml('lockpickUi.triesOf', { tries, total: triesTotal })}</span>
        <span>${textHtml('lockpickUi.ward', { col: activeCol + 1, total: w })}</span>
      </div>
      ${timer}
      <div class="lp-board" style="--cols: ${w}">${columns.map((column) => columnHtml(column, h)).join('')}</div>
      <p class="lp-feedback ${feedback.tone}" role="status" aria-live="polite">${feedback.result ? textHtml(`lockpickUi.feedback.${feedback.result}`) : ''}</p>
      <div class="lp-tools">${tools.join('')}</div>
      <p class="lp-hint">${textHtml('lockpickUi.depthKeys')}</p>
      <button type="button" class="btn lp-withdraw" data-withdraw data-focus-key="withdraw">${textHtml('lockpickUi.withdraw')}</button>`,
    );
    this.paintTimer();
  }

  /** What is seen of the deadline. The rules have their own, and say when it has passed. */
  private syncTimer(): void {
    const state = this.state();
    if (!state || state.stepTimeoutMs === null) {
      this.stopTimer();
      return;
    }
    const move = moveKeyOf(state);
    if (move === this.timing.move) return;
    this.stopTimer();
    const length = state.stepTimeoutMs / 1000;
    this.timing = { move, endsAt: this.hud.world().time + length, length };
    this.beat = window.setInterval(() => this.paintTimer(), BEAT_MS);
    this.paintTimer();
  }

  /** It stays stopped until the next move, though the lock may be shown again before it has answered. */
  private stopTimer(): void {
    window.clearInterval(this.beat);
  }

  private paintTimer(): void {
    const { endsAt, length, move } = this.timing;
    const timer = this.root.querySelector<HTMLElement>('.lp-timer');
    if (!timer || !move) return;
    const left = Math.max(0, endsAt - this.hud.world().time);
    const { writer } = this.hud;
    writer.setWidth(timer.firstElementChild as HTMLElement, `${(100 * left) / length}%`);
    writer.setText(timer.lastElementChild as HTMLElement, secondsText(left));
    writer.toggleClass(timer, 'lp-timer-urgent', left < URGENT);
    if (left === 0) this.stopTimer();
  }
}
