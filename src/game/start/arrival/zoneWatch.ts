import { riftSlotAt } from '../../content/instances/space';
import { distXZ } from '../../content/shared/geometry';
import { translate } from '../../language/translate';
import { nextPaint } from '../../settings/pageHidden';
import type { RunningWorld } from '../runningWorld';
import { showBuildFailure } from './fatalOverlay';
import { loadingScreen, setWorldCover } from './loadingScreen';
import { prepareSurroundings } from './prepareSurroundings';

/** Yards in one frame from which a move is an arrival, which gets a curtain. On foot there never is one. */
const ARRIVAL_DISTANCE = 60;
const BACK_OFF_MS = 5000;

/** Holds world and picture behind the curtain while the place is built. Ends in the world or in the fatal message. */
export async function runWorldArrival(game: RunningWorld, comesFrom: 'land' | 'rift' = 'land'): Promise<void> {
  loadingScreen.show(translate('loading.world'));
  setWorldCover(true);
  game.worldHeld = game.drawHeld = true;
  // Nobody plays behind a curtain, so its frames are none of the game's.
  game.perf.hidden();
  try {
    await nextPaint();
    await prepareSurroundings(game.renderer, game.world.player.pos, { milestones: [0, 55, 94, 100], comesFrom });
    game.renderer.markGpuHitchReveal();
    game.drawHeld = false;
    await nextPaint();
    loadingScreen.hide();
    game.worldHeld = false;
  } catch (error) {
    showBuildFailure(error);
  } finally {
    game.drawHeld = false;
    game.perf.visible();
    setWorldCover(false);
  }
}

/** Sees to it that the zone under the player is built, one job at a time. */
export class ZoneWatch {
  private readonly last: { x: number; z: number };
  private pending = false;
  private arriving = false;

  constructor(private readonly game: RunningWorld) {
    this.last = { ...game.world.player.pos };
  }

  warmNeighbourZones(): void {
    const { game, last } = this;
    const { pos } = game.world.player;
    const displacement = distXZ(pos, last);
    const comesFrom = riftSlotAt(last.x) === null ? 'land' : 'rift';
    const leavesRift = comesFrom === 'rift' && riftSlotAt(pos.x) === null;
    last.x = pos.x;
    last.z = pos.z;
    if (displacement === 0 || this.arriving) return;
    game.renderer.forgetLostGroundAt(pos.x, pos.z);
    // Of the land round a rift more has gone than the ground under one's feet can tell.
    if (game.renderer.isZoneReadyAt(pos.x, pos.z) && !leavesRift) return;
    // Whoever is carried off can't wait for what is being prepared where he was.
    if (displacement > ARRIVAL_DISTANCE) {
      this.arriving = true;
      void runWorldArrival(game, comesFrom).finally(() => {
        this.arriving = false;
      });
    } else if (!this.pending) {
      this.pending = true;
      void this.warmInBackground(pos.x, pos.z).finally(() => {
        this.pending = false;
      });
    }
  }

  private async warmInBackground(x: number, z: number): Promise<void> {
    const { renderer } = this.game;
    try {
      await renderer.prepareZoneAt(x, z, undefined, renderer.isZonePreparedAt(x, z) ? { pace: 'idle' } : undefined);
      await renderer.prewarmZoneAt(x, z, { background: true });
    } catch (error) {
      console.warn('Background zone warmup failed', error);
      await new Promise((resolve) => setTimeout(resolve, BACK_OFF_MS));
    }
  }
}
