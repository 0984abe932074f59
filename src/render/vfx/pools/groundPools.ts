// What spells leave on the ground for a moment: waves and marks.
import { Vector3 } from 'three';
import type { Pos } from '../../../game/content/shared/geometry';
import { FULL_TURN, lerp } from '../../../game/content/shared/numbers';
import { Cloth, GROUND_LIFT, GROUND_PULL } from '../draw/drape';
import type { ShapeBatch } from '../draw/shapeBatch';
import { type DecalKind, decalCells } from '../draw/sharedVfxTextures';
import type { GroundAt } from '../host';
import { lives, Slots } from './slots';

/** A wave's tail is this share of its radius, but no longer than so many yards. */
const TAIL = { share: 0.32, yards: 1.8 };
/** An upright ring of more yards than this thins out, or it would veil the fight. */
const OPAQUE_RADIUS = 0.8;
const RUNE_SPIN = 0.35; // radians a second

export class ShockwaveRingPool {
  readonly slots;

  constructor(groundAt: GroundAt) {
    this.slots = new Slots(32, () => ({
      cloth: new Cloth(groundAt),
      at: new Vector3(),
      radius: 1,
      colour: 0,
      intensity: 1,
      vertical: false,
      opacity: 1,
    }));
  }

  /** A flat ring follows the land; a vertical one faces the eye. */
  spawn(at: Pos, radius: number, seconds: number, colour: number, intensity: number, vertical = false, delay = 0) {
    const ring = this.slots.take(seconds, delay);
    ring.at.copy(at);
    ring.radius = radius;
    ring.colour = colour;
    ring.intensity = intensity;
    ring.vertical = vertical;
    ring.opacity = vertical ? Math.min(1, OPAQUE_RADIUS / radius) : 1;
    if (!vertical) ring.cloth.lay(at.x, at.z, radius, at.y);
    return ring;
  }

  update(dt: number, ground: ShapeBatch, air: ShapeBatch): void {
    for (const ring of this.slots.all) {
      if (!lives(ring, dt)) continue;
      const left = 1 - ring.age / ring.life;
      const tail = Math.min(TAIL.share, TAIL.yards / ring.radius);
      const batch = ring.vertical ? air : ground;
      batch.brush(
        'ring',
        ring.colour,
        ring.intensity,
        ring.opacity * left ** (ring.vertical ? 2.5 : 1.2),
        1 - left ** 4,
        tail,
      );
      if (ring.vertical) air.backdrop(ring.at, ring.radius);
      else ring.cloth.draw(ground);
    }
  }
}

const REACH = { seconds: 1.4, arrivesAt: 0.45, height: 1.5, cells: 96 };

/** A low band of light that runs out to where a blessing ends. It stands, since from afar a flat one is lost in the grass. */
export class ReachLinePool {
  readonly slots = new Slots(4, () => ({ x: 0, z: 0, from: 0, to: 0, colour: 0 }));

  constructor(private readonly groundAt: GroundAt) {}

  spawn({ x, z }: Pos, from: number, to: number, colour: number): void {
    Object.assign(this.slots.take(REACH.seconds), { x, z, from, to, colour });
  }

  update(dt: number, ground: ShapeBatch, reducedMotion: boolean): void {
    for (const line of this.slots.all) {
      if (!lives(line, dt)) continue;
      const share = line.age / line.life;
      const out = reducedMotion ? 1 : 1 - (1 - Math.min(1, share / REACH.arrivesAt)) ** 2;
      ground.brush('ribbon', line.colour, 1.8, Math.min(1, (1 - share) / 0.4), 0.8, 0.4);
      this.stand(ground, line.x, line.z, lerp(line.from, line.to, out));
    }
  }

  private stand(ground: ShapeBatch, x: number, z: number, radius: number): void {
    if (!ground.grid(REACH.cells, 1, GROUND_PULL)) return;
    const level = this.groundAt(x, z);
    for (let row = 0; row <= 1; row++) {
      for (let cell = 0; cell <= REACH.cells; cell++) {
        const angle = (FULL_TURN * cell) / REACH.cells;
        const [atX, atZ] = [x + radius * Math.sin(angle), z + radius * Math.cos(angle)];
        const y = this.groundAt(atX, atZ, level) + GROUND_LIFT + row * REACH.height;
        ground.vertex(atX, y, atZ, angle, 2 * row - 1);
      }
    }
  }
}

/** A mark grows out of the ground, stays, and crumbles: 1 is gone. */
function dissolveAt(share: number): number {
  if (share < 0.08) return 1 - share / 0.08;
  return share < 0.55 ? 0 : (1.2 * (share - 0.55)) / 0.45;
}

export class GroundDecalPool {
  readonly slots;

  constructor(groundAt: GroundAt) {
    this.slots = new Slots(12, () => ({ cloth: new Cloth(groundAt), colour: 0, kind: 'rune' as DecalKind, angle: 0 }));
  }

  spawn({ x, y, z }: Pos, radius: number, colour: number, kind: DecalKind, seconds: number): void {
    const decal = this.slots.take(seconds);
    decal.cloth.lay(x, z, radius, y);
    decal.colour = colour;
    decal.kind = kind;
    decal.angle = 7 * Math.random();
  }

  update(dt: number, ground: ShapeBatch, reducedMotion: boolean): void {
    for (const decal of this.slots.all) {
      if (!lives(decal, dt)) continue;
      ground.brush('decal', decal.colour, 1.6, 1, dissolveAt(decal.age / decal.life), decalCells[decal.kind]);
      decal.cloth.draw(ground, decal.angle + (decal.kind === 'rune' && !reducedMotion ? RUNE_SPIN * decal.age : 0));
    }
  }
}
