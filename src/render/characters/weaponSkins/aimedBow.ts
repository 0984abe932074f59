import { type Object3D, Quaternion } from 'three';
import { weaponSkinsById } from '../../../game/content/items/weaponSkins';
import { findNode } from '../skinning';
import { weaponHoldersOf } from '../weapons';

const TURN_SECONDS = 0.14;
const facing = new Quaternion();
const wanted = new Quaternion();

/** A hand holds a bow as it would a blade. For a shot it is set upright, and points where its owner does. */
export class AimedBow {
  private readonly held: Quaternion;
  /** From the bow as it was modelled to the node that hangs in the hand. */
  private readonly within: Quaternion;
  private blend = 0;

  constructor(private readonly node: Object3D) {
    this.held = node.quaternion.clone();
    this.within = findNode(node, 'grip')?.quaternion.clone().invert() ?? new Quaternion();
  }

  turn(owner: Object3D, dt: number, isShooting: boolean): void {
    const step = dt / TURN_SECONDS;
    this.blend = Math.min(1, Math.max(0, this.blend + (isShooting ? step : -step)));
    this.node.quaternion.copy(this.held);
    if (this.blend === 0) return;
    facing.identity();
    for (let part = this.node.parent; part && part !== owner; part = part.parent) facing.premultiply(part.quaternion);
    this.node.quaternion.slerp(wanted.copy(facing).invert().multiply(this.within), this.blend);
  }
}

export function aimedBowsOf(model: Object3D, skinId: string): AimedBow[] {
  if (weaponSkinsById[skinId]?.weaponType !== 'bow') return [];
  return weaponHoldersOf(model)
    .filter(({ userData, parent }) => userData.weaponModel === skinId && parent?.name.startsWith('handslot'))
    .map((holder) => new AimedBow(holder));
}
