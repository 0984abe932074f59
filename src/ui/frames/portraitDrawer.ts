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
  private readonly images = new Map<string, Promise<HTMLImageElement>>();
  /** What each canvas should show; a picture that comes late for anything else is not drawn. */
  private readonly wanted = new WeakMap<HTMLCanvasElement, string>();

  constructor(private readonly hud: Pick<HudServices, 'portraitUrl' | 'uiScale'>) {}

  /** Costs next to nothing while the unit's look stays the same. */
  draw(canvas: HTMLCanvasElement, unit: Entity): void {
    const url = unit.kind === 'object' ? null : this.hud.portraitUrl(unit);
    const side = Math.ceil(PORTRAIT_SIDE * this.hud.uiScale() * devicePixelRatio);
    const picture = url ?? crestOf(unit);
    if (this.wanted.get(canvas) === picture && canvas.width === side) return;
    this.wanted.set(canvas, picture);
    canvas.width = canvas.height = side;
    const paint = (image: CanvasImageSource) => {
      const context = canvas.getContext('2d');
      if (!context || this.wanted.get(canvas) !== picture) return;
      context.imageSmoothingQuality = 'high';
      context.drawImage(image, 0, 0, side, side);
    };
    const paintCrest = () => paint(iconCanvas('crest', crestOf(unit)));
    if (url) this.decoded(url).then(paint, paintCrest);
    else paintCrest();
  }

  private decoded(url: string): Promise<HTMLImageElement> {
    let loading = this.images.get(url);
    if (!loading) {
      const image = new Image();
      image.src = url;
      loading = image.decode().then(() => image);
      loading.catch(() => this.images.delete(url));
    }
    this.images.delete(url);
    this.images.set(url, loading);
    if (this.images.size > KEPT_IMAGES) this.images.delete(this.images.keys().next().value as string);
    return loading;
  }
}
