import type { FiestaMatchView } from '../../../game/sim/world/views';
import type { Frame, PictureSystem, Stage } from '../../stage';
import type { FiestaRing } from './fiestaRing';

/** Frames between two looks at the match. */
const LOOK_FRAMES = { playing: 4, idle: 20 };

/** Fetches the ring with the first Fiesta. */
export class FiestaSigns implements PictureSystem {
  private ring: FiestaRing | null = null;
  private asked = false;
  private view: FiestaMatchView | null = null;

  constructor(private readonly stage: Stage) {}

  sync({ dt, index }: Frame): void {
    if (index % (this.view ? LOOK_FRAMES.playing : LOOK_FRAMES.idle) === 0) {
      const match = this.stage.sim.arenaInfo?.match;
      this.view = match?.state === 'active' && match.fiesta ? match.fiesta : null;
    }
    if (this.ring) this.ring.update(this.view, dt);
    else if (this.view && !this.asked) void this.fetch();
  }

  dispose(): void {
    this.ring?.dispose();
  }

  private async fetch(): Promise<void> {
    this.asked = true;
    try {
      const { FiestaRing } = await import('./fiestaRing');
      this.ring = new FiestaRing(this.stage.scene, this.stage.seed);
    } catch {
      this.asked = false;
    }
  }
}
