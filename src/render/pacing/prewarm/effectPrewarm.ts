// Looks that lie over a body, such as that of one who hides, have programs of their own. They are made ready on hidden
// copies before anybody needs them.
import { Group, type Scene } from 'three';
import { type InteriorKind, interiorSiteAt } from '../../../game/content/instances/interiors';
import { isRenderFeatureOff } from '../../../game/settings/renderFeatures';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { CharacterVisual } from '../../characters/characterVisual';
import type { EntityView } from '../../entityView';
import { inCategory } from '../../measuring/renderCategory';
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

type SlotsOf = (visual: CharacterVisual) => ReturnType<CharacterVisual['prewarmEffectSlots']>;

const ANYBODYS = (['ghost', 'spirit'] as const).map(
  (effect): SlotsOf =>
    (visual) =>
      visual.prewarmEffectSlots(effect),
);
/** What a fight there will lay over those who fight it. */
const IN_A_FIGHT: Partial<Record<InteriorKind, SlotsOf>> = {
  nythraxis: (visual) => visual.prewarmSoulRendSlots(),
};

/** Whoever refuses a program so often won't take it the next time either, and each try costs idle moments. */
const MOST_TRIES = 3;

export class EffectPrewarm {
  private readonly readied = new WeakSet<CharacterVisual>();
  private readonly refusals = new WeakMap<CharacterVisual, number>();
  private turn = Promise.resolve();
  private readonly isOff = isRenderFeatureOff('liveprewarm');

  constructor(private readonly host: EffectPrewarmHost) {}

  /** True once the player can hide, and die, without a stall. */
  async warmSelf(): Promise<boolean> {
    const visual = this.host.views.get(this.host.sim.playerId)?.visual;
    if (!visual) return false;
    let isReady = true;
    for (const slotsOf of ANYBODYS) isReady = (await this.warm(visual, slotsOf)) && isReady;
    return isReady || this.givesUp(visual);
  }

  /** Called now and then: for all who have come into sight since, one after the other. */
  warmForFight(): void {
    const { sim, views } = this.host;
    const { x, z } = sim.player.pos;
    const site = interiorSiteAt(x, z);
    const slotsOf = site && IN_A_FIGHT[site.interior.kind];
    if (!slotsOf || this.isOff) return;
    for (const { entity, visual } of views.values()) {
      if (entity.kind !== 'player' || !visual || this.readied.has(visual)) continue;
      this.readied.add(visual);
      this.turn = this.turn
        .then(() => views.get(entity.id)?.visual !== visual || this.warm(visual, slotsOf))
        .catch(() => false)
        .then((isReady) => {
          if (!isReady && !this.givesUp(visual)) this.readied.delete(visual);
        });
    }
  }

  private givesUp(visual: CharacterVisual): boolean {
    const refusals = (this.refusals.get(visual) ?? 0) + 1;
    this.refusals.set(visual, refusals);
    return refusals >= MOST_TRIES;
  }

  /** False when a program was refused. */
  async warm(visual: CharacterVisual, slotsOf: SlotsOf): Promise<boolean> {
    const { host } = this;
    await patientIdleWait();
    const slots = host.isShutDown ? [] : slotsOf(visual);
    if (slots.length === 0) return true;
    const group = Object.assign(new Group(), { name: 'effect-prewarm', visible: false });
    for (const { source, overlay } of slots)
      group.add(Object.assign(source.clone(false), { material: overlay, visible: true }));
    host.scene.add(inCategory('prewarm', group));
    try {
      const { failed } = await host.programs.prepare(group, GPU_PRIORITY.VISIBLE_PREWARM, 'effect-prewarm');
      return !failed;
    } finally {
      group.removeFromParent();
    }
  }
}
