// Flames, their halos and the pools of light under them: three draw calls for all the fires of an interior. What they
// throw on stone and people are light sites, of which the nearest are lit on every graphics setting.

import {
  AdditiveBlending,
  BufferGeometry,
  Color,
  Float32BufferAttribute,
  Group,
  IcosahedronGeometry,
  Mesh,
  MeshBasicMaterial,
  Points,
  ShaderMaterial,
  Uint16BufferAttribute,
} from 'three';
import type { TorchStyle } from '../../game/content/instances/variants';
import type { Pos } from '../../game/content/shared/geometry';
import { clamp01 } from '../../game/content/shared/numbers';
import { airUniforms, sharedUniforms } from '../assets/air';
import { patchZoneHaze } from '../assets/worldMaterial';
import { createFlameMaterial, flameGeometry, plumePixelHeight } from '../dressing/flames';
import { sharedMaterial } from '../dressing/propAssets';
import { glowBrightness } from '../dressing/town/townMaterials';
import { instanceMatrices, placementMatrix } from '../dressing/zoneFeature';
import { type LightSite, lightSite } from '../look/nightLights';

interface Flame {
  x: number;
  y: number;
  z: number;
  size: number;
  style: TorchStyle;
}

interface Glow {
  x: number;
  y: number;
  z: number;
  colour: number;
  radius: number;
}

/** From this size on a fire can be heard; a torch only hisses. */
const HEARTH_SIZE = 0.9;
const DISC_RADIUS = 6.6; // yards, at scale 1
const HALO_RADIUS = 2.1;
const PEARL_RADIUS = 0.3;

