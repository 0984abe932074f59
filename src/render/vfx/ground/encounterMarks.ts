// What a great fight asks of its players, drawn on the floor where it asks it.

import { SOUL_REND } from '../../../game/sim/instances/raid/tuning';
import type { Entity } from '../../../game/sim/world/entity';
import type { AbilityFxLayer } from '../abilityFxLayer';
import { Cloth } from '../draw/drape';

interface MarkLook {
  radius: number;
  colour: number;
  /** Fills until the aura runs out. */
  fills: boolean;
}

/** By aura. None is red: red says "leave", and these say "come". */
const MARKS = new Map<string, MarkLook>([
  ['nythraxis_soul_rend', { radius: SOUL_REND.shareRadius, colour: 0xb56bff, fills: true }],
  ['nythraxis_wardstone_lit', { radius: 3, colour: 0xffd36a, fills: false }],
]);
const MOST = 8;

export class EncounterMarks {
  private readonly cloths: Cloth[];
  private used = 0;

  constructor(private readonly fx: AbilityFxLayer) {
    this.cloths = Array.from({ length: MOST }, () => new Cloth(fx.host.groundAt));
  }

  begin(): void {
    this.used = 0;
  }

  draw({ auras, pos }: Entity): void {
    for (const { id, remaining, duration } of auras) {
      const look = MARKS.get(id);
      const cloth = look && this.cloths[this.used];
      if (!look || !cloth) continue;
      this.used++;
      cloth.lay(pos.x, pos.z, look.radius);
      const progress = look.fills && duration > 0 ? 1 - remaining / duration : 0;
      // Several often overlap, and whoever stands in them must still be seen.
      const [strength, cover] = look.fills ? [1.2, 0.4] : [1.8, 1];
      cloth.draw(this.fx.ground.brush('danger', look.colour, strength, cover, progress));
    }
  }
}
