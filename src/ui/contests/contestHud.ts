import { onDemand } from '../../game/files/onDemand';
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
  /** Null until it has been fetched. */
  display(): (new (hud: HudServices) => MatchDisplay) | null;
}

const rows: DisplayRow[] = [
  {
    isCalledFor: ({ arenaInfo }) => !!arenaInfo?.match?.fiesta,
    display: onDemand('the display of the Fiesta', async () => (await import('./arenaFiestaHud')).ArenaFiestaHud),
  },
  {
    isCalledFor: ({ arenaInfo }) => !!arenaInfo?.match?.devu,
    display: onDemand('the display of the maze', async () => (await import('./devuHud')).DevuHud),
  },
  {
    isCalledFor: ({ bgInfo }) => !!bgInfo && (bgInfo.queued || bgInfo.proposal !== null || bgInfo.match !== null),
    display: onDemand(
      'the display of the battleground',
      async () => (await import('./battleground/battlegroundHud')).BattlegroundHud,
    ),
  },
];

/** Nothing of the matches' displays is fetched before one waits or fights. */
export class ContestHud implements HudOverlay {
  private readonly shown = new Map<DisplayRow, MatchDisplay>();
  private wasFighting = false;
  private hasLookedForCards = false;

  constructor(private readonly hud: HudServices) {}

  everyTenth(): void {
    const world = this.hud.world();
    // A duel that was begun before the page was opened anew: no event tells of it.
    if (!this.hasLookedForCards && world.cardMinigameInfo?.match)
      this.hud.withWindow('cardDuel', (window) => window.open());
    this.hasLookedForCards = true;
    const fights = !!(world.arenaInfo?.match ?? world.bgInfo?.match ?? world.cupInfo?.match);
    this.hud.writer.toggleClass(document.body, 'in-match', fights);
    // Once: he may well open it again to see who leads.
    if (fights && !this.wasFighting) this.hud.loadedWindow('arena')?.close();
    this.wasFighting = fights;
    for (const row of rows) {
      const Display = !this.shown.has(row) && row.isCalledFor(world) && row.display();
      if (Display) this.shown.set(row, new Display(this.hud));
      this.shown.get(row)?.update();
    }
  }

  onEvent(event: WorldEvent): void {
    for (const display of this.shown.values()) display.onEvent?.(event);
  }

  relocalize(): void {
    for (const display of this.shown.values()) display.relocalize?.();
  }
}
