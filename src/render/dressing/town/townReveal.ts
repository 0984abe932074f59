import type { Object3D } from 'three';
import type { Point } from '../../../game/content/shared/geometry';

/** Says when a root's programs are ready, so that showing it holds up no frame. */
export interface RevealGate {
  rootReady(root: Object3D): boolean;
}

export interface RevealRoot extends Point {
  object: Object3D;
  /** One can walk into it: so near, it is shown whatever that costs. */
  isBuilding: boolean;
  revealed: boolean;
}

const REACH = 12; // yards
const ROOTS_A_FRAME = 2;

/** Shows a town piece by piece, nearest first. Answers how many roots it revealed. Without a gate nothing waits. */
export function revealTownRootsNearCamera(
  roots: readonly RevealRoot[],
  gate: RevealGate | null,
  x: number,
  z: number,
): number {
  const away = (root: RevealRoot) => Math.hypot(root.x - x, root.z - z);
  const waiting = roots.filter((root) => !root.revealed);
  const atOnce = waiting.filter((root) => !gate || (root.isBuilding && away(root) <= REACH));
  const ready = waiting
    .filter((root) => !atOnce.includes(root) && gate?.rootReady(root.object))
    .sort((a, b) => away(a) - away(b));
  const revealed = [...atOnce, ...ready.slice(0, ROOTS_A_FRAME)];
  for (const root of revealed) root.revealed = true;
  return revealed.length;
}
