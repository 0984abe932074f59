import { createDomWriter } from '../../../ui/kit/createDomWriter';
import { byId } from '../../../ui/kit/elements';
import { landingHeight } from '../../sim/movement/ground';
import type { RunningWorld } from '../runningWorld';
import { isMovementBlocked } from './clickMove';

/** Even the shortest walk shows its mark this long. */
const PULSE_MS = 300;
const OFF_SCREEN_MARGIN_PX = 80;

/** The ring on the page that marks where a clicked walk ends. */
export class ClickMarker {
  private readonly element = byId('click-move-marker');
  private readonly writer = createDomWriter();
  private readonly point = { x: 0, z: 0 };
  private pulse = 0;
  private shownUntil = 0;

  updateClickMarker({ input, world, renderer }: RunningWorld, now: number): void {
    const { element, writer, point } = this;
    const walk = input.clickMove;
    if (walk.pulse !== this.pulse) {
      this.pulse = walk.pulse;
      this.shownUntil = now + PULSE_MS;
      for (const animation of element.getAnimations({ subtree: true })) animation.currentTime = 0;
    }
    if (walk.goal) Object.assign(point, walk.goal);
    const wanted = !world.player.dead && (walk.goal !== null || now < this.shownUntil);
    const at = wanted
      ? renderer.worldToScreen(point.x, landingHeight(world.cfg.seed, point.x, point.z) + 0.05, point.z)
      : null;
    const outside = at && Math.max(-at.x, -at.y, at.x - innerWidth, at.y - innerHeight) > OFF_SCREEN_MARGIN_PX;
    const shown = at !== null && !at.behind && !outside;
    writer.toggleClass(element, 'active', shown);
    writer.toggleClass(element, 'pulse', shown && now < this.shownUntil);
    if (!shown) return;
    writer.toggleClass(element, 'entity', walk.entityId !== null);
    writer.toggleClass(element, 'blocked', walk.goal !== null && isMovementBlocked(world.player));
    writer.setTransform(element, `translate(${Math.round(at.x)}px, ${Math.round(at.y)}px) translate(-50%, -50%)`);
  }
}
