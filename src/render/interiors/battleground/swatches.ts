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

const arrays = new Map<number, Promise<DataArrayTexture>>();

/** All ground textures of the field in one, a layer each. Kept for the next match. */
export function loadSwatches(size: number): Promise<DataArrayTexture> {
  let array = arrays.get(size);
  if (!array) {
    array = loadSwatchTextureArray(
      bgPaintSwatches.map(({ texture }) => `/textures/terrain/${texture}_Color.jpg`),
      size,
    );
    arrays.set(size, array);
  }
  return array;
}

/** A picture that can't be had leaves its layer black. */
async function loadSwatchTextureArray(paths: readonly string[], size: number): Promise<DataArrayTexture> {
  const pictures = await Promise.all(
    paths.map((path) =>
      loadTexture(path).catch((error: unknown) => {
        console.error(error);
        return null;
      }),
    ),
  );
  const pixels = new Uint8Array(paths.length * size * size * 4);
  paintCanvas(size, size, (pen) => {
    pen.imageSmoothingQuality = 'high';
    for (const [layer, picture] of pictures.entries()) {
      if (!picture) continue;
      pen.clearRect(0, 0, size, size);
      pen.drawImage(picture.image as CanvasImageSource, 0, 0, size, size);
      pixels.set(pen.getImageData(0, 0, size, size).data, layer * size * size * 4);
    }
  });
  for (const path of paths) evictTexture(path);
  const array = new DataArrayTexture(pixels, size, size, paths.length);
  array.format = RGBAFormat;
  array.wrapS = array.wrapT = RepeatWrapping;
  array.magFilter = LinearFilter;
  array.minFilter = LinearMipmapLinearFilter;
  array.generateMipmaps = true;
  array.anisotropy = 4;
  array.colorSpace = SRGBColorSpace;
  array.needsUpdate = true;
  return array;
}
