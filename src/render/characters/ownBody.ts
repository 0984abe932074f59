// While the player walks as a spirit, his body lies where he fell.
import { Group, Sphere } from 'three';
import type { Entity } from '../../game/sim/world/entity';
import { attachGated } from '../compiling';
import { inCategory } from '../measuring/renderCategory';
import type { Frame, PictureSystem, Stage } from '../stage';
import { type CharacterVisual, createEntityVisual } from './characterVisual';
import { createMotionState } from './motion/motionState';

const SIGHT = 120; // yards
/**
 * Shared and never changed: a body that lies there is dead in every frame.
 */
const motion = { ...createMotionState(), dead: true };
const bounds = new Sphere(undefined, 3);

export class OwnBody implements PictureSystem {
  private readonly group = inCategory('entity:player', new Group());
  private visual: CharacterVisual | null = null;
  private facing = 0;

  constructor(private readonly stage: Stage) {}

  sync({ dt, focus, frustum }: Frame): void {
    const { player } = this.stage.sim;
    // His spirit will look another way.
    if (player.dead && !player.ghost) this.facing = player.facing;
    const at = player.ghost ? player.corpsePos : null;
    // Runs each frame without a corpse in sight, so `dispose` must bear repeating. Coming back
    // within 120 yards lays the body anew.
    if (!at || Math.hypot(at.x - focus.x, at.z - focus.z) > SIGHT) {
      this.dispose();
      return;
    }
    if (!this.visual) this.lay(player);
    // `set` returns the position itself, so one line moves the body and the sphere tested against
    // the view.
    bounds.center.copy(this.group.position.set(at.x, at.y, at.z));
    const onScreen = frustum.intersectsSphere(bounds);
    this.visual?.setActive(onScreen);
    if (onScreen) this.visual?.update(dt, motion, true);
  }

  dispose(): void {
    this.visual?.dispose();
    this.visual = null;
    this.group.removeFromParent();
  }

  private lay(spirit: Entity): void {
    const visual = createEntityVisual(spirit);
    // With no visual yet, `this.visual` stays null and `sync` tries again next frame.
    if (!visual) return;
    // A copy, so the body is drawn as no ghost while the player's entity remains one.
    visual.syncEntity({ ...spirit, ghost: false });
    visual.setWeaponSkin(spirit.weaponSkinId ?? null);
    visual.setShadow(this.stage.profile.shadowMap > 0);
    this.group.rotation.y = this.facing;
    this.group.add(visual.root);
    const { scene } = this.stage;
    const isGone = () => this.visual !== visual;
    // Set before attaching, or `isGone` would already be true. It compares identity, so a body
    // laid later doesn't pass for this one.
    this.visual = visual;
    attachGated(scene, this.group, (body) => this.stage.compileGate(body), isGone).catch(() => {}); // he is up again
  }
}
