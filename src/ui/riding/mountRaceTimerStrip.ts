import { TICK_SECONDS } from '../../game/content/shared/constants';
import { textHtml } from '../../game/language/format';
import type { MountRaceView } from '../../game/sim/riding/race';
import { byId } from '../kit/elements';

/** The time that is left and the jumps that are behind him; painted once a second, and at every jump. */
export class MountRaceTimerStrip {
  private readonly strip = byId('mount-race-strip');
  private shown = false;
  private readonly painted = { raceId: '', seconds: -1, cleared: -1 };

  constructor(private readonly race: { getState(): MountRaceView | null }) {}

  show(): void {
    if (this.shown) return;
    this.shown = true;
    this.strip.style.display = 'flex';
    this.relocalize();
  }

  hide(): void {
    if (!this.shown) return;
    this.shown = false;
    this.strip.style.display = 'none';
  }

  relocalize(): void {
    this.painted.raceId = '';
    this.repaintIfChanged();
  }

  repaintIfChanged(): void {
    const state = this.shown ? this.race.getState() : null;
    if (!state) return;
    const { raceId, seconds, cleared } = this.painted;
    const secondsLeft = Math.ceil(state.ticksLeft * TICK_SECONDS);
    if (state.raceId !== raceId || secondsLeft !== seconds || state.cleared !== cleared)
      this.render(state, secondsLeft);
  }

  private render({ raceId, cleared, jumpsTotal, ticksLeft, timeLimitTicks }: MountRaceView, seconds: number): void {
    Object.assign(this.painted, { raceId, seconds, cleared });
    const percent = Math.round((100 * ticksLeft) / timeLimitTicks);
    this.strip.innerHTML = `
      <span class="mr-jumps">${textHtml('hudChrome.mountRace.jumps', { cleared, total: jumpsTotal })}</span>
      <span class="mr-timer"><span class="mr-timer-bar" style="width: ${percent}%"></span></span>
      <span class="mr-secs">${textHtml('hudChrome.mountRace.timeLeft', { seconds })}</span>`;
  }
}
