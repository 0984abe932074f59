// Flames that stand about a burning area: a flat glow alone is lost in the grass.
import type { Pos } from '../../../../game/content/shared/geometry';
import { vectors } from '../../draw/shapeBatch';
import type { ShowStage } from './showStage';
import { hash } from './timing';

/** Radians from one to the next, which leaves no rows. */
const SPREAD = 2.39996;
const [foot, tip] = vectors(2);

/** `size` is their height in yards, more or less. */
export function drawGroundFire(
  stage: ShowStage,
  area: Pos,
  radius: number,
  count: number,
  colour: number,
  size: number,
  alpha: number,
): void {
  const { air, clock } = stage;
  for (let k = 0; k < count; k++) {
    const out = 0.9 * radius * Math.sqrt((k + 0.5) / count);
    const angle = SPREAD * k;
    stage.onGround(foot, area.x + out * Math.cos(angle), area.z + out * Math.sin(angle), area.y);
    const height = size * alpha * (0.7 + 0.6 * hash(k)) * (0.85 + 0.15 * Math.sin(7 * clock + 2 * k));
    air.brush('blaze', colour, 1.7, 0.9 * alpha, 0, hash(k));
    air.post(foot, tip.copy(foot).setY(foot.y + height), 0.29 * height);
  }
}
