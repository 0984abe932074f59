import {
  DataArrayTexture,
  LinearFilter,
  LinearMipmapLinearFilter,
  RepeatWrapping,
  RGBAFormat,
  SRGBColorSpace,
} from 'three';
import { bgPaintSwatches } from '../../../game/content/contests/field/paint';
import { evictTexture, loadTexture } from '../../assets/loaders';
import { paintCanvas } from '../../assets/painted';

const paths = bgPaintSwatches.map(({ texture }) => `/textures/terrain/${texture}_Color.jpg`);
const bySize = new Map<number, Swatches>();

/** All ground textures of the field in one, a layer each. Kept for the next match, which asks again for what is missing. */
export function loadSwatches(size: number): Promise<DataArrayTexture> {
  const swatches = bySize.get(size) ?? new Swatches(size);
  bySize.set(size, swatches);
  return swatches.complete();
}

class Swatches {
  private readonly pixels: Uint8Array;
  private readonly array: DataArrayTexture;
  /** Layers without their picture, which are black. */
  private readonly missing = new Set(paths.keys());
  private work: Promise<DataArrayTexture> | null = null;

  constructor(private readonly size: number) {
    this.pixels = new Uint8Array(paths.length * size * size * 4);
    const array = new DataArrayTexture(this.pixels, size, size, paths.length);
    array.format = RGBAFormat;
    array.wrapS = array.wrapT = RepeatWrapping;
    array.magFilter = LinearFilter;
    array.minFilter = LinearMipmapLinearFilter;
    array.generateMipmaps = true;
    array.anisotropy = 4;
    array.colorSpace = SRGBColorSpace;
    this.array = array;
  }

  complete(): Promise<DataArrayTexture> {
    this.work ??= this.paint().finally(() => {
      this.work = null;
    });
    return this.work;
  }

  private async paint(): Promise<DataArrayTexture> {
    const { array, missing, size } = this;
    const pictures = await Promise.all(
      [...missing].map((layer) =>
        loadTexture(paths[layer]).then(
          ({ image }) => ({ layer, image: image as CanvasImageSource }),
          (error: unknown) => console.error(error),
        ),
      ),
    );
    if (missing.size === 0) return array;
    paintCanvas(size, size, (pen) => {
      pen.imageSmoothingQuality = 'high';
      for (const picture of pictures) {
        if (!picture) continue;
        const { layer, image } = picture;
        pen.clearRect(0, 0, size, size);
        pen.drawImage(image, 0, 0, size, size);
        this.pixels.set(pen.getImageData(0, 0, size, size).data, layer * size * size * 4);
        missing.delete(layer);
        evictTexture(paths[layer]);
      }
    });
    array.needsUpdate = true;
    return array;
  }
}
