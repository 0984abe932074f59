import { BufferGeometry, Color, DoubleSide, Float32BufferAttribute, type Material } from 'three';
import { sharedUniforms, windShader } from '../../assets/air';
import { createWorldMaterial } from '../../assets/materials';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';

const ROOT = new Color(0x35602c);
const TIP = new Color(0x8fbe56);

/** Seven blades that lean outward, lit like the ground that they grow from. */
export function grassBlades(): BufferGeometry {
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

export function grassMaterial(): Material {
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
