import { BufferAttribute, BufferGeometry, SphereGeometry } from 'three';
import { expect, it } from 'vitest';
import { sanitizeAppearance } from '../../../../game/content/models/appearance';
import { buildStubbleDecalGeometry } from './decalGeometry';
import { decalPrepTasks } from './faceDecals';
import { headFrameOf } from './headFrame';
import { paintMakeupRows } from './makeup';
import { paintStubbleRows, stubbleOf } from './stubble';

const SIZE = 64;
const painted = (paint: (pixels: Uint8Array) => void) => {
  const pixels = new Uint8Array(SIZE * SIZE * 4);
  paint(pixels);
  return pixels;
};
const alphas = (pixels: Uint8Array) => pixels.filter((_, i) => i % 4 === 3);
/** Down from the crown, toward the face. */
const alphaAt = (pixels: Uint8Array, polar: number) =>
  pixels[(Math.floor((0.5 + polar / 360) * SIZE) * SIZE + SIZE / 2) * 4 + 3];

it('shorn hair shades the scalp and a beard the jaw; a face without either stays clean', () => {
  const stubble = painted((pixels) => paintStubbleRows({ scalp: 'crop', beard: 'short' }, pixels, 0, SIZE, SIZE));
  expect([alphaAt(stubble, 10) > 40, alphaAt(stubble, 85), alphaAt(stubble, 140) > 10]).toEqual([true, 0, true]);
  expect([alphas(stubble)[0], stubble[0]]).toEqual([0, 232]); // outside the globe
  const clean = painted((pixels) => paintStubbleRows({ scalp: null, beard: null }, pixels, 0, SIZE, SIZE));
  expect(new Set(alphas(clean))).toEqual(new Set([0]));
  const rose = painted((pixels) => paintMakeupRows({ eyeshadow: 'none', blush: 'rose' }, pixels, 0, SIZE, SIZE));
  expect([...rose.slice(0, 4)]).toEqual([0xb5, 0x54, 0x5c, 0]);
  expect(Math.max(...alphas(rose))).toBeCloseTo(255 * 0.34, -1);

  const look = (fields: object, head: 'knight' | null = null) => ({ app: sanitizeAppearance(fields), worn: { head } });
  expect(stubbleOf(look({ hair: 'crop', beard: 'short' }, 'knight'))).toEqual({ scalp: null, beard: null });
  expect(decalPrepTasks(look({ hair: 'long' }), null)).toEqual([]);
});

it('cuts its skin out of the head, and lets a midpoint follow the joints of both its ends', () => {
  const head = new SphereGeometry(0.1, 24, 16).translate(0, 1.65, 0);
  const { count } = head.attributes.position;
  const joints = new Uint8Array(count * 4).map((_, i) => (i % 4 === 0 ? (i / 4) % 2 : 0));
  const weights = new Float32Array(count * 4).map((_, i) => Number(i % 4 === 0));
  head.setAttribute('skinIndex', new BufferAttribute(joints, 4));
  head.setAttribute('skinWeight', new BufferAttribute(weights, 4));
  const decal = buildStubbleDecalGeometry(head, headFrameOf(head), { scalp: 'crop', beard: null });
  const { position, skinWeight } = decal?.attributes ?? {};
  decal?.computeBoundingBox();
  expect(decal?.boundingBox?.min.y).toBeGreaterThan(1.56);
  const sums = new Set<number>();
  const halves = new Set<number>();
  for (let i = 0; i < position.count; i++) {
    sums.add(Math.round(100 * (skinWeight.getX(i) + skinWeight.getY(i))));
    halves.add(Math.round(100 * skinWeight.getX(i)));
  }
  expect([sums, halves]).toEqual([new Set([100]), new Set([100, 50])]);
  expect(buildStubbleDecalGeometry(new BufferGeometry(), null, { scalp: 'crop', beard: null })).toBeNull();
});
