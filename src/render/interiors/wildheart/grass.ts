import {
  BufferGeometry,
  Color,
  DoubleSide,
  Float32BufferAttribute,
  type Material,
  Matrix4,
  type Object3D,
  Quaternion,
  Vector3,
} from 'three';
import {
  wildheartFloor,
  wildheartTrailDistance,
  wildheartWaterMask,
} from '../../../game/content/instances/wildheartField';
import { smoothstep } from '../../../game/content/shared/numbers';
import { sharedUniforms, windShader } from '../../assets/air';
import { createWorldMaterial } from '../../assets/materials';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';
import { instanceMatrices } from '../../dressing/zoneFeature';
import { drawAt } from '../dressings';

const ROOT = new Color(0x35602c);
const TIP = new Color(0x8fbe56);

/** Seven blades that lean outward, lit like the ground that they grow from. */
function grassBlades(): BufferGeometry {
  const positions: number[] = [];
  const colours: number[] = [];
  for (let k = 0; k < 7; k++) {
    const turn = (2 * Math.PI * k) / 7;
    const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
    const [out, height, width] = [0.14 + 0.1 * (k % 3), 0.5 + 0.14 * (k % 4), 0.05];
    positions.push(out * sin - width * cos, 0, out * cos + width * sin);
    positions.push(out * sin + width * cos, 0, out * cos - width * sin);
    positions.push((out + 0.24) * sin, height, (out + 0.24) * cos);
    colours.push(...ROOT.toArray(), ...ROOT.toArray(), ...TIP.toArray());
  }
  const normals = positions.map((_, k) => (k % 3 === 1 ? 1 : 0));
  return new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(positions, 3))
    .setAttribute('normal', new Float32BufferAttribute(normals, 3))
    .setAttribute('color', new Float32BufferAttribute(colours, 3));
}

function grassMaterial(): Material {
  return patchShader(
    createWorldMaterial({ vertexColors: true, side: DoubleSide, roughness: 1 }),
    'field-grass',
    (shader) => {
      shader.uniforms.uTime = sharedUniforms.uTime;
      shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
        common: `uniform float uTime; ${windShader}`,
        begin_vertex: /* glsl */ `
        #ifdef USE_INSTANCING
          transformed.xz += 0.12 * position.y * windSway(instanceMatrix[3].xz, instanceMatrix[3].x);
        #endif`,
      });
      // Both faces of a blade are lit from above.
      shader.fragmentShader = shader.fragmentShader.replace(
        '#include <normal_fragment_begin>',
        '#include <normal_fragment_begin>\nnormal = normalize(vNormal);',
      );
    },
  );
}

const FULL_TURN = 2 * Math.PI;

export function buildWildheartGrass(lowGfx: boolean): Object3D {
  const cell = lowGfx ? 3 : 1.7;
  const places: Matrix4[] = [];
  const [turn, up] = [new Quaternion(), new Vector3(0, 1, 0)];
  for (let x = -78; x < 78; x += cell)
    for (let z = -20; z < 240; z += cell) {
      const [px, pz] = [x + (drawAt(x, z + 1) - 0.5) * 1.6 * cell, z + (drawAt(x + 1, z) - 0.5) * 1.6 * cell];
      const thick =
        smoothstep(2.4, 7, wildheartTrailDistance(px, pz)) * (1 - smoothstep(0.1, 0.35, wildheartWaterMask(px, pz)));
      if (drawAt(px, pz) > 0.8 * thick || (pz > 190 && Math.abs(px) < 34)) continue;
      const size = 0.75 + 0.95 * drawAt(pz, px);
      places.push(
        new Matrix4().compose(
          new Vector3(px, wildheartFloor(px, pz) - 0.03, pz),
          turn.setFromAxisAngle(up, drawAt(pz, px + 3) * FULL_TURN),
          new Vector3(size, size * (0.8 + 0.5 * drawAt(px, 9)), size),
        ),
      );
    }
  const grass = instanceMatrices({ geometry: grassBlades(), material: grassMaterial() }, places);
  grass.castShadow = false;
  return grass;
}
