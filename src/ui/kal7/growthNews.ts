import { soundEffects } from '../../game/audio/soundEffects';
import { onDemand } from '../../game/files/onDemand';
import type { Kal7ProfilePayload } from '../../game/sim/kal7/payload';
import type { HudOverlay, HudServices } from '../hud/services';
import { unseenBetterKal7Pieces } from './character/ownedGear';

const wordsCode = onDemand('the words of growth', () => import('./growthWords'));

/** What he grows by: his level, and what he wears in each slot. */
export type Stature = Pick<Kal7ProfilePayload, 'playerLevel' | 'kal7Equipment'>;

const isAlike = (one: Stature, other: Stature): boolean =>
  one.playerLevel === other.playerLevel &&
  Object.values(one.kal7Equipment ?? {}).join() === Object.values(other.kal7Equipment ?? {}).join();

/** Makes a moment of a piece that is better than what he wears, and of what it and a new level are worth to him. */
export class GrowthNews implements HudOverlay {
  /** Null until his gear is known: what he owned before is no news. */
  private told: Set<number> | null = null;
  private before: Stature | null = null;

  constructor(private readonly hud: HudServices) {}

  everyQuarter(): void {
    const world = this.hud.world();
    const state = world.kal7PlayerState();
    if (!state) return;
    const waiting = unseenBetterKal7Pieces(world);
    this.told ??= new Set(waiting);
    this.before ??= state;
    const { told, before } = this;
    // Weapons come first, and a whole set is one moment.
    const found = waiting.filter((itemId) => !told.has(itemId));
    const hasGrown = !isAlike(before, state);
    const words = found.length > 0 || hasGrown ? wordsCode() : null;
    if (!words) return;
    if (found.length > 0) {
      for (const itemId of found) told.add(itemId);
      const { name, gains, picture } = words.kal7FindWords(found[0], state);
      soundEffects.gatherRareTier('rare');
      this.hud.showBanner(name, gains, picture);
    }
    if (!hasGrown) return;
    this.before = state;
    const power = words.kal7PowerText(state, before);
    if (power) this.hud.showProgress(power);
  }
}
