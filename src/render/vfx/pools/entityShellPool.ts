/*
 * Keeps a small fixed set of shells, at most one for each unit, and draws them round the units'
 * current middles. `flash` starts one with a set life; `hold` has to be called again before each
 * `update`, or the shell begins to fade. Both get their slot from `claim`, which decides who gives
 * way when the slots are full.
 */
import { Vector3 } from 'three';
import type { Id } from '../../../game/content/shared/constants';
import { clamp } from '../../../game/content/shared/numbers';
import type { ShapeBatch } from '../draw/shapeBatch';
import type { VfxHost } from '../host';
import { lives, Slots } from './slots';

const GROW_SECONDS = 0.18;
const FADE_SECONDS = 0.35;
const SMALLEST_RADIUS = 1.05; // yards
const middle = new Vector3();

/** See-through spheres around units: for a moment, or for as long as they are held again each frame. */
export class EntityShellPool {
  readonly slots = new Slots(8, () => ({ entityId: -1, colour: 0, held: false, priority: false }));

  constructor(private readonly host: VfxHost) {}

  /**
   * Also restarts a shell that the unit already has, so it grows anew.
   */
  flash(entityId: Id, colour: number, seconds: number): void {
    const shell = this.claim(entityId, true);
    if (!shell) return;
    shell.colour = colour;
    shell.age = 0;
    shell.life = seconds;
  }

  /** A shell with `priority` takes the place of an ordinary one, and never loses its own. */
  hold(entityId: Id, colour: number, priority = false): void {
    // The age of an existing shell is left alone, so holding it each frame doesn't restart its
    // growth.
    const shell = this.claim(entityId, priority);
    if (!shell) return;
    shell.colour = colour;
    shell.priority = priority;
    shell.held = true;
    shell.life = Infinity;
  }

  sleepEntity(entityId: Id): void {
    for (const shell of this.slots.all) if (shell.entityId === entityId) shell.active = false;
  }

  update(dt: number, time: number, air: ShapeBatch): void {
    for (const shell of this.slots.all) {
      if (!lives(shell, dt)) continue;
      // Nobody has held it since the last update, so its endless life becomes a finite one with
      // just the fade left.
      if (shell.life === Infinity && !shell.held) shell.life = shell.age + FADE_SECONDS;
      // Cleared after the check, so that the next frame needs a new call of `hold`.
      shell.held = false;
      // Also writes the point for the drawing below. A unit without an anchor loses its shell at
      // once, with no fade.
      shell.active = this.host.anchorOf(shell.entityId, 0.5, middle);
      if (!shell.active) continue;
      const grown = Math.min(1, shell.age / GROW_SECONDS);
      const alpha = 0.8 * grown * clamp((shell.life - shell.age) / FADE_SECONDS, 0, 1);
      // A unit 2 yards high gets 1.24, small ones at least 1.05; growth starts at 70 percent of
      // that.
      const radius = Math.max(SMALLEST_RADIUS, 0.62 * this.host.heightOf(shell.entityId)) * (0.7 + 0.3 * grown);
      air
        .brush('shell', shell.colour, 1.4 * (0.85 + 0.15 * Math.sin(5 * time)), alpha)
        .billboard(middle, radius, radius);
    }
  }

  private claim(entityId: Id, evicts: boolean) {
    const { all } = this.slots;
    for (const shell of all) if (shell.active && shell.entityId === entityId) return shell;
    // The first pass takes only free slots. The second, for callers that may evict, takes the
    // first shell without priority; if all have it, the result is null.
    for (let pass = 0; pass < (evicts ? 2 : 1); pass++) {
      for (const shell of all) {
        if (shell.active && (pass === 0 || shell.priority)) continue;
        shell.active = true;
        shell.entityId = entityId;
        shell.age = 0;
        // The slot may carry the flag of its last owner; `hold` sets it again after this, `flash`
        // leaves it off.
        shell.priority = false;
        return shell;
      }
    }
    return null;
  }
}
