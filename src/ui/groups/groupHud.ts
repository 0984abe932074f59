import type { Id } from '../../game/content/shared/constants';
import { onDemand } from '../../game/files/onDemand';
import type { HudOverlay, HudServices } from '../hud/services';
import type { PartyHud } from './partyHud';

const partyCode = onDemand('the party frames', () => import('./partyHud'));

/** Waits for the first invitation, party or roll, and fetches all that shows them: a lone player needs none of it. */
export class GroupHud implements HudOverlay {
  private party: PartyHud | null = null;
  /** When the page was opened. Whoever led already has seen how the loot is shared. */
  private ledAtFirst: boolean | null = null;

  constructor(private readonly hud: HudServices) {}

  /** The member or the pet whose frame the pointer is over. */
  get hoveredId(): Id | null {
    return this.party?.frames.hoveredId ?? null;
  }

  everyTenth(now: number): void {
    const { partyInfo, playerId } = this.hud.world();
    this.ledAtFirst ??= partyInfo?.leader === playerId;
    const code = !this.party && this.isNeeded() ? partyCode() : null;
    if (code) this.party = new code.PartyHud(this.hud, this.ledAtFirst);
    this.party?.update(now);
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
}
