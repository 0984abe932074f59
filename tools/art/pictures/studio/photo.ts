import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { Box3, type Matrix4, Vector3 } from 'three';
import { clamp01 } from '../../../../src/game/content/shared/numbers';
import { exposed } from './fields';
import { Film } from './film';
import { type Model, tone } from './mesh';

const SUPERSAMPLING = 4;
/** Seen with x to the right, y up and z toward the viewer. */
const LIGHTS = [
  { from: new Vector3(-0.5, 0.6, 0.62), colour: new Vector3(...tone(0xfff4e0, 1.5)) },
  { from: new Vector3(0.6, -0.3, 0.75), colour: new Vector3(...tone(0xa8c0f0, 0.5)) },
];
const AMBIENT = 0.3;
const RIM = new Vector3(...tone(0xffd0a0, 0.3));

function boundsOf(model: Model, pose: Matrix4): Box3 {
  const bounds = new Box3();
  for (const { positions } of model) {
    for (let at = 0; at < positions.length; at += 3)
      bounds.expandByPoint(new Vector3().fromArray(positions, at).applyMatrix4(pose));
  }
  return bounds;
}

/** A model alone on a clear ground, without perspective. It, or what of it lies in `bounds`, fills `share` of the side. */
export function photograph(
  model: Model,
  pose: Matrix4,
  side: number,
  share: number,
  bounds = boundsOf(model, pose),
): Canvas {
  const fine = side * SUPERSAMPLING;
  const middle = bounds.getCenter(new Vector3());
  const size = bounds.getSize(new Vector3());
  const zoom = (fine * share) / Math.max(size.x, size.y);
  const project = (point: Vector3) =>
    point.set(fine / 2 + (point.x - middle.x) * zoom, fine / 2 - (point.y - middle.y) * zoom, point.z);
  const film = new Film(
    fine,
    fine,
    { project },
    model.map((mesh) => ({ mesh, matrix: pose })),
  );

  const large = createCanvas(fine, fine);
  const image = large.getContext('2d').createImageData(fine, fine);
  const bytes = image.data;
  const [colour, normal, falling] = [new Vector3(), new Vector3(), new Vector3()];
  for (let pixel = 0; pixel < fine * fine; pixel++) {
    if (!film.surfaceAt(pixel, colour, normal)) continue;
    falling.setScalar(AMBIENT);
    for (const light of LIGHTS) falling.addScaledVector(light.colour, clamp01(normal.dot(light.from)));
    colour.multiply(falling).addScaledVector(RIM, (1 - Math.abs(normal.z)) ** 3);
    bytes.set([exposed(colour.x), exposed(colour.y), exposed(colour.z), 255], pixel * 4);
  }
  large.getContext('2d').putImageData(image, 0, 0);

  const photo = createCanvas(side, side);
  const pen = photo.getContext('2d');
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(large, 0, 0, side, side);
  return photo;
}
