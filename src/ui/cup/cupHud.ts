import type { ValeCupInfo } from '../../game/sim/world/views';
import type { HudOverlay, HudServices } from '../hud/services';
import type { CupOverlays } from './cupOverlays';

/** Nothing of the ball game's displays is fetched before there is something to show. */
export class CupHud implements HudOverlay {
  private overlays: CupOverlays | null = null;
  private isFetching = false;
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
    const { info, overlays } = this;
    if (overlays) overlays.update(info);
    else if (info && (info.match || info.spectate || info.queued || info.live) && !this.isFetching) void this.fetch();
    if (!info?.match) overlays?.charge(null);
  }

  private async fetch(): Promise<void> {
    this.isFetching = true;
    try {
      const { CupOverlays } = await import('./cupOverlays');
      this.overlays = new CupOverlays(this.hud);
    } finally {
      this.isFetching = false;
    }
  }
}
