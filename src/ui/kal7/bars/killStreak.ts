import { soundEffects } from '../../../game/audio/soundEffects';
import { translate } from '../../../game/language/translate';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import type { HudOverlay, HudServices } from '../../hud/services';
import { append, byId } from '../../kit/elements';

/** Whoever runs from one pack to the next gets there in time, and whoever strolls doesn't. */
const LASTS_MS = 15_000;
/** A single pack is no streak. */
const FIRST_TOLD = 4;
/** Each is heard a little higher than the one before, up to an octave. */
const STEP = 2 ** (1 / 12);
const STEPS = 12;

/** Counts whom he slays in one go. */
export class KillStreak implements HudOverlay {
  private readonly words = append(byId('kal7-ultimate-frame'), 'div', 'on-world');
  private count = 0;
  private lapsesAt = 0;
  private now = 0;
  private isNews = false;

  constructor(private readonly hud: HudServices) {
    this.words.id = 'kal7-streak';
    this.words.style.setProperty('--lasts', `${LASTS_MS}ms`);
  }

  /** A pack that falls at one blow is told of as one. */
  everyFrame(): void {
    if (this.isNews) this.tell();
    this.isNews = false;
  }

  everyQuarter(now: number): void {
    this.now = now;
    if (this.count === 0 || now < this.lapsesAt) return;
    this.count = 0;
    this.words.classList.remove('shown');
  }

  onEvent(event: WorldEvent): void {
    if (event.type !== 'death' || event.killerId !== this.hud.world().playerId) return;
    this.count++;
    this.lapsesAt = this.now + LASTS_MS;
    this.isNews = this.count >= FIRST_TOLD;
  }

  private tell(): void {
    const { words, count } = this;
    const rate = STEP ** Math.min(STEPS, count - FIRST_TOLD);
    soundEffects.playFeedback('ui_fiesta_word_0', { rate, jitter: false });
    // A new node starts its animations anew.
    words.replaceChildren();
    append(words, 'b', '', translate('fiesta.word.spree', { n: count }));
    words.classList.add('shown');
  }
}