const haloMaterial = () =>
  new ShaderMaterial({
    uniforms: { uTime: sharedUniforms.uTime, uPixelHeight: plumePixelHeight, uAirReach: airUniforms.uAirReach },
    vertexShader: /* glsl */ `
      attribute vec4 aLight;
      uniform float uTime, uPixelHeight;
      uniform vec3 uAirReach;
      varying vec3 vLight;
      void main() {
        vec4 seen = modelViewMatrix * vec4(position, 1.0);
        gl_Position = projectionMatrix * seen;
        float away = max(0.1, -seen.z), phase = 1.7 * position.x + 2.3 * position.z;
        gl_PointSize = min(uPixelHeight * 0.6, uPixelHeight * projectionMatrix[1][1] * aLight.w / away);
        float shown = smoothstep(2.0, 6.0, away) * exp(-0.6 * max(0.0, away - uAirReach.x) / uAirReach.y);
        vLight = aLight.rgb * shown * (1.0 + 0.09 * sin(9.1 * uTime + phase) + 0.06 * sin(23.7 * uTime + 2.3 * phase));
      }`,
    fragmentShader: /* glsl */ `
      varying vec3 vLight;
      void main() {
        float away = 2.0 * length(gl_PointCoord - 0.5), fade = max(0.0, 1.0 - away);
        gl_FragColor = vec4(vLight * (0.22 * fade * fade + 0.5 * pow(fade, 7.0)), 1.0);
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
    blending: AdditiveBlending,
  });

const discMaterial = () =>
  new ShaderMaterial({
    uniforms: { uTime: sharedUniforms.uTime, uAirReach: airUniforms.uAirReach },
    vertexShader: /* glsl */ `
      attribute vec3 color;
      attribute vec2 uv2;
      uniform float uTime;
      uniform vec3 uAirReach;
      varying vec3 vLight;
      varying vec2 vPlace;
      void main() {
        vec4 seen = modelViewMatrix * vec4(position, 1.0);
        gl_Position = projectionMatrix * seen;
        vPlace = uv2;
        vLight = color * exp(-1.1 * max(0.0, length(seen.xyz) - uAirReach.x) / uAirReach.y);
      }`,
    fragmentShader: /* glsl */ `
      varying vec3 vLight;
      varying vec2 vPlace;
      void main() {
        float fade = max(0.0, 1.0 - length(vPlace));
        gl_FragColor = vec4(vLight * 0.3 * fade * fade, 1.0);
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
    polygonOffset: true,
    polygonOffsetFactor: -2,
    blending: AdditiveBlending,
  });

/** Darkest where it lies in its holder. */
function pearlGeometry({ flame, emissive }: TorchStyle): BufferGeometry {
  const geometry = new IcosahedronGeometry(PEARL_RADIUS, 2);
  const { position } = geometry.attributes;
  const colours = Array.from({ length: position.count }, (_, corner) =>
    new Color(emissive).lerp(new Color(flame), clamp01(0.8 + position.getY(corner) / PEARL_RADIUS)).toArray(),
  );
  return geometry.setAttribute('color', new Float32BufferAttribute(colours.flat(), 3)).translate(0, PEARL_RADIUS, 0);
}

const pearlMaterial = () =>
  patchZoneHaze(
    new MeshBasicMaterial({ name: 'pearl', vertexColors: true, color: new Color().setScalar(glowBrightness()) }),
  );

export class Fires {
  /** In the interior's own frame. */
  readonly sites: LightSite[] = [];
  private readonly flames: Flame[] = [];
  private readonly glows: Glow[] = [];

  constructor(private readonly lowGfx: boolean) {}

  /** Where fires crackle. */
  get hearths(): readonly Pos[] {
    return this.flames.filter(({ size }) => size >= HEARTH_SIZE);
  }

  flame(x: number, y: number, z: number, size: number, style: TorchStyle): void {
    this.flames.push({ x, y, z, size, style });
  }

  light(x: number, y: number, z: number, colour: number, intensity: number, radius: number, flicker = 1): void {
    this.sites.push(lightSite(x, y, z, { color: colour, intensity, radius, flicker }));
  }

  /** A soft pool of colour on the floor. The cheap graphics do without. */
  addTorchGlow(x: number, z: number, colour: number, y = 0.07, scale = 1): void {
    if (!this.lowGfx) this.glows.push({ x, y, z, colour, radius: DISC_RADIUS * scale });
  }

  build(): Group {
    const group = new Group();
    const styles = new Set(this.flames.map(({ style }) => style));
    for (const style of styles) {
      const alike = this.flames.filter((flame) => flame.style === style);
      const flame = style.isPearl
        ? { geometry: pearlGeometry(style), material: sharedMaterial('pearl', pearlMaterial) }
        : {
            geometry: flameGeometry(style.flame, style.emissive),
            material: sharedMaterial(`flame:${style.flame}`, () => createFlameMaterial(style.flame)),
          };
      group.add(
        instanceMatrices(
          flame,
          alike.map(({ x, y, z, size }) => placementMatrix({ x, y, z, rot: x + z, s: size })),
        ),
      );
    }
    if (this.flames.length > 0) group.add(this.halos());
    if (this.glows.length > 0) group.add(this.discs());
    return group;
  }

  private halos(): Points {
    const geometry = new BufferGeometry()
      .setAttribute(
        'position',
        new Float32BufferAttribute(
          this.flames.flatMap(({ x, y, z, size }) => [x, y + 0.45 * size, z]),
          3,
        ),
      )
      .setAttribute(
        'aLight',
        new Float32BufferAttribute(
          this.flames.flatMap(({ size, style }) => [...new Color(style.light).toArray(), HALO_RADIUS * size]),
          4,
        ),
      );
    return Object.assign(new Points(geometry, sharedMaterial('halos', haloMaterial)), { renderOrder: 5 });
  }

  private discs(): Mesh {
    const corners = [
      [-1, 1],
      [1, 1],
      [1, -1],
      [-1, -1],
    ];
    const spots = this.glows.flatMap((glow) => corners.map(([u, v]) => ({ ...glow, u, v })));
    const geometry = new BufferGeometry()
      .setAttribute(
        'position',
        new Float32BufferAttribute(
          spots.flatMap(({ x, y, z, u, v, radius }) => [x + u * radius, y, z + v * radius]),
          3,
        ),
      )
      .setAttribute(
        'color',
        new Float32BufferAttribute(
          spots.flatMap(({ colour }) => new Color(colour).toArray()),
          3,
        ),
      )
      .setAttribute(
        'uv2',
        new Float32BufferAttribute(
          spots.flatMap(({ u, v }) => [u, v]),
          2,
        ),
      )
      .setIndex(
        new Uint16BufferAttribute(
          this.glows.flatMap((_, k) => [0, 1, 2, 0, 2, 3].map((corner) => 4 * k + corner)),
          1,
        ),
      );
    return Object.assign(new Mesh(geometry, sharedMaterial('torch-glows', discMaterial)), { renderOrder: 1 });
  }
}
