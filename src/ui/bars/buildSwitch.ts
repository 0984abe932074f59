import type { Loadout } from '../../game/content/classes/talents';
import type { GameWorld } from '../../game/sim/world/gameWorld';

/** How long a realm may take to confirm a switch before its action bar is no longer waited for. */
const PATIENCE_MS = 2000;

/** The bar follows a switch of builds only once the world has accepted it: a refusal in combat must leave it alone. */
export class BuildSwitch {
  private awaited: { loadout: Loadout; until: number } | null = null;

  constructor(
    private readonly world: () => Pick<GameWorld, 'loadouts' | 'activeLoadout' | 'talents'>,
    private readonly layOut: (bar: Loadout['bar']) => void,
  ) {}

  follow(loadout: Loadout): void {
    this.awaited = { loadout, until: performance.now() + PATIENCE_MS };
    this.settle();
  }

  settle(): void {
    if (!this.awaited) return;
    const { loadout, until } = this.awaited;
    const { loadouts, activeLoadout, talents } = this.world();
    const accepted =
      loadouts[activeLoadout]?.name === loadout.name && JSON.stringify(talents) === JSON.stringify(loadout.alloc);
    if (accepted || performance.now() > until) this.awaited = null;
    if (accepted) this.layOut(loadout.bar);
  }
}
