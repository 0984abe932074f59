import { onDemand } from '../../game/files/onDemand';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { HudOverlay, HudServices } from '../hud/services';
import { procModeOf } from './procModes';

export interface ClassPiece extends HudOverlay {
  resetPosition?(): void;
}

interface PieceRow {
  wanted(world: GameWorld): boolean;
  /** Null until it has been fetched. */
  piece(): (new (hud: HudServices) => ClassPiece) | null;
}

const PIECES: PieceRow[] = [
  {
    wanted: ({ player }) => player.petId != null || player.summonedIds.length > 0,
    piece: onDemand('the pet bar', async () => (await import('./petBar')).PetBar),
  },
  {
    wanted: ({ player }) => player.paladinDevotion !== undefined,
    piece: onDemand('the gauge of Devotion', async () => (await import('./devotionGauge')).DevotionGauge),
  },
  {
    wanted: ({ talentSpec }) => talentSpec === 'affliction',
    piece: onDemand('the meter of doom', async () => (await import('./doomMeter')).DoomMeter),
  },
  {
    wanted: (world) => procModeOf(world) !== null,
    piece: onDemand('the signs of procs', async () => (await import('./procOverlay')).ProcOverlay),
  },
];

/** What only some classes have. Each piece is fetched when its owner first needs it, and hides itself afterwards. */
export class ClassHud implements HudOverlay {
  private readonly built = new Map<PieceRow, ClassPiece>();

  constructor(private readonly hud: HudServices) {}

  everyTenth(now: number): void {
    for (const row of PIECES) {
      const Piece = !this.built.has(row) && row.wanted(this.hud.world()) && row.piece();
      if (Piece) this.built.set(row, new Piece(this.hud));
    }
    for (const piece of this.built.values()) piece.everyTenth?.(now);
  }

  relocalize(): void {
    for (const piece of this.built.values()) piece.relocalize?.();
  }

  layOut(): void {
    for (const piece of this.built.values()) piece.layOut?.();
  }

  resetPositions(): void {
    for (const piece of this.built.values()) piece.resetPosition?.();
  }
}
