import type { Id } from '../../game/content/shared/constants';
import type { Pos } from '../../game/content/shared/geometry';
import type { Frame, PictureSystem, Stage } from '../stage';
import type { Waterside } from './waterside';

const AFTER = 1; // seconds of frames

/** Leaping fish and the anglers' bobbers. Nobody misses them at his first step, so they are fetched after it. */
export class WaterLife implements PictureSystem {
  private waterside: Waterside | null = null;
  private asked = false;
  private disposed = false;

  constructor(
    private readonly stage: Stage,
    private readonly spray: (at: Pos, strength: number) => void,
  ) {}

  sync(frame: Frame): void {
    this.waterside?.sync(frame);
    if (this.asked || frame.time < AFTER) return;
    this.asked = true;
    import('./waterside').then(
      ({ Waterside }) => {
        if (!this.disposed) this.waterside = new Waterside(this.stage, this.spray);
      },
      (error: unknown) => console.warn('The life of the waters could not be loaded', error),
    );
  }

  bite(fisherId: Id): void {
    this.waterside?.bobbers.bite(fisherId);
  }

  dispose(): void {
    this.disposed = true;
    this.waterside?.dispose();
  }
}
