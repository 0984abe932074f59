import { PointLight, type Scene } from 'three';
import { SCHOOL_COLORS } from '../../game/content/shared/colors';
import { distXZ, type Point, type Pos } from '../../game/content/shared/geometry';
import { own } from '../../game/content/shared/records';

const PLAIN_FLASH = 0xffe28a;
const LIFT = 1.1; // yards

interface Flash {
  remaining: number;
  duration: number;
  peak: number;
}
const intensityOf = ({ remaining, duration, peak }: Flash): number => peak * (remaining / duration) ** 2;

/** Brief bursts of light for spells. The lights never leave the scene, so no program changes. */
export class FlashLightPool {
  private readonly flashes;

  constructor(
    scene: Scene,
    readonly capacity: number,
  ) {
    this.flashes = Array.from({ length: capacity }, () => ({
      light: new PointLight(0xffffff, 0, 7, 2),
      remaining: 0,
      duration: 1,
      peak: 0,
    }));
    for (const { light } of this.flashes) scene.add(light);
  }

  /** Takes a free light, else the one closest to its end. */
  pulse(position: Pos, school: string, peak = 6, duration = 0.45, range = 7): void {
    let flash = this.flashes[0];
    for (const other of this.flashes) if (other.remaining < flash.remaining) flash = other;
    flash.light.color.setHex(own<number>(SCHOOL_COLORS, school) ?? PLAIN_FLASH);
    flash.light.position.set(position.x, position.y + LIFT, position.z);
    flash.light.distance = range;
    flash.remaining = flash.duration = duration;
    flash.peak = peak;
  }

  /** The intensity of all that shines within so many yards. */
  shineNear(point: Point, yards: number): number {
    let sum = 0;
    for (const flash of this.flashes) if (distXZ(flash.light.position, point) < yards) sum += intensityOf(flash);
    return sum;
  }

  update(dt: number): void {
    for (const flash of this.flashes) {
      flash.remaining = Math.max(0, flash.remaining - dt);
      flash.light.intensity = intensityOf(flash);
    }
  }
}
