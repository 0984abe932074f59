import { BufferAttribute, Color, DoubleSide, type Mesh, PlaneGeometry } from 'three';
import type { Pos } from '../../../game/content/shared/geometry';
import { sharedUniforms } from '../../assets/air';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';
import { mergeAll } from '../merging/geometry';
import { createDressingMaterial } from '../town/townMaterials';
import { meshOf } from '../zoneFeature';

/** Its place is the middle of its upper edge, or of one that flies from a pole the upper corner. */
export interface Banner extends Pos {
  width: number;
  height: number;
  flying: boolean;
  alongX: boolean;
}

/** `aCloth`: across, from -1 to 1; from the fastening, 0 to 1; length over width; yards that the free end swings. */
function clothOf({ x, y, z, width, height, flying, alongX }: Banner): PlaneGeometry {
  const sheet = new PlaneGeometry(width, height, flying ? 6 : 2, flying ? 2 : 6);
  const { uv, position } = sheet.attributes;
  const cloth = new Float32Array(4 * uv.count);
  for (let n = 0; n < uv.count; n++) {
    const [u, v] = [uv.getX(n), uv.getY(n)];
    cloth.set(flying ? [2 * v - 1, u, width / height, 0.35] : [2 * u - 1, 1 - v, height / width, 0.1], 4 * n);
    // A pennant tapers, and a banner ends in a point.
    if (flying) position.setY(n, position.getY(n) * (1 - 0.85 * u));
    else if (v === 0 && u !== 0.5) position.setY(n, position.getY(n) + height / 7);
  }
  sheet.setAttribute('aCloth', new BufferAttribute(cloth, 4)).translate(flying ? width / 2 : 0, -height / 2, 0);
  return sheet.rotateY(alongX ? 0 : Math.PI / 2).translate(x, y, z);
}

/** All of a castle's in one mesh: a field with a border and a lozenge, stirred by the wind. */
export function buildBanners(banners: readonly Banner[], field: number, emblem: number): Mesh {
  const material = createDressingMaterial('castle-banners', { vertexColors: false, color: field, side: DoubleSide });
  patchShader(material, 'banner', (shader) => {
    shader.uniforms.uTime = sharedUniforms.uTime;
    shader.uniforms.uEmblem = { value: new Color(emblem) };
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: 'attribute vec4 aCloth; uniform float uTime; varying vec4 vCloth;',
      begin_vertex: /* glsl */ `
        float ripple = sin(3.1 * uTime - 6.0 * aCloth.y + 0.8 * (position.x + position.z));
        transformed += normal * aCloth.w * aCloth.y * ripple;
        vCloth = vec4(aCloth.xyz, ripple);`,
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: 'uniform vec3 uEmblem; varying vec4 vCloth;',
      color_fragment: /* glsl */ `
        float lozenge = abs(vCloth.x) + 1.4 * abs(vCloth.y - 0.42) * vCloth.z;
        float sewn = step(abs(abs(vCloth.x) - 0.82), 0.06) + step(lozenge, 0.62) - step(abs(lozenge - 0.34), 0.08);
        diffuseColor.rgb = mix(diffuseColor.rgb, uEmblem, sewn) * (0.92 + 0.14 * vCloth.w * vCloth.y);`,
    });
  });
  const mesh = meshOf({ geometry: mergeAll(banners.map(clothOf)) ?? new PlaneGeometry(0, 0), material });
  return Object.assign(mesh, { castShadow: false });
}
