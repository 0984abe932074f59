// Who is made or chosen on the start screens stands in their painting: a square at dusk, with a shining well to the right.
import { Mesh, PlaneGeometry, ShaderMaterial } from 'three';
import type { PreviewStage } from './stage';

const SUNSET = { color: 0xffdcb4, intensity: 2.75, from: [-2.8, 2.6, 4.2] } as const;
const WELL = { color: 0x58bcff, intensity: 4, from: [3.2, 0.9, -0.9] } as const;
const EVENING = { above: 0xbdb6e2, below: 0x8c6a64, intensity: 1.15 };
const SHADOW = { width: 3.6, depth: 2.4 }; // yards

const shadowShaders = {
  vertexShader: /* glsl */ `
varying vec2 vSpot;
void main() {
  vSpot = position.xz;
  gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0);
}`,
  // Darkest under either sole, and drawn out toward us by the light of the well.
  fragmentShader: /* glsl */ `
varying vec2 vSpot;
const vec2 LEFT = vec2(0.14, 0.04), RIGHT = vec2(-0.19, 0.18), FEET = 0.5 * (LEFT + RIGHT), AWAY = vec2(-0.78, 0.62);
float under(vec2 foot) { return exp(-dot(vSpot - foot, vSpot - foot) / 0.035); }
void main() {
  vec2 spot = vSpot - FEET;
  float along = dot(spot, AWAY), aside = dot(spot, vec2(-AWAY.y, AWAY.x)) / (0.24 + 0.1 * max(0.0, along));
  float thrown = exp(-aside * aside) * smoothstep(-0.3, 0.1, along) * (1.0 - smoothstep(0.1, 1.0, along));
  float stood = max(0.7 * exp(-dot(spot, spot) / 0.16), 0.9 * max(under(LEFT), under(RIGHT)));
  gl_FragColor = vec4(0.035, 0.02, 0.07, 1.0 - (1.0 - stood) * (1.0 - 0.6 * thrown));
}`,
};

export function standInSquare({ scene, lights: { sky, key, back } }: PreviewStage): void {
  sky.color.setHex(EVENING.above);
  sky.groundColor.setHex(EVENING.below);
  sky.intensity = EVENING.intensity;
  for (const [light, { color, intensity, from }] of [
    [key, SUNSET],
    [back, WELL],
  ] as const) {
    light.color.setHex(color);
    light.intensity = intensity;
    light.position.fromArray(from);
  }
  const material = new ShaderMaterial({ ...shadowShaders, transparent: true, depthWrite: false });
  scene.add(new Mesh(new PlaneGeometry(SHADOW.width, SHADOW.depth).rotateX(-Math.PI / 2), material));
}
