// Who has come to see it. One figure, a thousand times over: they sit, get up when it pleases them, and throw up their arms.

import {
  BufferAttribute,
  BufferGeometry,
  Color,
  InstancedBufferAttribute,
  InstancedMesh,
  type Material,
  Matrix4,
  Vector3,
} from 'three';
import { FULL_TURN, lerp } from '../../../game/content/shared/numbers';
import { sharedUniforms } from '../../assets/air';
import { createWorldMaterial } from '../../assets/materials';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';
import { sharedMaterial } from '../../dressing/propAssets';
import { drawAt } from '../dressings';
import { Stonework, type Triple } from '../stonework';
import { type Bank, outFrom, ROW_DEPTH, ROWS, rowAt } from './stands';

const APART = 0.98; // yards
const cloth = new Color(0xffffff);
const skin = new Color(0xc99a74);
const hair = new Color(0x4a3428);
/** Blocks of one colour stand together. */
const ROBES = [0x9c2f28, 0xb5532c, 0xc9953c, 0xd8c6a4, 0x7d6f68, 0x5c4c58].map((hex) => new Color(hex));

/** What its shader is told of a corner: a robe is dyed, a head isn't, and a sleeve goes up. */
const [HEAD, ROBE, SLEEVE] = [0, 1, 2];

/** Looks to +z, 1.35 yards high as it sits. */
function makeFigure(): BufferGeometry {
  const parts: number[] = [];
  const work = new Stonework('plain');
  const face = (corners: Triple[], colour: Color, tone: number, part: number) => {
    work.face(corners, colour, tone);
    for (const _ of corners) parts.push(part);
  };
  const ring = (radius: number, y: number, k: number, sides: number, ahead = 0): Triple => {
    const turn = (FULL_TURN * (k + 0.5)) / sides;
    return [radius * Math.sin(turn), y, 0.8 * radius * Math.cos(turn) + ahead];
  };
  const band = (low: readonly number[], high: readonly number[], sides: number, colour: Color, part: number) => {
    for (let k = 0; k < sides; k++)
      face(
        [
          ring(low[0], low[1], k, sides),
          ring(low[0], low[1], k + 1, sides),
          ring(high[0], high[1], k + 1, sides),
          ring(high[0], high[1], k, sides),
        ],
        colour,
        0.7 + 0.3 * Math.cos((FULL_TURN * (k + 1)) / sides),
        part,
      );
  };
  band([0.42, 0], [0.27, 0.86], 5, cloth, ROBE);
  band([0.27, 0.86], [0.1, 1.02], 5, cloth, ROBE);
  band([0.12, 0.96], [0.23, 1.2], 5, skin, HEAD);
  band([0.24, 1.2], [0.05, 1.4], 5, hair, HEAD);
  for (const side of [-1, 1]) {
    const arm: Triple[] = [
      [side * 0.3, 0.84, 0.12],
      [side * 0.46, 0.84, 0.12],
      [side * 0.42, 0.5, 0.3],
      [side * 0.3, 0.5, 0.3],
    ];
    face(side < 0 ? arm : [...arm].reverse(), cloth, 0.95, SLEEVE);
  }
  const { positions, normals, colours, indices } = work.mould();
  return new BufferGeometry()
    .setAttribute('position', new BufferAttribute(positions, 3))
    .setAttribute('normal', new BufferAttribute(normals, 3))
    .setAttribute('color', new BufferAttribute(colours, 3))
    .setAttribute('aPart', new BufferAttribute(Float32Array.from(parts), 1))
    .setIndex([...Array.from(indices)]);
}

const crowdMaterial = (): Material =>
  patchShader(createWorldMaterial({ vertexColors: true, roughness: 0.95 }), 'spectators', (shader) => {
    shader.uniforms.uTime = sharedUniforms.uTime;
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: 'attribute float aPart; attribute vec4 aRobe; attribute vec4 aSide; uniform float uTime;',
      color_vertex: 'vColor.rgb *= mix(vec3(1.0), aRobe.rgb, step(0.5, aPart));',
      begin_vertex: /* glsl */ `
        // A wave goes round the arena, and between waves some have their own reasons.
        float mine = aRobe.a, round = fract(0.055 * uTime + aSide.z);
        float wave = smoothstep(0.0, 0.025, round) * smoothstep(0.11, 0.05, round);
        float own = smoothstep(0.82, 0.95, sin(0.7 * uTime * (0.6 + mine) + 90.0 * mine));
        float up = max(wave, 0.8 * own);
        transformed.y += 0.42 * up + 0.05 * up * abs(sin(9.0 * uTime + 50.0 * mine));
        if (aPart > 1.5) transformed.y += up * 2.2 * (0.84 - position.y);
        // For a lens behind the wall nobody is there.
        if (dot(cameraPosition.xz - modelMatrix[3].xz, aSide.xy) > aSide.w) transformed *= 0.0;`,
    });
  });

export function seatSpectators(
  banks: readonly Bank[],
  isStair: (station: number) => boolean,
  share: number,
): InstancedMesh {
  const places: Matrix4[] = [];
  const robes: number[] = [];
  const sides: number[] = [];
  const at = new Vector3();
  const size = new Vector3();
  for (const { stations } of banks)
    for (let k = 1; k < stations.length; k++) {
      const [a, b] = [stations[k - 1], stations[k]];
      for (let row = 0; row < ROWS; row++) {
        const { out, y } = rowAt(row);
        const [from, to] = [a, b].map((station) => outFrom(station, out + 0.55 * ROW_DEPTH, y));
        const length = Math.hypot(to[0] - from[0], to[2] - from[2]);
        const seats = Math.floor(length / APART);
        const block = drawAt(Math.floor(row / 3) + from[0], from[2]);
        for (let seat = 0; seat < seats; seat++) {
          const along = (seat + 0.5) / seats;
          if (isStair(k) && along > 0.27 && along < 0.73) continue;
          const [x, z] = [lerp(from[0], to[0], along), lerp(from[2], to[2], along)];
          const draw = drawAt(7 * x, 7 * z);
          if (draw > share) continue;
          const turn = lerp(a.turn, b.turn, along);
          const grown = 0.92 + 0.22 * drawAt(z, x);
          places.push(
            new Matrix4()
              .makeRotationY(turn + Math.PI + 0.5 * (draw / share - 0.5))
              .scale(size.set(grown, grown, grown))
              .setPosition(at.set(x, y, z)),
          );
          const robe = drawAt(3 * x, z) < 0.62 ? block : drawAt(x, 5 * z);
          ROBES[Math.floor(ROBES.length * robe)].toArray(robes, robes.length);
          robes.push(drawAt(x, 2 * z));
          const [outX, outZ] = [Math.sin(turn), Math.cos(turn)];
          sides.push(outX, outZ, Math.atan2(x, z) / FULL_TURN, a.x * outX + a.z * outZ);
        }
      }
    }
  const mesh = new InstancedMesh(makeFigure(), sharedMaterial('arena:spectators', crowdMaterial), places.length);
  for (const [k, place] of places.entries()) mesh.setMatrixAt(k, place);
  mesh.geometry
    .setAttribute('aRobe', new InstancedBufferAttribute(Float32Array.from(robes), 4))
    .setAttribute('aSide', new InstancedBufferAttribute(Float32Array.from(sides), 4));
  mesh.frustumCulled = false;
  return mesh;
}
