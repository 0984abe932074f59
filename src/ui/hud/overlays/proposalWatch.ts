import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import type { DungeonFinderProposalPopup } from '../../windows/finder/proposalPopup';
import type { HudOverlay, HudServices } from '../services';

/** Fetches the finder's popup when the player begins to wait for a group, and keeps it up to date from then on. */
export class ProposalWatch implements HudOverlay {
  private popup: DungeonFinderProposalPopup | null = null;
  private asked = false;

  constructor(private readonly hud: HudServices) {}

  everySecond(): void {
    if (this.asked || !this.hud.world().dungeonFinderInfo?.queue) return;
    this.asked = true;
    import('../../windows/finder/proposalPopup').then(
      ({ DungeonFinderProposalPopup }) => (this.popup = new DungeonFinderProposalPopup(this.hud)),
      () => (this.asked = false),
    );
  }

  everyQuarter(): void {
    this.popup?.render();
  }

  onEvent({ type }: WorldEvent): void {
    if (type === 'dfProposal') this.everySecond();
  }

  relocalize(): void {
    this.popup?.relocalize();
  }
}
