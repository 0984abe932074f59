import { TICK_SECONDS } from '../../game/content/shared/constants';
import { formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { MountRaceView } from '../../game/sim/riding/race';
import { byId } from '../kit/elements';

export interface MountRaceControls {
  getState(): MountRaceView | null;
  canStart(): boolean;
  startRace(): void;
  cancelRace(): void;
}

type ButtonMode = 'hidden' | 'start' | 'cancel';
type CountdownMode = 'hidden' | 'countdown' | 'go';

const GO_SIGNAL_TICKS = 20;

/** The button that starts a race or calls it off, and the big numbers before the start. */
export class MountRaceButton {
  private readonly button = byId('race-start-btn');
  private readonly countdown = byId('race-countdown');
  // Null is "not painted yet".
  private buttonMode: ButtonMode | null = null;
  private lastCountdownMode: CountdownMode | null = null;
  private lastCountdownNumber = -1;

  constructor(private readonly race: MountRaceControls) {
    this.button.addEventListener('click', () => {
      // Space is the jump key: a button that kept the focus would be pressed by it.
      this.button.blur();
      if (this.buttonMode === 'start') race.startRace();
      else if (this.buttonMode === 'cancel') race.cancelRace();
    });
  }

  update(): void {
    const state = this.race.getState();
    if (!state) this.hide();
    else if (state.phase === 'countdown') {
      this.paintButton('cancel');
      this.paintCountdown('countdown', Math.max(1, Math.ceil(state.goTicksLeft * TICK_SECONDS)));
    } else {
      this.paintButton('hidden');
      this.paintCountdown(state.timeLimitTicks - state.ticksLeft <= GO_SIGNAL_TICKS ? 'go' : 'hidden');
    }
  }

  hide(): void {
    this.paintButton(this.race.canStart() ? 'start' : 'hidden');
    this.paintCountdown('hidden');
  }

  relocalize(): void {
    this.buttonMode = this.lastCountdownMode = null;
    this.update();
  }

  private paintButton(mode: ButtonMode): void {
    if (mode === this.buttonMode) return;
    const { button } = this;
    this.buttonMode = mode;
    button.style.display = mode === 'hidden' ? 'none' : 'block';
    if (mode === 'hidden') return;
    button.textContent = translate(`hudChrome.mountRace.${mode}Button`);
    button.setAttribute('aria-label', button.textContent);
    button.classList.toggle('is-cancel', mode === 'cancel');
  }

  private paintCountdown(mode: CountdownMode, number = -1): void {
    if (mode === this.lastCountdownMode && number === this.lastCountdownNumber) return;
    const { countdown } = this;
    this.lastCountdownMode = mode;
    this.lastCountdownNumber = number;
    countdown.style.display = mode === 'hidden' ? 'none' : 'flex';
    countdown.classList.toggle('rc-go', mode === 'go');
    if (mode !== 'hidden')
      countdown.textContent = mode === 'go' ? translate('hudChrome.mountRace.go') : formatNumber(number);
  }
}
