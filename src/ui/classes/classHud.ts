import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { HudOverlay, HudServices } from '../hud/services';
import { procModeOf } from './procModes';

export interface ClassPiece extends HudOverlay {
  resetPosition?(): void;
}

interface PieceRow {
  wanted(world: GameWorld): boolean;
  load(): Promise<new (hud: HudServices) => ClassPiece>;
}

const PIECES: PieceRow[] = [
  {
    wanted: ({ player }) => player.petId != null || player.summonedIds.length > 0,
    load: async () => (await import('./petBar')).PetBar,
  },
  {
    wanted: ({ player }) => player.paladinDevotion !== undefined,
    load: async () => (await import('./devotionGauge')).DevotionGauge,
  },
  {
    wanted: ({ talentSpec }) => talentSpec === 'affliction',
    load: async () => (await import('./doomMeter')).DoomMeter,
  },
  { wanted: (world) => procModeOf(world) !== null, load: async () => (await import('./procOverlay')).ProcOverlay },
];

const RETRY_MS = 5000;

/** What only some classes have. Each piece is fetched when its owner first needs it, and hides itself afterwards. */
export class ClassHud implements HudOverlay {
  private readonly built: ClassPiece[] = [];
  /** By row, the earliest time to ask for it. */
  private readonly dueAt = PIECES.map(() => 0);

  constructor(private readonly hud: HudServices) {}

  everyTenth(now: number): void {
    for (let row = 0; row < PIECES.length; row++) {
      if (now >= this.dueAt[row] && PIECES[row].wanted(this.hud.world())) void this.build(row, now);
    }
    for (const piece of this.built) piece.everyTenth?.(now);
  }

  relocalize(): void {
    for (const piece of this.built) piece.relocalize?.();
  }

  layOut(): void {
    for (const piece of this.built) piece.layOut?.();
  }

  resetPositions(): void {
    for (const piece of this.built) piece.resetPosition?.();
  }

  private async build(row: number, now: number): Promise<void> {
    this.dueAt[row] = Number.POSITIVE_INFINITY;
    try {
      const Piece = await PIECES[row].load();
      this.built.push(new Piece(this.hud));
    } catch (error) {
      console.warn('A part of the HUD could not be loaded', error);
      this.dueAt[row] = now + RETRY_MS;
    }
  }
}
