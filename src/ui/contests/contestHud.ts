import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { WorldEvent } from '../../game/sim/world/worldEvent';
import type { HudOverlay, HudServices } from '../hud/services';

/** A match's display over the game. */
interface MatchDisplay {
  update(): void;
  onEvent?(event: WorldEvent): void;
  relocalize?(): void;
}
interface DisplayRow {
  isCalledFor(world: GameWorld): boolean;
  load(): Promise<new (hud: HudServices) => MatchDisplay>;
}

const rows: Record<string, DisplayRow> = {
  fiesta: {
    isCalledFor: ({ arenaInfo }) => !!arenaInfo?.match?.fiesta,
    load: async () => (await import('./arenaFiestaHud')).ArenaFiestaHud,
  },
  devu: {
    isCalledFor: ({ arenaInfo }) => !!arenaInfo?.match?.devu,
    load: async () => (await import('./devuHud')).DevuHud,
  },
  battleground: {
    isCalledFor: ({ bgInfo }) => !!bgInfo && (bgInfo.queued || bgInfo.proposal !== null || bgInfo.match !== null),
    load: async () => (await import('./battleground/battlegroundHud')).BattlegroundHud,
  },
};

/** Nothing of the matches' displays is fetched before one waits or fights. */
export class ContestHud implements HudOverlay {
  private readonly shown = new Map<string, MatchDisplay>();
  private readonly fetching = new Set<string>();
  private wasFighting = false;
  private hasLookedForCards = false;

  constructor(private readonly hud: HudServices) {}

  everyTenth(): void {
    const world = this.hud.world();
    // A duel that was begun before the page was opened anew: no event tells of it.
    if (!this.hasLookedForCards && world.cardMinigameInfo?.match)
      this.hud.withWindow('cardDuel', (window) => window.open());
    this.hasLookedForCards = true;
    const fights = !!(world.arenaInfo?.match ?? world.bgInfo?.match);
    // Once: he may well open it again to see who leads.
    if (fights && !this.wasFighting) this.hud.loadedWindow('arena')?.close();
    this.wasFighting = fights;
    for (const name in rows) {
      const display = this.shown.get(name);
      if (display) display.update();
      else if (!this.fetching.has(name) && rows[name].isCalledFor(world)) void this.fetch(name);
    }
  }

  onEvent(event: WorldEvent): void {
    for (const display of this.shown.values()) display.onEvent?.(event);
  }

  relocalize(): void {
    for (const display of this.shown.values()) display.relocalize?.();
  }

  private async fetch(name: string): Promise<void> {
    this.fetching.add(name);
    try {
      const Display = await rows[name].load();
      this.shown.set(name, new Display(this.hud));
    } finally {
      this.fetching.delete(name);
    }
  }
}
