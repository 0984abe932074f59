// What one knows a theme of the rifts by at a glance: its ground, and what stands and hangs over it. Each comes with the
// first floor that wears it.

import type { IUniform } from 'three';
import type { RiftThemeId } from '../../../game/content/instances/rifts/riftFloor';
import type { HallLayout } from '../../../game/content/instances/rooms';
import type { RiftWorks } from './furniture';

export interface GroundPaint {
  /**
   * Defines `vec3 floorColour(vec3 place, vec3 stone)`: the place is in the floor's own frame, and `stone` is 0.5 on open
   * ground, less beside what stands on it and in the joints of dais and stairs. It may set `groundGlow` (light of its own),
   * `groundTilt` (how steeply the ground rises along x and z: `slopeOf` a height says it) and `groundRough`, and ask for
   * `towardPlace()`, the way from the eye.
   */
  shader: string;
  uniforms?: Record<string, IUniform>;
  /** How much of the stone's relief shows. */
  grain: number;
}

export interface RiftFace {
  ground: GroundPaint;
  /** Adds what is the theme's own to what every floor has. */
  furnish?(works: RiftWorks, layout: HallLayout): Generator<void>;
}

export const riftFaces: Record<RiftThemeId, () => Promise<RiftFace>> = {
  bone: async () => (await import('./faces/bone')).face,
  brute: async () => (await import('./faces/brute')).face,
  ember: async () => (await import('./faces/ember')).face,
  frost: async () => (await import('./faces/frost')).face,
  storm: async () => (await import('./faces/storm')).face,
  tide: async () => (await import('./faces/tide')).face,
  venom: async () => (await import('./faces/venom')).face,
  void: async () => (await import('./faces/void')).face,
};
