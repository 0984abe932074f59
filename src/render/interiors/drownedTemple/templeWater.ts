import { Vector3 } from 'three';
import type { Flood } from '../flooded/clearWater';

const glsl = (value: number): string => value.toFixed(2);

/** Where the roof is broken open. */
export const OPENING = { x: 0, z: 17, radius: 12, height: 24 };
/** Where the god's tears fall. */
export const TEARS = { x: 5.4, z: 59.4 };
/** And what pours through the window behind the dais. */
export const SPRING = { z: 129.2 };

export const templeFlood: Flood = {
  place: 'temple',
  level: 0.24,
  colour: 0x265d61,
  thick: 0.13,
  glare: 0.08,
  falls: [new Vector3(-TEARS.x, TEARS.z, 2.1), new Vector3(TEARS.x, TEARS.z, 2.1), new Vector3(0, SPRING.z, 3.4)],
  pillarsFrom: 66,
  // The opening in the roof, and the god's face.
  mirrored: /* glsl */ `
  vec3 mirrored(vec3 from, vec3 ray) {
    vec3 air = uFog * 1.15;
    float up = 1.0 / max(ray.y, 0.01);
    vec2 roof = from.xz + ray.xz * up * ${glsl(OPENING.height)} - vec2(${glsl(OPENING.x)}, ${glsl(OPENING.z)});
    float ragged = length(roof) + 9.0 * (texture2D(uMottle, 0.03 * roof).r - 0.5);
    vec3 colour = mix(air * 0.55, vec3(0.6, 0.9, 0.95) * 0.8, 1.0 - smoothstep(${glsl(OPENING.radius - 2)}, ${glsl(OPENING.radius + 1)}, ragged));
    // The nearest wall on the way, dark at its foot.
    float side = (23.0 - sign(ray.x) * from.x) / max(abs(ray.x), 0.001);
    float ahead = ray.z > 0.0 && from.z < 62.0 ? (62.0 - from.z) / ray.z : 999.0;
    float way = min(side, ahead), height = ray.y * way;
    vec3 stone = mix(air * 0.22, air * 0.6, smoothstep(0.0, 13.0, height));
    if (ahead < side) {
      vec2 face = vec2(from.x + ray.x * ahead, height);
      float pale = (1.0 - smoothstep(0.75, 1.05, length((face - vec2(0.0, 8.4)) / vec2(13.0, 10.5)))) * smoothstep(5.6, 6.6, length(face - vec2(0.0, 0.9)));
      stone = mix(stone, vec3(0.46, 0.56, 0.54), 0.75 * pale);
    }
    return mix(colour, stone, 1.0 - smoothstep(13.0, 19.0, height));
  }`,
};
