import { translate } from '../../../game/language/translate';
import type { DomWriter } from '../../kit/createDomWriter';
import { append, byId, makeElement } from '../../kit/elements';
import { Countdown, cssPercent, formatTenths, numberText } from '../../kit/frameText';
import type { HudOverlay, HudServices } from '../services';

interface SwingTimerState {
  visible: boolean;
  /** How much of the swing is done, 0 to 1. */
  frac: number;
  ready: boolean;
  labelKind: 'ready' | 'seconds';
  seconds: number;
}

export class SwingTimerBar {
  private readonly secondsText = numberText((tenths) =>
    translate('hudChrome.swing.seconds', { seconds: formatTenths(tenths) }),
  );

  constructor(
    private readonly writer: DomWriter,
    private readonly bar: HTMLElement,
    private readonly fill: HTMLElement,
    private readonly label: HTMLElement,
  ) {}

  paint(state: SwingTimerState): void {
    const { writer, bar } = this;
    writer.setDisplay(bar, state.visible ? 'block' : 'none');
    if (!state.visible) return;
    writer.setWidth(this.fill, cssPercent(state.frac));
    writer.toggleClass(bar, 'ready', state.ready);
    writer.setText(this.label, this.resolveLabel(state));
  }

  private resolveLabel({ labelKind, seconds }: SwingTimerState): string {
    return labelKind === 'ready' ? translate('hudChrome.swing.ready') : this.secondsText(Math.ceil(seconds * 10));
  }
}

/** The player's next swing or shot. It stands where his casts do, for nobody swings while he casts. */
export class SwingTimer implements HudOverlay {
  private readonly countdown = new Countdown();
  private readonly state: SwingTimerState = { visible: false, frac: 0, ready: false, labelKind: 'ready', seconds: 0 };
  private readonly bar: SwingTimerBar;

  constructor(private readonly hud: HudServices) {
    const root = makeElement('div', { id: 'swing-timer', class: 'bar', 'aria-hidden': 'true' });
    this.bar = new SwingTimerBar(hud.writer, root, append(root, 'i', 'fill'), append(root, 'span', 'label'));
    byId('bottom-center').prepend(root);
  }

  everyFrame(now: number): void {
    const { state, countdown, hud } = this;
    const { autoAttack, dead, castingAbility, swingTimer } = hud.world().player;
    // Also while nothing shows: a swing's length is only told when it begins.
    countdown.update(swingTimer, 0, now);
    state.visible = autoAttack && !dead && !castingAbility && hud.profile.timesSwings;
    state.seconds = countdown.remaining;
    state.frac = 1 - countdown.share;
    state.ready = countdown.remaining <= 0;
    state.labelKind = state.ready ? 'ready' : 'seconds';
    this.bar.paint(state);
  }
}
