// Looks that lie over a body, such as that of one who hides, have programs of their own. They are made ready on hidden
// copies before anybody needs them.
import { Group, type Scene } from 'three';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { CharacterVisual } from '../../characters/characterVisual';
import type { PrewarmedEffect } from '../../characters/surfaces/effectMaterials';
import type { EntityView } from '../../entityView';
import { GPU_PRIORITY } from '../gpuPriority';
import type { Programs } from '../programs';
import { patientIdleWait } from './zonePrewarm';

export interface EffectPrewarmHost {
  readonly sim: GameWorld;
  readonly scene: Scene;
  readonly views: ReadonlyMap<number, EntityView>;
  readonly programs: Programs;
  readonly isShutDown: boolean;
}

const ANYBODYS: readonly PrewarmedEffect[] = ['ghost', 'spirit'];

export class EffectPrewarm {
  constructor(private readonly host: EffectPrewarmHost) {}

  /** True once the player can hide, and die, without a stall. */
  async warmSelf(): Promise<boolean> {
    const visual = this.host.views.get(this.host.sim.playerId)?.visual;
    if (!visual) return false;
    for (const effect of ANYBODYS) await this.warm(visual, effect);
    return true;
  }

  async warm(visual: CharacterVisual, effect: PrewarmedEffect): Promise<void> {
    const { host } = this;
    await patientIdleWait();
    const slots = host.isShutDown ? [] : visual.prewarmEffectSlots(effect);
    if (slots.length === 0) return;
    const group = Object.assign(new Group(), { name: `effect-prewarm-${effect}`, visible: false });
    for (const { source, overlay } of slots)
      group.add(Object.assign(source.clone(false), { material: overlay, visible: true }));
    host.scene.add(group);
    try {
      await host.programs.prepare(group, GPU_PRIORITY.VISIBLE_PREWARM, 'effect-prewarm');
    } finally {
      group.removeFromParent();
    }
  }
}
