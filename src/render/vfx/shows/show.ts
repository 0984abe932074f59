// A show is what a great ability has in place of a record: it names the cues, auras and casts that it draws itself.
import type { Id } from '../../../game/content/shared/constants';
import type { Aura } from '../../../game/sim/world/aura';
import type { Entity } from '../../../game/sim/world/entity';
import type { WorldEventOf } from '../../../game/sim/world/worldEvent';
import type { ShowStage } from './base/showStage';

export type Cue = WorldEventOf<'spellfx'> & { targetId: Id };
export type GroundCue = WorldEventOf<'spellfxAt'>;
export type Blow = WorldEventOf<'damage'>;

/** Each answers whether it has drawn the thing. Where it hasn't, the ability's record does. */
type Rows<Args extends unknown[]> = Record<string, (...args: Args) => boolean>;

export interface Show {
  /** By the cue's ability, else by its kind. */
  cues?: Rows<[Cue]>;
  groundCues?: Rows<[GroundCue]>;
  /** By the aura's id, else by its kind: asked in every frame, so that nothing outlasts its state. */
  auras?: Rows<[bearer: Entity, aura: Aura]>;
  /** By the ability on the cast bar, likewise. */
  casts?: Rows<[caster: Entity]>;
  /** By the ability, when its blow is seen to land or to miss. */
  blows?: Record<string, (blow: Blow) => void>;
  onCastStart?(event: WorldEventOf<'castStart'>): void;
  onCastStop?(event: WorldEventOf<'castStop'>): void;
  onDeath?(id: Id): void;
  /** The world has taken an area away before its time. */
  onAreaEnd?(cue: GroundCue): void;
  /** Once a frame, after the auras and casts. */
  draw?(dt: number): void;
  clear?(): void;
  /** For what it holds outside the stage's batches. */
  dispose?(): void;
}

/** What a class's module exports. */
export type Troupe = (stage: ShowStage) => Show[];
