// Who stirs the water: bodies that enter it, move in it, leave it or fall into it.
import type { Id } from '../../../game/content/shared/constants';
import { clamp } from '../../../game/content/shared/formulas';
import type { EntityView } from '../../entityView';
import type { WaterWaveSimulation } from './waterWaves';

/** Yards moved from one push to the next. */
const STRIDE = 0.9;
const JUMP = 6; // yards; after it a body has made no wake on the way
const HARD_FALL = 4; // yards
const BODY_RADIUS = 1;
const MOUNTED_RADIUS = 1.4;

interface Contact {
  x: number;
  z: number;
  wet: boolean;
  /** The highest point since the feet left the ground. */
  peak: number;
}

export class WaterContacts {
  private readonly contacts = new WeakMap<EntityView, Contact>();

  constructor(private readonly waves: WaterWaveSimulation) {}

  sync(views: ReadonlyMap<Id, EntityView>): void {
    for (const view of views.values()) if (view.visual && !view.entity.ghost) this.follow(view);
  }

  private follow(view: EntityView): void {
    const { motion, group, liveScale } = view;
    const { x, y, z } = group.position;
    const wet = motion.wading || (motion.swimming && !motion.submerged);
    let contact = this.contacts.get(view);
    if (!contact) {
      contact = { x, z, wet, peak: y };
      this.contacts.set(view, contact);
    }
    if (!wet && !contact.wet) {
      contact.peak = motion.airborne ? Math.max(contact.peak, y) : y;
      contact.x = x;
      contact.z = z;
      return;
    }
    const [dx, dz] = [x - contact.x, z - contact.z];
    const moved = Math.sqrt(dx * dx + dz * dz);
    if (wet === contact.wet && moved < STRIDE) return;
    const { waves } = this;
    const radius = (motion.mounted ? MOUNTED_RADIUS : BODY_RADIUS) * clamp(liveScale, 0.5, 3);
    const speed = motion.speed / 4;
    if (!wet) waves.releaseContact(x, z, radius, speed, dx, dz);
    else if (!contact.wet) {
      const fallen = (contact.peak - y) / HARD_FALL;
      if (fallen > 0.1) waves.addSplash(x, z, radius * (1.2 + fallen), 0.6 + 1.2 * fallen);
      else waves.enterContact(x, z, radius, speed, dx, dz);
    } else if (moved < JUMP)
      waves.moveContact(contact.x, contact.z, x, z, radius, speed, dx, dz, 1.2 + 0.15 * motion.speed);
    contact.x = x;
    contact.z = z;
    contact.wet = wet;
    contact.peak = y;
  }
}
