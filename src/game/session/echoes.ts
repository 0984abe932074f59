// What the player has just chosen shows at once, and holds against snapshots that left the realm before it knew.
import type { Entity } from '../sim/world/entity';
import type { WireUnit } from './protocol';
import { isSame, unpack } from './wireValues';

/** Half a second: longer than any delay that one can play with. */
const ECHO_SNAPSHOTS = 10;

type EchoedField =
  | 'targetId'
  | 'autoAttack'
  | 'weaponStowed'
  | 'helmHidden'
  | 'weaponSkinLoadout'
  | 'weaponSkinId'
  | 'skin'
  | 'skinCatalog';

interface Echo {
  /** Those that the realm has not named yet, the latest last. */
  choices: unknown[];
  /** What the realm last said. It says nothing when it refuses, so this must be put back. */
  told: unknown;
  snapshotsLeft: number;
}

export class Echoes {
  private readonly echoes = new Map<EchoedField, Echo>();

  has(field: EchoedField): boolean {
    return this.echoes.has(field);
  }

  choose<Field extends EchoedField>(own: Entity, field: Field, chosen: Entity[Field]): void {
    const { choices, told } = this.echoes.get(field) ?? { choices: [], told: own[field] };
    this.echoes.set(field, { choices: [...choices, chosen], told, snapshotsLeft: ECHO_SNAPSHOTS });
    own[field] = chosen;
  }

  /** What a snapshot says of the own unit. Once the realm has named the last choice, the echo has done its work. */
  hear(wire: WireUnit): void {
    for (const [field, echo] of this.echoes) {
      if (!(field in wire)) continue;
      echo.told = unpack(wire[field]);
      echo.choices.splice(0, echo.choices.findIndex((chosen) => isSame(chosen, echo.told)) + 1);
      if (echo.choices.length === 0) this.echoes.delete(field);
    }
  }

  /** After each snapshot. */
  holdOrYield(own: Entity): void {
    for (const [field, echo] of this.echoes) {
      const over = echo.snapshotsLeft-- === 0;
      (own as Record<EchoedField, unknown>)[field] = over ? echo.told : echo.choices.at(-1);
      if (over) this.echoes.delete(field);
    }
  }

  clear(): void {
    this.echoes.clear();
  }
}
