import type { Object3D } from 'three';
import { wrapAngle } from '../../../game/content/shared/geometry';
import type { Entity } from '../../../game/sim/world/entity';
import { findNode } from '../skinning';
import type { ClipSet } from '../visualDefinition';
import type { Animator } from './animator';

/** A townsperson works until he is spoken to; then he greets, and stands listening for as long as he attends. */
export class TradeIdle {
  /** His block, table or loom. It is part of his body, but must not turn with him. */
  private readonly workplace: Object3D | null;
  private greetedUntil: number | null = null;

  constructor(
    model: Object3D,
    private readonly animator: Animator,
    private readonly clips: ClipSet,
  ) {
    this.workplace = findNode(model, 'workplace') ?? null;
  }

  /** `drawnFacing` is where the body looks in this frame. */
  follow({ attention, facing }: Entity, drawnFacing: number): void {
    this.animator.setAtWork(!attention);
    const until = attention?.until ?? null;
    if (until !== null && until !== this.greetedUntil && !this.animator.oneShot)
      this.animator.playOneShot(this.clips.greeting, 1, 1, 'emote');
    this.greetedUntil = until;
    if (this.workplace) this.workplace.rotation.y = wrapAngle((attention?.restFacing ?? facing) - drawnFacing);
  }
}
