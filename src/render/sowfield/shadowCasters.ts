import type { Sphere, Vector3 } from 'three';

export interface ViewProbe {
  position: Vector3;
  /** A unit vector. */
  forward: Vector3;
  near: number;
}

const LONGEST_SHADOW = 30; // yards

/** Whether a thing lies before the viewer, or behind him with the light, so that its shadow may fall before him. */
export function shadowCasterInView({ center, radius }: Sphere, view: ViewProbe, toLight: Vector3): boolean {
  const { position, forward, near } = view;
  const ahead =
    (center.x - position.x) * forward.x + (center.y - position.y) * forward.y + (center.z - position.z) * forward.z;
  const shadowAhead = -LONGEST_SHADOW * (toLight.x * forward.x + toLight.z * forward.z);
  return ahead + Math.max(0, shadowAhead) + radius > near;
}
