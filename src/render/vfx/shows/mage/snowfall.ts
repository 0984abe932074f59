// The flakes and hailstones of one blizzard.
import { Color, Vector3 } from 'three';
import { FULL_TURN } from '../../../../game/content/shared/numbers';
import { spriteCells } from '../../draw/spriteAtlas';
import type { PulsingArea } from '../base/pulsingAreas';
import type { ShowStage } from '../base/showStage';
import { hash } from '../base/timing';

/** Yards, and yards a second. */
const SNOW = { flakes: 300, height: 7, speed: 6.5, slant: 0.32 };
/**
 * The round number is wrapped at 64 before it seeds the hash, so a flake comes back to its first
 * landing place after 64 falls.
 */
const ROUNDS = 64;
const FALLING = new Vector3(SNOW.slant, -1, 0);
const FLAKE = { colour: new Color(0xcceeff).multiplyScalar(1.5), size: 0.34, cell: spriteCells.snowflake, pace: 1 };
const HAIL = { colour: new Color(0x8fcfff).multiplyScalar(1.6), size: 0.9, cell: spriteCells.shard, pace: 2 };

export class Snowfall {
  /** Each time round a flake comes down somewhere else, and only then is the ground asked for its height. */
  private readonly flakes = Array.from({ length: SNOW.flakes }, (_, k) => ({
    kind: k % 4 === 0 ? HAIL : FLAKE,
    headStart: hash(k),
    round: -1,
    landing: new Vector3(),
  }));
  private readonly middle = new Vector3();
  private radius = 0;

  constructor(private readonly stage: ShowStage) {}

  draw({ at, radius, tier }: PulsingArea, alpha: number): void {
    const { flakes } = this;
    const { clock, sprites, fx } = this.stage;
    // A round of -1 matches no count of falls while the clock is not negative, so a moved or
    // resized area makes each drawn flake aim anew in this frame.
    if (radius !== this.radius || !this.middle.equals(at)) for (const flake of flakes) flake.round = -1;
    this.middle.copy(at);
    this.radius = radius;
    const count = Math.min(flakes.length, fx.emitter.scaledCount(SNOW.flakes / (1 + tier)));
    for (let k = 0; k < count; k++) {
      // landing is the flake's own vector and not a copy, so a call to aim below shows in this
      // same frame.
      const { kind, headStart, round, landing } = flakes[k];
      // The whole part counts finished falls and the fraction is the way through this one. Hail at
      // pace 2 covers 13 yards a second and lands about every 0.54 seconds.
      const falls = headStart + (clock * SNOW.speed * kind.pace) / SNOW.height;
      if (Math.floor(falls) !== round) this.aim(k, Math.floor(falls));
      const height = SNOW.height * (1 - (falls % 1));
      // The sideways offset shrinks with the height, so the slanted path ends exactly on the
      // landing point. Opacity grows over the first yard fallen, which hides the jump back to the
      // top.
      sprites.write(
        landing.x - SNOW.slant * height,
        landing.y + height,
        landing.z,
        kind.colour,
        kind.size * (0.6 + 0.8 * headStart),
        kind.cell,
        alpha * Math.min(1, SNOW.height - height),
        k + clock,
        kind === HAIL ? FALLING : undefined,
      );
    }
  }

  private aim(k: number, round: number): void {
    const { x, y, z } = this.middle;
    const seed = k + 0.37 * (round % ROUNDS);
    // The square root spreads evenly drawn hashes evenly over the disc; without it the flakes
    // would crowd at the middle.
    const out = this.radius * Math.sqrt(hash(seed + 0.1));
    const angle = FULL_TURN * hash(seed + 0.2);
    this.flakes[k].round = round;
    this.stage.onGround(this.flakes[k].landing, x + out * Math.cos(angle), z + out * Math.sin(angle), y);
  }
}
