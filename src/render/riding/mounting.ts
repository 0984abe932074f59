// Gives each rider's view the mount that the world says he sits on.
import type { Object3D } from 'three';
import { mountDefOf } from '../../game/content/riding/mountDefs';
import type { Entity } from '../../game/sim/world/entity';
import { mountVisualKey } from '../characters/bodies/mounts';
import { visualAssetCheck } from '../characters/definitions';
import type { EntityView } from '../entityView';
import type { Stage } from '../stage';
import { MountBody } from './mountBody';

/** Until his mount can be drawn without a stall, a rider is shown on foot. */
export class Mounting {
  /** The mount that is being fetched or built for a view, or couldn't be. */
  private readonly awaited = new WeakMap<EntityView, string>();
  private readonly called = new Set<string>();

  constructor(
    private readonly stage: Pick<Stage, 'compileGate'>,
    private readonly urgencyOf: (rider: Entity) => number,
    /** Who clicks the beast means its rider. */
    private readonly clickTargets: Object3D[],
  ) {}

  follow(view: EntityView): void {
    const { mountKey, mountCastKey } = view.entity;
    if (view.mount && view.mount.def.key !== mountKey) this.dismount(view);
    // Its file is fetched while he is still calling it; a failure shows when he is up.
    if (mountCastKey && !this.called.has(mountCastKey)) {
      this.called.add(mountCastKey);
      visualAssetCheck(mountVisualKey(mountCastKey))?.catch(() => {});
    }
    if (view.mount || (this.awaited.get(view) ?? '') === mountKey) return;
    this.awaited.set(view, mountKey);
    this.bring(view, mountKey).catch((error: unknown) => console.warn(`No body for the mount ${mountKey}`, error));
  }

  dismount(view: EntityView): void {
    this.awaited.delete(view);
    if (!view.mount) return;
    this.clickTargets.splice(this.clickTargets.indexOf(view.mount.visual.clickProxy), 1);
    view.mount.visual.dispose();
    view.mount = null;
    view.visual?.root.position.set(0, 0, 0);
    view.visual?.root.quaternion.identity();
  }

  private async bring(view: EntityView, key: string): Promise<void> {
    const def = mountDefOf(key);
    if (!def) return;
    await visualAssetCheck(mountVisualKey(key));
    const body = new MountBody(def);
    await this.stage.compileGate(body.visual.root, this.urgencyOf(view.entity));
    if (this.awaited.get(view) !== key || view.mount) body.visual.dispose();
    else {
      view.mount = body;
      view.group.add(body.visual.root);
      this.clickTargets.push(body.visual.clickProxy);
    }
  }
}
