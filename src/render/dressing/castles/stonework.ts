// What castles are drawn with: plain blocks in the world's own space, on which the shader lays the courses of stone.

import { BoxGeometry, BufferAttribute, type BufferGeometry, Color, type Material, Matrix4, type Mesh } from 'three';
import type { KeepRect } from '../../../game/content/castles/keep';
import type { Steps } from '../../../game/content/shared/steps';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';
import { mergeAll } from '../merging/geometry';
import { mergeCopies } from '../merging/mergeCopies';
import { patchSightHole } from '../merging/sightHole';
import { createDressingMaterial } from '../town/townMaterials';
import { meshOf } from '../zoneFeature';

const colour = new Color();
const WHERE_IT_IS = new Matrix4();

/** Shapes that will be one mesh. */
export class Pile {
  private readonly shapes: BufferGeometry[] = [];

  add(shape: BufferGeometry, hex: number): BufferGeometry {
    const { count } = shape.attributes.position;
    const colours = new Float32Array(3 * count);
    colour.setHex(hex);
    for (let corner = 0; corner < count; corner++) colour.toArray(colours, 3 * corner);
    if (!shape.index) shape.setIndex(Array.from({ length: count }, (_, corner) => corner));
    this.shapes.push(shape.setAttribute('color', new BufferAttribute(colours, 3)));
    return shape;
  }

  /** `grown` yards wider on every side. */
  block({ x0, x1, z0, z1 }: KeepRect, bottom: number, top: number, hex: number, grown = 0): BufferGeometry {
    const box = new BoxGeometry(x1 - x0 + 2 * grown, top - bottom, z1 - z0 + 2 * grown);
    return this.add(box.translate((x0 + x1) / 2, (bottom + top) / 2, (z0 + z1) / 2), hex);
  }

  toMeshes(material: Material, finish = (geometry: BufferGeometry) => geometry): Mesh[] {
    const geometry = mergeAll(this.shapes);
    return geometry ? [meshOf({ geometry: finish(geometry), material })] : [];
  }

  /** The same for thousands of shapes, and in half the room: nothing can be merged with it any more. */
  *cast(material: Material, finish = (geometry: BufferGeometry) => geometry): Steps<Mesh[]> {
    const geometry = yield* mergeCopies(
      this.shapes.map((shape) => ({ geometry: shape, place: WHERE_IT_IS })),
      material,
    );
    return geometry ? [meshOf({ geometry: finish(geometry), material })] : [];
  }
}

/** Yards. The camera keeps out of the walls, so only arches come between; a wider hole would eat the wall beside a stair. */
export const ARCH_HOLE = 0.8;

const VARYINGS = 'varying vec3 vStonePlace, vStoneNormal;';

const courses = /* glsl */ `
vec3 stoneChance(vec2 cell) {
  vec3 p = fract(cell.xyx * vec3(0.1031, 0.103, 0.0973));
  p += dot(p, p.yxz + 33.33);
  return fract((p.xxy + p.yzz) * p.zyx);
}
float stoneDrift(vec2 p) {
  vec2 cell = floor(p), f = smoothstep(0.0, 1.0, fract(p));
  return mix(mix(stoneChance(cell).x, stoneChance(cell + vec2(1.0, 0.0)).x, f.x),
    mix(stoneChance(cell + vec2(0.0, 1.0)).x, stoneChance(cell + 1.0).x, f.x), f.y);
}
// Ashlar on the walls and flags on the walks; each stone has its own shade, a lit upper edge and a dark joint.
vec3 layStone(vec3 place, vec3 facing) {
  bool level = abs(facing.y) > 0.7;
  vec2 p = level ? place.xz : vec2(abs(facing.x) > abs(facing.z) ? place.z : place.x, place.y);
  float pixel = length(fwidth(place)), high = level ? 1.0 : 0.62;
  vec2 wavy = p + 0.07 * vec2(stoneDrift(p * 1.7), stoneDrift(p * 1.3 + 9.0));
  vec3 ofCourse = stoneChance(vec2(floor(wavy.y / high), 5.0));
  vec2 size = vec2(1.05 + 0.6 * ofCourse.x, high), cells = wavy / size + vec2(ofCourse.y, 0.0);
  vec3 own = stoneChance(floor(cells));
  vec2 toEdge = (0.5 - abs(fract(cells) - 0.5)) * size;
  float inside = 0.12 - length(max(0.12 - toEdge, 0.0));
  vec3 stone = (0.78 + 0.42 * own.x) * mix(vec3(0.95, 0.99, 1.06), vec3(1.07, 1.0, 0.9), own.y);
  stone *= 1.0 + (level ? 0.0 : 0.3) * (fract(cells.y) - 0.5);
  stone *= mix(0.52, 1.0, smoothstep(0.015 - pixel, 0.06 + pixel, inside));
  stone = mix(stone, vec3(0.93), smoothstep(0.12, 0.5, pixel));
  // Rain has run down it.
  return stone * (0.76 + 0.26 * stoneDrift(p * vec2(0.55, level ? 0.55 : 0.1)) + 0.18 * stoneDrift(p * 0.13));
}`;

/** Toward `ground` it takes on `stain`, a factor on its colour: moss, or soot. */
export function createStoneMaterial(ground: number, stain: number, hole = ARCH_HOLE): Material {
  const material = patchSightHole(createDressingMaterial('castle-stone', { roughness: 0.92 }), hole);
  return patchShader(material, 'courses', (shader) => {
    shader.uniforms.uStain = { value: [...new Color(stain).toArray(), ground] };
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: VARYINGS,
      begin_vertex: 'vStonePlace = position; vStoneNormal = normal;',
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: `${VARYINGS} uniform vec4 uStain; ${courses}`,
      color_fragment: /* glsl */ `
        float damp = 1.0 - smoothstep(0.0, 1.0 + 3.0 * stoneDrift(vStonePlace.xz * 0.3), vStonePlace.y - uStain.w);
        diffuseColor.rgb *= layStone(vStonePlace, vStoneNormal) * mix(vec3(1.0), uStain.rgb, damp);`,
    });
  });
}
