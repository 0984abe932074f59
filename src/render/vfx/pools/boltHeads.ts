// Heads of several sprites: what lies about the one that gives a bolt its outline.
import { Vector3 } from 'three';
import type { VfxSprite } from '../draw/spriteAtlas';
import type { SpriteBatch } from '../draw/spriteBatch';

/**
 * The palette of one bolt; a part names the entry that it takes.
 */
export interface HeadColours {
  color: number;
  core: number;
  accent: number;
}

/** All lengths are in head sizes. */
interface Part {
  sprite: VfxSprite;
  tone: keyof HeadColours;
  size: number;
  /**
   * Along the flight; negative values trail behind the head.
   */
  ahead: number;
  /** There are so many, spaced round the line of flight at `aside`. */
  count?: number;
  aside?: number;
  /** Radians a second. */
  whirl?: number;
}

const LANCE: readonly Part[] = [
  { sprite: 'sparkle', tone: 'accent', size: 0.7, ahead: 0.8 },
  { sprite: 'star', tone: 'core', size: 0.4, ahead: 0.3 },
  { sprite: 'shard', tone: 'accent', size: 0.7, ahead: -0.5, count: 2, aside: 0.35 },
  { sprite: 'glowCore', tone: 'accent', size: 0.3, ahead: -0.35, count: 2, aside: 0.25, whirl: 12 },
];

/**
 * `satisfies` checks the parts but keeps the exact keys, from which `HeadParts` is derived.
 */
export const HEAD_PARTS = {
  rock: [{ sprite: 'debris', tone: 'core', size: 0.4, ahead: -0.1, count: 2, aside: 0.55, whirl: 9 }],
  wisp: [{ sprite: 'glowCore', tone: 'color', size: 0.55, ahead: -0.15, count: 3, aside: 0.42, whirl: 6 }],
  fang: [
    { sprite: 'sparkle', tone: 'accent', size: 0.45, ahead: 0.65 },
    { sprite: 'smoke', tone: 'core', size: 0.8, ahead: -0.45 },
  ],
  fel: [
    { sprite: 'star', tone: 'accent', size: 0.65, ahead: 0.55 },
    { sprite: 'firePuff', tone: 'core', size: 0.7, ahead: -0.5, count: 2, aside: 0.38 },
  ],
  lance: LANCE,
} satisfies Record<string, readonly Part[]>;
export type HeadParts = (typeof HEAD_PARTS)[keyof typeof HEAD_PARTS];

/**
 * Scratch vectors, overwritten on each call.
 */
const [side, over, at] = [new Vector3(), new Vector3(), new Vector3()];
const UP = new Vector3(0, 1, 0);

export function drawHeadParts(
  sprites: SpriteBatch,
  parts: readonly Part[],
  { head, heading }: { head: Vector3; heading: Vector3 },
  colours: HeadColours,
  scale: number,
  time: number,
): void {
  // Builds two axes across the line of flight, the first one level. The heading must have length
  // 1, or `over` and the distances ahead would be scaled with it. A vertical heading leaves both
  // axes zero, and the parts stay on the line.
  side.crossVectors(UP, heading).normalize();
  over.crossVectors(heading, side);
  for (const { sprite, tone, size, ahead, count = 1, aside = 0, whirl = 0 } of parts) {
    for (let k = 0; k < count; k++) {
      // Parts spread evenly over the circle: two lie opposite each other, at 0.9 and 0.9 + π. A
      // whirl of 12 makes nearly two turns a second.
      const angle = 0.9 + whirl * time + (2 * Math.PI * k) / count;
      at.copy(head).addScaledVector(heading, ahead * scale);
      at.addScaledVector(side, aside * scale * Math.cos(angle)).addScaledVector(over, aside * scale * Math.sin(angle));
      sprites.push(at.x, at.y, at.z, colours[tone], size * scale, sprite, 0.95, 1.7, 0, heading);
    }
  }
}
