import type { HudOverlay, HudServices } from '../hud/services';
import { byId } from '../kit/elements';

const GAP = 18; // style pixels

/** Keeps the column of trackers below the minimap and all that hangs on it. */
export class MinimapStackOffset implements HudOverlay {
  private readonly minimap = byId('minimap-wrap');
  private readonly stack = byId('right-tracker-stack');

  constructor(private readonly hud: Pick<HudServices, 'uiScale' | 'writer'>) {
    // Told after the page is laid out, so measuring costs a frame nothing.
    const sizes = new ResizeObserver(() => this.layOut());
    const watch = () => {
      for (const element of [this.minimap, ...this.minimap.children]) sizes.observe(element);
    };
    new MutationObserver(watch).observe(this.minimap, { childList: true });
    watch();
  }

  layOut(): void {
    const { minimap, hud } = this;
    // A keep's name takes two lines, and the badges hang below it.
    const label = byId('zone-label');
    hud.writer.setStyleProp(minimap, '--label-end', `${label.offsetTop + label.offsetHeight}px`);
    const boxes = [minimap, ...minimap.children].map((element) => element.getBoundingClientRect());
    const lowest = Math.max(...boxes.filter(({ height }) => height > 0).map(({ bottom }) => bottom));
    const shown = boxes[0].width > 0 && boxes[0].height > 0;
    hud.writer.setStyleProp(this.stack, '--stack-top', shown ? `${Math.ceil(lowest / hud.uiScale()) + GAP}px` : '');
  }
}
