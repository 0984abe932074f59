import { Color, Vector3 } from 'three';
import type { Pos } from '../../../../game/content/shared/geometry';
import type { VfxSprite } from '../../draw/spriteAtlas';
import type { VfxEmitter } from '../../vfxEmitter';

const GAIN = 1.6;
const tint = new Color();

/** Particles placed one by one: `from` where, perhaps `flying` how, and then what. */
export class Sparks {
  /** The share of the lesser ones that is let through. */
  share = 1;
  private owed = 0;
  private readonly at = new Vector3();
  private readonly speed = new Vector3();
  private readonly tip = new Vector3();

  constructor(private readonly emitter: VfxEmitter) {}

  from({ x, y, z }: Pos, dx = 0, dy = 0, dz = 0): this {
    this.at.set(x + dx, y + dy, z + dz);
    this.speed.set(0, 0, 0);
    this.tip.set(0, 0, 0);
    return this;
  }

  /** From a level circle; the angle counts from x toward z. */
  around(middle: Pos, angle: number, radius: number, height = 0): this {
    return this.from(middle, radius * Math.cos(angle), height, radius * Math.sin(angle));
  }

  flying(x: number, y: number, z: number): this {
    this.speed.set(x, y, z);
    return this;
  }

  /** Yards a second: out along the angle, up, and round about. */
  outward(angle: number, out: number, up = 0, round = 0): this {
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    return this.flying(cos * out - sin * round, up, sin * out + cos * round);
  }

  /** Lies level, its tip toward the angle. The edge of a slash looks out to the right of its tip. */
  lying(angle: number): this {
    this.tip.set(Math.cos(angle), 0, Math.sin(angle));
    return this;
  }

  /** One that carries the picture, and is there at any quality. */
  always(sprite: VfxSprite, colour: number, size: number, life: number, gravity = 0): void {
    const { x, y, z } = this.speed;
    tint.setHex(colour).multiplyScalar(GAIN);
    this.emitter.spawn(this.at, x, y, z, tint, size, life, gravity, sprite, this.tip);
  }

  /** One that may be spared. They are thinned evenly, so that a ring stays a ring. */
  maybe(sprite: VfxSprite, colour: number, size: number, life: number, gravity = 0): void {
    this.owed += this.share;
    if (this.owed < 1) return;
    this.owed -= 1;
    this.always(sprite, colour, size, life, gravity);
  }
}
