import type { HudOverlay, HudServices } from '../hud/services';
import type { ArenaFiestaHud } from './arenaFiestaHud';

/** Nothing of the matches' displays is fetched before the first match. */
export class ContestHud implements HudOverlay {
  private fiesta: ArenaFiestaHud | null = null;
  private isFetching = false;

  constructor(private readonly hud: HudServices) {}

  everyTenth(): void {
    this.fiesta?.update();
    const { arenaInfo } = this.hud.world();
    if (arenaInfo?.match?.fiesta && !this.fiesta && !this.isFetching) void this.fetch();
  }

  relocalize(): void {
    this.fiesta?.relocalize();
  }

  private async fetch(): Promise<void> {
    this.isFetching = true;
    try {
      const { ArenaFiestaHud } = await import('./arenaFiestaHud');
      this.fiesta = new ArenaFiestaHud(this.hud);
    } finally {
      this.isFetching = false;
    }
  }
}
