import type { Entity } from '../../game/sim/world/entity';
import { iconCanvas } from '../../icons/images';
import type { HudServices } from '../hud/services';

const PORTRAIT_SIDE = 84; // style pixels
const KEPT_IMAGES = 24;

function crestOf(unit: Entity): string {
  if (unit.kind === 'player') return `class_${unit.templateId}`;
  return unit.kind === 'mob' && unit.mobFamily ? `family_${unit.mobFamily}` : 'status_npc';
}

/** Faces in the unit frames: a crest at once, the real face as soon as it has been taken. */
export class PortraitDrawer {
  private readonly images = new Map<string, HTMLImageElement>();
  /** What each canvas should show; a picture that comes late for anything else is not drawn. */
  private readonly wanted = new WeakMap<HTMLCanvasElement, string>();

  constructor(private readonly hud: Pick<HudServices, 'portraitUrl' | 'uiScale'>) {
    // A driver that starts anew has emptied it.
    addEventListener('contextrestored', ({ target }) => this.wanted.delete(target as HTMLCanvasElement), true);
  }

  /** Costs next to nothing while the unit's look stays the same. */
  draw(canvas: HTMLCanvasElement, unit: Entity): void {
    const url = unit.kind === 'object' ? null : this.hud.portraitUrl(unit);
    const side = Math.ceil(PORTRAIT_SIDE * this.hud.uiScale() * devicePixelRatio);
    const picture = url ?? crestOf(unit);
    if (this.wanted.get(canvas) === picture && canvas.width === side) return;
    this.wanted.set(canvas, picture);
    const paint = (source: CanvasImageSource) => {
      const context = canvas.getContext('2d');
      if (!context || this.wanted.get(canvas) !== picture) return;
      canvas.width = canvas.height = side;
      context.imageSmoothingQuality = 'high';
      context.drawImage(source, 0, 0, side, side);
    };
    const image = url ? this.cachedImage(url) : null;
    paint(image?.naturalWidth ? image : iconCanvas('crest', crestOf(unit)));
    if (!url || !image || image.complete) return;
    const forget = () => {
      this.images.delete(url);
      if (this.wanted.get(canvas) === picture) this.wanted.delete(canvas);
    };
    image.addEventListener('load', () => paint(image), { once: true });
    image.addEventListener('error', forget, { once: true });
  }

  private cachedImage(url: string): HTMLImageElement {
    const image = this.images.get(url) ?? Object.assign(new Image(), { src: url });
    this.images.delete(url);
    this.images.set(url, image);
    if (this.images.size > KEPT_IMAGES) this.images.delete(this.images.keys().next().value as string);
    return image;
  }
}
