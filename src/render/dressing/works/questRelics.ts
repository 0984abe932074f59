// The two quest objects that have no file: the crypt's ritual circle and the ancient diary.

import {
  AdditiveBlending,
  BoxGeometry,
  type BufferGeometry,
  CircleGeometry,
  CylinderGeometry,
  DoubleSide,
  Group,
  type Material,
  Mesh,
  MeshBasicMaterial,
  TorusGeometry,
} from 'three';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { cachedStandardMaterial, markSharedGeometry, markSharedMaterial } from '../../assets/materials';
import { mergeAll } from '../merging/geometry';
import { cachedForProfile } from '../propAssets';

const QUARTER = Math.PI / 2;
const SIDES = [-1, 1];

const box = (width: number, height: number, depth: number) => new BoxGeometry(width, height, depth);
const drum = (top: number, foot: number, height: number, sides: number) =>
  new CylinderGeometry(top, foot, height, sides);
const ring = (radius: number, tube: number, sides: number) =>
  new TorusGeometry(radius, tube, 8, sides).rotateX(QUARTER);

/** One draw call for all shapes of a material. */
function part(material: Material, shapes: BufferGeometry[], shadows = true): Mesh {
  const mesh = new Mesh(markSharedGeometry(mergeAll(shapes) ?? shapes[0]), material);
  mesh.castShadow = mesh.receiveShadow = shadows;
  return mesh;
}

export function buildRitualCircle(): Group {
  return cachedForProfile('crypt_ritual_circle', () => {
    const stone = (color: number) => cachedStandardMaterial({ color, roughness: 0.96 });
    const glow = cachedStandardMaterial({
      color: 0xb58cff,
      emissive: 0x6d39d6,
      emissiveIntensity: 1.4,
      roughness: 0.55,
    });
    const haze = new MeshBasicMaterial({
      color: 0x6f45d8,
      opacity: 0.22,
      transparent: true,
      side: DoubleSide,
      forceSinglePass: true,
      blending: AdditiveBlending,
      depthWrite: false,
    });
    const altarTurn = 0.16;
    const atPillars = (shape: () => BufferGeometry, y: number) =>
      [0, 1, 2, 3].map((k) =>
        shape()
          .translate(0, y, 3.45)
          .rotateY((k + 0.5) * QUARTER),
      );
    const runes = Array.from({ length: 8 }, (_, k) =>
      box(0.58, 0.035, 0.13)
        .translate(0, 0.38, k % 2 ? 2.45 : 3.05)
        .rotateY((k * FULL_TURN) / 8),
    );
    return new Group().add(
      part(stone(0x57544e), [
        drum(3.8, 4.1, 0.18, 28).translate(0, 0.09, 0),
        ...SIDES.map((side) =>
          box(0.22, 0.66, 0.82)
            .translate(side * 0.78, 0.45, 0)
            .rotateY(altarTurn),
        ),
      ]),
      part(stone(0x8f8b80), [
        ring(3.15, 0.15, 32).translate(0, 0.25, 0),
        ...atPillars(() => drum(0.28, 0.34, 0.92, 6), 0.56),
      ]),
      part(stone(0x726b62), [box(2.2, 0.24, 1.2).translate(0, 0.86, 0).rotateY(altarTurn)]),
      part(
        glow,
        [ring(1.95, 0.08, 28).translate(0, 0.29, 0), ...runes, ...atPillars(() => drum(0.22, 0.18, 0.08, 6), 1.05)],
        false,
      ),
      part(markSharedMaterial(haze), [new CircleGeometry(2.55, 32).rotateX(-QUARTER).translate(0, 0.315, 0)], false),
    );
  });
}

export function buildAncientDiary(): Group {
  return cachedForProfile('royal_seal', () => {
    const [width, height, depth, band] = [0.92, 0.32, 0.68, 0.05];
    const studs = SIDES.flatMap((x) =>
      SIDES.map((z) =>
        drum(0.07, 0.07, 0.03, 8)
          .rotateX(QUARTER)
          .translate(x * (width / 2 - 0.1), 0.325, z * (depth / 2 - 0.1)),
      ),
    );
    const frame = SIDES.flatMap((side) => [
      box(0.72 * width, 0.012, 0.03).translate(0, 0.326, side * 0.36 * depth),
      box(0.03, 0.012, 0.72 * depth).translate(side * 0.36 * width, 0.326, 0),
    ]);
    const cross = [box(0.035, 0.014, 0.34).translate(0, 0.338, 0), box(0.11, 0.016, 0.028).translate(0, 0.339, 0)];
    return new Group().add(
      part(cachedStandardMaterial({ color: 0xe8dcb8, roughness: 0.95 }), [
        box(0.94 * width, height - 2 * band, 0.94 * depth).translate(0, height / 2, 0),
      ]),
      part(cachedStandardMaterial({ color: 0xc9701f }), [
        ...[band / 2, height - band / 2].map((y) => box(width, band, depth).translate(0, y, 0)),
        box(0.06, height, depth).translate(-0.43, height / 2, 0),
      ]),
      part(cachedStandardMaterial({ color: 0xd9a636, roughness: 0.4, metalness: 0.65 }), [
        ...studs,
        ...frame,
        ...cross.map((bar) => bar.rotateY(Math.PI / 4)),
        drum(0.035, 0.035, 0.03, 8)
          .rotateZ(QUARTER)
          .translate(0.47, height / 2, 0),
      ]),
      part(cachedStandardMaterial({ color: 0x8a5a1c, roughness: 0.5, metalness: 0.55 }), [
        new CircleGeometry(0.15, 6)
          .rotateX(-QUARTER)
          .rotateY(Math.PI / 6)
          .translate(0, 0.33, 0),
        box(0.05, 1.1 * height, 0.14).translate(width / 2 - 0.02, height / 2, 0),
      ]),
    );
  });
}
