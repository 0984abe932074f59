// What hides a plate although its owner is in range: houses and hills before him, and the interface before the plate.
import { activeWorld } from '../../game/content/activeWorld';
import type { Pos } from '../../game/content/shared/geometry';
import { lerp } from '../../game/content/shared/numbers';
import { groundHeight } from '../../game/content/terrain/height';
import { colliderOverlaps, colliderTopAt } from '../../game/sim/movement/collider';
import { collisionWorldFor } from '../../game/sim/movement/colliders';
import type { ScreenBox } from './plateCrowd';

// Yards.
const STEP = 0.6;
/** Roofs stand out over their walls. */
const EAVES = 0.15;
/** Posts and trunks hide nobody for long; their half width is less than this. */
const SLENDER = 0.9;
/** What the owner leans on doesn't hide him. */
const OWN_ROOM = 0.8;
const GROUND_EVERY = 4; // steps

/** For the rules a well ends at its rim. For the eye it has a roof, between these heights. */
const WELL_ROOF = { low: 2, high: 3.3 };

function passesWellRoof(seed: number, from: Pos, to: Pos, length: number): boolean {
  for (const { x, z, r } of activeWorld().props.wells) {
    const share = ((x - from.x) * (to.x - from.x) + (z - from.z) * (to.z - from.z)) / length ** 2;
    if (
      !(share > 0 && share < 1) ||
      Math.hypot(lerp(from.x, to.x, share) - x, lerp(from.z, to.z, share) - z) > r + EAVES
    )
      continue;
    const height = lerp(from.y, to.y, share) - groundHeight(x, z, seed);
    if (height > WELL_ROOF.low && height < WELL_ROOF.high) return true;
  }
  return false;
}

export function isSightBlocked(seed: number, from: Pos, to: Pos): boolean {
  const world = collisionWorldFor(seed);
  const length = Math.hypot(to.x - from.x, to.z - from.z);
  if (passesWellRoof(seed, from, to, length)) return true;
  for (let step = 1; step * STEP < length - OWN_ROOM; step++) {
    const share = (step * STEP) / length;
    const x = lerp(from.x, to.x, share);
    const y = lerp(from.y, to.y, share);
    const z = lerp(from.z, to.z, share);
    if (step % GROUND_EVERY === 0 && groundHeight(x, z, seed) > y) return true;
    for (const body of world.builtAt(x, z)) {
      if (body.cameraTopY <= y || Math.max(body.hw, body.hd) < SLENDER || !colliderOverlaps(body, x, z, EAVES))
        continue;
      if (!body.topSlope || colliderTopAt(body, x, z) > y) return true;
    }
  }
  return false;
}

/** Measuring forces a layout, and the interface seldom moves. */
const MEASURE_SECONDS = 0.5;

/** Where the parts of the page that are marked `data-covers-world` lie over a layer. */
export class InterfaceCover {
  readonly boxes: ScreenBox[] = [];
  private measureAt = 0;

  constructor(private readonly layer: HTMLElement) {}

  update(time: number): void {
    if (time < this.measureAt) return;
    this.measureAt = time + MEASURE_SECONDS;
    const origin = this.layer.getBoundingClientRect();
    this.boxes.length = 0;
    for (const part of document.querySelectorAll('[data-covers-world]')) {
      const { left, bottom, width, height } = part.getBoundingClientRect();
      if (width > 0 && height > 0)
        this.boxes.push({ sx: left + width / 2 - origin.left, sy: bottom - origin.top, width, height });
    }
  }
}
