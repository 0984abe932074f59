// Houses, towers and great trees as they are seen from miles away: each model from all sides.

import { createCanvas } from '@napi-rs/canvas';
import { Matrix4, Vector3 } from 'three';
import {
  FAR_PICTURE_SIDES,
  farPictureCell,
  farPictureRadius,
  farPictureUrl,
} from '../../../src/game/content/models/farPictures';
import { DEFAULT_SEED } from '../../../src/game/content/shared/constants';
import { FULL_TURN } from '../../../src/game/content/shared/numbers';
import { type TallKind, tallKinds } from '../../../src/game/content/terrain/growth/farStand';
import type { ArtRow } from '../pipeline/artRow';
import { Film } from './studio/film';
import { type Model, modelOf, tone } from './studio/mesh';

const SAMPLES = 4; // a side of each pixel
/** A window by day. At night it is lit. */
const GLASS = [0.13, 0.2, 0.29];
const QUALITY = 78;

/** Sums of square roots of colours, of normals and lit panes, and how many samples hit the model. */
function look(model: Model, kind: TallKind, side: number, cell: number): Float32Array {
  const fine = cell * SAMPLES;
  const radius = farPictureRadius(kind);
  const matrix = new Matrix4().makeRotationY((FULL_TURN * side) / FAR_PICTURE_SIDES);
  const project = (point: Vector3) =>
    point.set(fine * (0.5 + point.x / (2 * radius)), fine * (1 - point.y / kind.size.height), point.z);
  const things = model.map((mesh) => ({ mesh, matrix, tint: tone(kind.dyes[mesh.name] ?? 0xffffff) }));
  const film = new Film(fine, fine, { project }, things);
  const sums = new Float32Array(cell * cell * 7);
  const [colour, normal] = [new Vector3(), new Vector3()];
  for (let pixel = 0; pixel < fine * fine; pixel++) {
    const mesh = film.surfaceAt(pixel, colour, normal);
    if (!mesh) continue;
    const pane = /glow|flame/i.test(mesh.name);
    if (pane) colour.fromArray(GLASS);
    const at = 7 * (Math.floor(pixel / fine / SAMPLES) * cell + Math.floor((pixel % fine) / SAMPLES));
    for (let part = 0; part < 3; part++) sums[at + part] += Math.sqrt(Math.min(1, colour.getComponent(part)));
    sums[at + 3] += normal.x;
    sums[at + 4] += normal.y;
    sums[at + 5] += pane ? 1 : 0;
    sums[at + 6]++;
  }
  return sums;
}

async function paint(kind: TallKind, bytes: Uint8Array): Promise<Uint8Array> {
  const model = await modelOf({ path: kind.url, wave: 1, make: () => bytes });
  const cell = farPictureCell(kind);
  const canvas = createCanvas(FAR_PICTURE_SIDES * cell, 2 * cell);
  const pen = canvas.getContext('2d');
  const image = pen.createImageData(canvas.width, canvas.height);
  const { data } = image;
  for (let side = 0; side < FAR_PICTURE_SIDES; side++) {
    const sums = look(model, kind, side, cell);
    for (let pixel = 0; pixel < cell * cell; pixel++) {
      const [red, green, blue, x, y, pane, hits] = sums.subarray(7 * pixel, 7 * pixel + 7);
      if (!hits) continue;
      const to = 4 * ((Math.floor(pixel / cell) * FAR_PICTURE_SIDES + side) * cell + (pixel % cell));
      const alpha = (255 * hits) / SAMPLES ** 2;
      data.set([...[red, green, blue].map((part) => (255 * part) / hits), alpha], to);
      data.set(
        [127.5 + (127.5 * x) / hits, 127.5 + (127.5 * y) / hits, (255 * pane) / hits, alpha],
        to + data.length / 2,
      );
    }
  }
  pen.putImageData(image, 0, 0);
  return canvas.encode('webp', QUALITY);
}

export const farPictureRow = (kind: TallKind): ArtRow => ({
  path: farPictureUrl(kind),
  wave: 2,
  cost: 0.5,
  from: [kind.url],
  make: (_, [bytes] = []) => paint(kind, bytes),
});

export const rows: ArtRow[] = tallKinds(DEFAULT_SEED).map(farPictureRow);
