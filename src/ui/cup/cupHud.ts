import { onDemand } from '../../game/files/onDemand';
import type { ValeCupInfo } from '../../game/sim/world/views';
import type { HudOverlay, HudServices } from '../hud/services';
import type { CupOverlays } from './cupOverlays';

const overlaysCode = onDemand('the displays of the ball game', () => import('./cupOverlays'));

/** Nothing of the ball game's displays is fetched before there is something to show. */
export class CupHud implements HudOverlay {
  private overlays: CupOverlays | null = null;
  private info: ValeCupInfo | null = null;

  constructor(private readonly hud: HudServices) {}

  everyFrame(): void {
    if (this.info?.match) this.overlays?.charge(this.hud.actionBars.shotCharge);
  }

  everyTenth(): void {
    if (this.info?.match) this.look();
  }

  everyQuarter(): void {
    if (!this.info?.match) this.look();
  }

  relocalize(): void {
    this.overlays?.relocalize();
  }

  private look(): void {
    this.info = this.hud.world().cupInfo;
    const { info } = this;
    if (!this.overlays && info && (info.match || info.spectate || info.queued || info.live)) {
      const code = overlaysCode();
      if (code) this.overlays = new code.CupOverlays(this.hud);
    }
    this.overlays?.update(info);
    if (!info?.match) this.overlays?.charge(null);
  }
}
