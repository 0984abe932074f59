import { onDemand } from '../../../game/files/onDemand';
import type { DungeonFinderProposalPopup } from '../../windows/finder/proposalPopup';
import type { HudOverlay, HudServices } from '../services';

const popupCode = onDemand('the popup of the dungeon finder', () => import('../../windows/finder/proposalPopup'));

/** Fetches the finder's popup when the player begins to wait for a group, and keeps it up to date from then on. */
export class ProposalWatch implements HudOverlay {
  private popup: DungeonFinderProposalPopup | null = null;

  constructor(private readonly hud: HudServices) {}

  everyQuarter(): void {
    const info = this.hud.world().dungeonFinderInfo;
    const code = !this.popup && (info?.queue || info?.proposal) ? popupCode() : null;
    if (code) this.popup = new code.DungeonFinderProposalPopup(this.hud);
    this.popup?.render();
  }

  relocalize(): void {
    this.popup?.relocalize();
  }
}
