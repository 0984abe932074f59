import { onDemand } from '../../../game/files/onDemand';
import type { FiestaMatchView } from '../../../game/sim/world/views';
import type { Frame, PictureSystem, Stage } from '../../stage';
import type { FiestaRing } from './fiestaRing';

const ringCode = onDemand('the ring of the Fiesta', () => import('./fiestaRing'));

/** Frames between two looks at the match. */
const LOOK_FRAMES = { playing: 4, idle: 20 };

/** Fetches the ring with the first Fiesta. */
export class FiestaSigns implements PictureSystem {
  private ring: FiestaRing | null = null;
  private view: FiestaMatchView | null = null;

  constructor(private readonly stage: Stage) {}

  sync({ dt, index }: Frame): void {
    if (index % (this.view ? LOOK_FRAMES.playing : LOOK_FRAMES.idle) === 0) {
      const match = this.stage.sim.arenaInfo?.match;
      this.view = match?.state === 'active' && match.fiesta ? match.fiesta : null;
    }
    const code = this.view && !this.ring ? ringCode() : null;
    if (code) this.ring = new code.FiestaRing(this.stage.scene, this.stage.seed);
    this.ring?.update(this.view, dt);
  }

  dispose(): void {
    this.ring?.dispose();
  }
}
