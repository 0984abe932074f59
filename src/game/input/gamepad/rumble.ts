import type { WorldEvent } from '../../sim/world/worldEvent';

/** Share of one's health that makes a blow heavy. */
const HEAVY = 0.15;

interface Shake {
  strong: number;
  weak: number;
  ms: number;
}
const HEAVY_HIT: Shake = { strong: 0.8, weak: 0.4, ms: 220 };
const CRITICAL: Shake = { strong: 0.2, weak: 0.6, ms: 120 };
const DEATH: Shake = { strong: 1, weak: 1, ms: 700 };

/** What a blow is worth in the player's hands: a heavy one taken, a critical one struck, his death. */
export function shakeFor(event: WorldEvent, me: { id: number; maxHp: number }): Shake | null {
  if (event.type === 'death') return event.entityId === me.id ? DEATH : null;
  if (event.type !== 'damage') return null;
  if (event.targetId === me.id) return event.amount >= me.maxHp * HEAVY ? HEAVY_HIT : null;
  return event.sourceId === me.id && event.crit ? CRITICAL : null;
}

/** `strength` is the player's setting, 0 for none. */
export function rumble(pad: Gamepad | null, { strong, weak, ms }: Shake, strength: number): void {
  if (strength <= 0) return;
  pad?.vibrationActuator
    ?.playEffect('dual-rumble', { duration: ms, strongMagnitude: strong * strength, weakMagnitude: weak * strength })
    // A pad that was just pulled out can't shake.
    .catch(() => {});
}
