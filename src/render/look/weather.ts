// What falls from the sky, or rises under water: points in a box around the camera, moved by their shader alone.
import { BufferAttribute, BufferGeometry, Color, Points, ShaderMaterial, Vector3 } from 'three';
import { hash01 } from '../../game/content/shared/noise';
import { followShare } from '../../game/content/shared/numbers';
import { SeededRandom } from '../../game/content/shared/random';
import type { BiomeId } from '../../game/content/zones/zoneDef';
import { sharedUniforms } from '../assets/air';
import type { Frame } from '../stage';
import type { Atmosphere } from './atmosphere';

const style = (
  color: number,
  size: number,
  opacity: number,
  fall: number,
  fallVar: number,
  sway: number,
  streak = false,
) => ({ color, size, opacity, fall, fallVar, sway, streak });
const STYLES = {
  snow: style(0xffffff, 0.22, 0.85, 2.2, 1.2, 0.8),
  rain: style(0xa8bcd0, 0.9, 0.6, 22, 5, 0.2, true),
  leaves: style(0xd9702a, 0.2, 0.7, 1.1, 0.6, 1.4),
  petals: style(0xf8c0d8, 0.14, 0.6, 0.9, 0.5, 1.3),
  ash: style(0x8a8078, 0.16, 0.4, 0.8, 0.5, 0.6),
  motes: style(0xcfe6ff, 0.14, 0.3, -0.15, 0.2, 0.3),
  bubbles: style(0xdff2ff, 0.14, 0.5, -0.55, -1.15, 0.15),
};
type Style = keyof typeof STYLES;
const FALLS_IN: Partial<Record<BiomeId, Style>> = {
  marsh: 'rain',
  haunt: 'rain',
  peaks: 'snow',
  frost: 'snow',
  amber: 'leaves',
  garden: 'petals',
  ember: 'ash',
  dusk: 'motes',
  night: 'motes',
};
const SLOT_MS = 360_000; // the weather keeps its strength this long

const vertexShader = /* glsl */ `
uniform vec3 uMotion; // fall, its spread, sway
uniform float uTime, uSize;
varying float vFade;
const vec3 BOX = vec3(56.0, 36.0, 56.0);
void main() {
  float chance = fract(position.x * 97.0 + position.z * 31.0);
  vec3 place = position * BOX;
  place.y -= (uMotion.x + chance * uMotion.y) * uTime;
  place.x -= cos(uTime * 0.8 + chance * 40.0) * uMotion.z;
  vec3 fromEye = mod(place - cameraPosition, BOX) - 0.5 * BOX;
  vec3 seen = mat3(viewMatrix) * fromEye;
  vFade = smoothstep(1.0, 3.0, -seen.z) * (1.0 - smoothstep(18.0, 28.0, length(fromEye)));
  gl_PointSize = uSize / max(1.0, -seen.z);
  gl_Position = projectionMatrix * vec4(seen, 1.0);
}`;

const fragmentShader = /* glsl */ `
uniform vec3 uColor;
uniform float uOpacity, uSlimness;
varying float vFade;
void main() {
  float fromMiddle = length((gl_PointCoord - 0.5) * vec2(uSlimness, 1.0));
  gl_FragColor = vec4(uColor, uOpacity * vFade * (1.0 - smoothstep(0.15, 0.5, fromMiddle)));
  #include <tonemapping_fragment>
  #include <colorspace_fragment>
}`;

export class Weather {
  enabled = true;
  readonly points: Points<BufferGeometry, ShaderMaterial>;
  private readonly uniforms = {
    uTime: sharedUniforms.uTime,
    uMotion: { value: new Vector3() },
    uColor: { value: new Color() },
    uSize: { value: 0 },
    uOpacity: { value: 0 },
    uSlimness: { value: 1 },
  };
  private mode: Style = 'snow';

  constructor(lowGfx: boolean) {
    const random = new SeededRandom(24301);
    const places = Float32Array.from({ length: 3 * (lowGfx ? 1200 : 3000) }, () => random.next());
    const geometry = new BufferGeometry().setAttribute('position', new BufferAttribute(places, 3));
    const material = new ShaderMaterial({
      name: 'weather',
      uniforms: this.uniforms,
      vertexShader,
      fragmentShader,
      transparent: true,
      depthWrite: false,
    });
    this.points = Object.assign(new Points(geometry, material), {
      frustumCulled: false,
      visible: false,
      renderOrder: 3,
    });
  }

  /** One style fades out before the next fades in. */
  sync(frame: Frame, { biome, underwater }: Atmosphere): void {
    const { uniforms } = this;
    const submerged = underwater > 0.5;
    const wanted = submerged ? 'bubbles' : this.enabled && frame.outdoors ? FALLS_IN[biome] : undefined;
    if (wanted && uniforms.uOpacity.value <= 0.02) this.mode = wanted;
    const look = STYLES[this.mode];
    const strength = 0.35 + 0.65 * hash01(Math.floor(Date.now() / SLOT_MS) % 100_000, biome.length, 7001);
    const goal = wanted === this.mode ? look.opacity * strength : 0;
    const rate = submerged || this.mode === 'bubbles' ? 8 : 0.6;
    uniforms.uOpacity.value += (goal - uniforms.uOpacity.value) * followShare(rate, frame.dt);
    this.points.visible = uniforms.uOpacity.value > 0.01;
    if (!this.points.visible) return;
    uniforms.uMotion.value.set(look.fall, look.fallVar, look.sway);
    uniforms.uColor.value.setHex(look.color).multiplyScalar(1 - 0.75 * frame.nightAmount);
    uniforms.uSize.value = look.size * frame.pixelHeight * 0.87;
    uniforms.uSlimness.value = look.streak ? 12 : 1;
  }

  dispose(): void {
    this.points.geometry.dispose();
    this.points.material.dispose();
  }
}
