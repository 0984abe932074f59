import { Color, type Material, Vector4 } from 'three';
import { patchShader, spliceChunks } from '../assets/worldMaterial';

/** Where the ring lies: x, z, its radius (0 for none), and how wide its line is. */
const uBrush = { value: new Vector4(0, 0, 0, 0.35) };
const uBrushColour = { value: new Color(0xffffff) };

export function setBrushRing(x: number, z: number, radius: number, colour: number): void {
  uBrush.value.set(x, z, radius, Math.min(0.5, 0.12 + radius * 0.02));
  uBrushColour.value.setHex(colour);
}
export function clearBrushRing(): void {
  uBrush.value.z = 0;
}

const place = 'varying vec2 vBrushAt;';

/** A glowing ring on the ground, on whichever of its two materials. */
export function patchBrushRing(ground: Material): void {
  patchShader(ground, 'brush-ring', (shader) => {
    Object.assign(shader.uniforms, { uBrush, uBrushColour });
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: place,
      project_vertex: 'vBrushAt = (modelMatrix * vec4(transformed, 1.0)).xz;',
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: /* glsl */ `${place}
        uniform vec4 uBrush;
        uniform vec3 uBrushColour;`,
      opaque_fragment: /* glsl */ `
        if (uBrush.z > 0.0) {
          float away = distance(vBrushAt, uBrush.xy), soft = fwidth(away);
          float line = 1.0 - smoothstep(uBrush.w, uBrush.w + 1.5 * soft, abs(away - uBrush.z));
          float inside = 0.1 * step(away, uBrush.z);
          gl_FragColor.rgb = mix(gl_FragColor.rgb, uBrushColour, max(line, inside));
        }`,
    });
  });
}
