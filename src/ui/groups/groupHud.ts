import type { Id } from '../../game/content/shared/constants';
import type { HudOverlay, HudServices } from '../hud/services';
import type { PartyHud } from './partyHud';

const RETRY_MS = 5000;

/** Waits for the first invitation, party or roll, and fetches all that shows them: a lone player needs none of it. */
export class GroupHud implements HudOverlay {
  private party: PartyHud | null = null;
  private fetchFrom = 0;

  constructor(private readonly hud: HudServices) {}

  /** The member or the pet whose frame the pointer is over. */
  get hoveredId(): Id | null {
    return this.party?.frames.hoveredId ?? null;
  }

  everyTenth(now: number): void {
    if (this.party) this.party.update(now);
    else if (now >= this.fetchFrom && this.isNeeded()) void this.fetch(now);
  }

  layOut(): void {
    this.party?.frames.layOut();
  }

  resetPositions(): void {
    this.party?.frames.resetPosition();
  }

  relocalize(): void {
    this.party?.relocalize();
  }

  private isNeeded(): boolean {
    const world = this.hud.world();
    return world.partyInfo !== null || world.partyInvitation !== null || world.lootRollGroupStatus().length > 0;
  }

  private async fetch(now: number): Promise<void> {
    this.fetchFrom = Infinity;
    try {
      this.party = new (await import('./partyHud')).PartyHud(this.hud);
    } catch (error) {
      console.warn('The party frames could not be loaded', error);
      this.fetchFrom = now + RETRY_MS;
    }
  }
}
