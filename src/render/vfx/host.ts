// What the effects need to know of the picture, and what they may do to it.
import type { PerspectiveCamera, Vector3 } from 'three';
import type { Id, School } from '../../game/content/shared/constants';
import type { Pos } from '../../game/content/shared/geometry';

/**
 * The ground's height. A part of an area gives the `level` of the area's middle, and then climbs no castle wall. Given the
 * height that it is to be `under`, the highest deck or roof below that counts too.
 */
export type GroundAt = (x: number, z: number, level?: number, under?: number) => number;
export type Hand = 'left' | 'right';
export type AbilitySound = 'windup' | 'release' | 'impact' | 'crit' | 'pulse' | 'spirit';

export interface VfxHost {
  readonly camera: PerspectiveCamera;
  readonly groundAt: GroundAt;
  /** The point at a fraction of a unit's height; false when it is gone. */
  anchorOf(id: Id, heightFraction: number, out: Vector3): boolean;
  /** A body without hands answers a point before its chest. */
  handOf(id: Id, hand: Hand, out: Vector3): boolean;
  /** Yards from feet to crown. */
  heightOf(id: Id): number;
  facingOf(id: Id): number;
  lightPulse(at: Pos, school: School, intensity: number, seconds: number, range?: number): void;
  setAuraGlow(id: Id, colour: number, level: number): void;
  /** Forward by so many radians, and back again. */
  bodyLean?(id: Id, radians: number, seconds: number): void;
  addShake(strength: number): void;
  screenImpact(at: Pos, strength: number): void;
  /** For the sounds that are made on the spot; recorded ones follow the world's events. */
  abilityAudio?(moment: AbilitySound, abilityId: string, at: Pos, options?: { lite?: boolean; name?: string }): void;
  /** No two of a kind crowd each other at one `id`. */
  necromancyAudio?(kind: 'lichTransform' | 'lichHeartbeat' | 'soul', at: Pos, id: Id): void;
}
