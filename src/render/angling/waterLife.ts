import type { Id } from '../../game/content/shared/constants';
import type { Pos } from '../../game/content/shared/geometry';
import { onDemand } from '../../game/files/onDemand';
import type { Frame, PictureSystem, Stage } from '../stage';
import type { Waterside } from './waterside';

const watersideCode = onDemand('the life of the waters', () => import('./waterside'));
const AFTER = 1; // seconds of frames

/** Leaping fish and the anglers' bobbers. Nobody misses them at his first step, so they are fetched after it. */
export class WaterLife implements PictureSystem {
  private waterside: Waterside | null = null;

  constructor(
    private readonly stage: Stage,
    private readonly spray: (at: Pos, strength: number) => void,
  ) {}

  sync(frame: Frame): void {
    const code = this.waterside || frame.time < AFTER ? null : watersideCode();
    if (code) this.waterside = new code.Waterside(this.stage, this.spray);
    this.waterside?.sync(frame);
  }

  bite(fisherId: Id): void {
    this.waterside?.bobbers.bite(fisherId);
  }

  dispose(): void {
    this.waterside?.dispose();
  }
}
