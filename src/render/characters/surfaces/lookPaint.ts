// The colours of one look on its joint mesh: each vertex says by its number which of them it takes.
import type { Material } from 'three';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';

const MAX_PAINTS = 16;

/**
 * For each paint in turn red, green and blue as the shader takes them, and the share of metal or, below nought, the
 * number of its dye; above 1 it shines by itself, by as much as that is more.
 */
export type LookPaint = readonly number[];
export const EMBER_PAINT = 1.7;

const VARYING = 'varying vec4 vPaint;';

/** The colours live in uniforms: one program serves every look. They are also noted on the material, for its copies. */
export function applyLookPaint(material: Material, colors: LookPaint): void {
  material.userData.lookPaint = [...colors];
  const uPaints = { value: new Float32Array(MAX_PAINTS * 4) };
  uPaints.value.set(colors.slice(0, MAX_PAINTS * 4));
  patchShader(material, 'look-paint', (shader) => {
    shader.uniforms.uPaints = uPaints;
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: `attribute float paint; uniform vec4 uPaints[${MAX_PAINTS}]; ${VARYING}`,
      begin_vertex: 'vPaint = uPaints[int(paint + 0.5)];',
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: `#define LOOK_PAINTS\n${VARYING}`,
      map_fragment: 'diffuseColor.rgb *= vPaint.rgb;',
      metalnessmap_fragment: 'if (vPaint.a <= 1.0) metalnessFactor = max(metalnessFactor, vPaint.a);',
      emissivemap_fragment: 'totalEmissiveRadiance += diffuseColor.rgb * max(0.0, vPaint.a - 1.0);',
    });
  });
}
