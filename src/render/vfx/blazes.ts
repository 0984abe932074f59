import { Vector3 } from 'three';
import type { Point } from '../../game/content/shared/geometry';
import type { GroundAt } from './host';
import { lives, Slots } from './pools/slots';
import type { Spray, VfxEmitter } from './vfxEmitter';
import { PALETTES } from './visuals/palettes';

// Seconds.
const CATCHES_AFTER = 0.3; // the bottle's flight
const FLARING = 1.2;
const BURNS_FOR = 20;
const DYING_DOWN = 5;

/** Counts are a second. Sized for a hut: flames up its walls and out of its thatch, then sparks, then smoke. */
// biome-ignore format: a table
const LAYERS: readonly Spray[] = [
  { count: 26, sprites: ['flame', 'firePuff'], radius: [1.5, 1.9], height: [0.3, 1.6], out: -0.3, up: [0.8, 1.6], size: [0.8, 1.4], life: [0.5, 0.9] },
  { count: 34, sprites: ['flame', 'firePuff'], radius: [0.2, 1.4], height: [2.1, 3], out: -0.5, up: [1.2, 2.6], size: [1.2, 2.1], life: [0.6, 1] },
  { count: 10, sprites: ['sparkle'], radius: [0, 1.2], height: 3, out: [0, 1], up: [2, 4], swirl: 2, size: [0.12, 0.25], life: [1, 1.8] },
  { count: 7, sprites: ['smoke'], tones: [[0x2a2522, 1]], radius: [0, 0.7], height: 3.8, up: [1.4, 2.2], size: [1.8, 3], life: [2, 3.2] },
];

const foot = new Vector3();

/** Things that have been set on fire. */
export class Blazes {
  private readonly fires = new Slots(5, () => ({ x: 0, z: 0 }));

  constructor(
    private readonly groundAt: GroundAt,
    private readonly emitter: VfxEmitter,
  ) {}

  ignite({ x, z }: Point): void {
    Object.assign(this.fires.take(BURNS_FOR, CATCHES_AFTER), { x, z });
  }

  update(dt: number): void {
    for (const fire of this.fires.all) {
      if (!lives(fire, dt)) continue;
      const vigour = Math.min(1, 0.3 + fire.age / FLARING, (fire.life - fire.age) / DYING_DOWN);
      foot.set(fire.x, this.groundAt(fire.x, fire.z), fire.z);
      for (const layer of LAYERS) this.emitter.stream(layer, foot, PALETTES.fire, dt * vigour);
    }
  }

  clear(): void {
    this.fires.clear();
  }
}
