// The crater in the marsh: burnt ground, a thrown-up rim, and the stone that made them, still hot.

import {
  AdditiveBlending,
  BufferGeometry,
  CatmullRomCurve3,
  Color,
  DodecahedronGeometry,
  DoubleSide,
  Float32BufferAttribute,
  Group,
  Mesh,
  MeshBasicMaterial,
  PointLight,
  Points,
  PointsMaterial,
  RingGeometry,
  ShaderMaterial,
  SphereGeometry,
  Sprite,
  SpriteMaterial,
  type Texture,
  TubeGeometry,
  Vector3,
} from 'three';
import { isInstanceSpace } from '../../../game/content/instances/space';
import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { METEOR, IMPACT_SITE as SITE } from '../../../game/content/zones/mirefen/impactSite';
import { graphicsProfile } from '../../../game/settings/graphics';
import { markSharedMaterial } from '../../assets/materials';
import { canvasTexture, paintCanvas } from '../../assets/painted';
import { mergeAll } from '../merging/geometry';
import { createDressingMaterial } from '../town/townMaterials';

const SCORCH = { rings: [0.15, 0.3, 0.45, 0.6, 0.72, 0.81, 1], segments: 40 };
const RIM = {
  segments: 36,
  bands: [
    { band: 0.74, lift: -0.12, color: 0x1d1815 },
    { band: 0.9, lift: 0.2, color: 0x30261f },
    { band: 1, lift: 0.34, color: 0x4a3d30 },
    { band: 1.12, lift: 0.16, color: 0x3d352b },
    { band: 1.3, lift: -0.14, color: 0x2b2722 },
  ],
};
const FISSURES = 10;
const GLOW = 0xff6a1a;
/** With standard materials, and with cheap ones. */
const RICH = { rocks: 22, embers: 30, emberSize: 0.28, smoke: 5, light: 2.4 };
const LEAN = { rocks: 14, embers: 14, emberSize: 0.38, smoke: 3, light: 1.3 };

export interface ImpactSite {
  group: Group;
  /** Outside the group, for the renderer's budget. */
  light: PointLight;
  update(viewerX: number, viewerZ: number, dt: number): void;
  dispose(): void;
}

/** A hair above the ground, at an angle and a distance from a centre. */
function groundRound(centre: { x: number; z: number }, angle: number, distance: number, seed: number): Vector3 {
  const [x, z] = [centre.x + distance * Math.cos(angle), centre.z + distance * Math.sin(angle)];
  return new Vector3(x, terrainHeight(x, z, seed) + 0.04, z);
}

function wobble(angle: number, seed: number, salt: number): number {
  const phase = FULL_TURN * hash01(salt, 0, seed);
  return 1 + 0.06 * Math.sin(3 * angle + phase) + 0.035 * Math.sin(7 * angle - 2 * phase);
}

/** Two triangles for each segment between one ring and the next. */
function ringIndices(first: number, rings: number, segments: number): number[] {
  return Array.from({ length: (rings - 1) * segments }, (_, k) => {
    const [inner, next] = [first + k, first + k - (k % segments) + ((k + 1) % segments)];
    return [inner, next, inner + segments, next, next + segments, inner + segments];
  }).flat();
}

function colouredPoints(corners: readonly { at: Vector3; color: Color }[]): BufferGeometry {
  return new BufferGeometry().setFromPoints(corners.map(({ at }) => at)).setAttribute(
    'color',
    new Float32BufferAttribute(
      corners.flatMap(({ color }) => color.toArray()),
      3,
    ),
  );
}

export function makeVertexColorAlphaMaterial(): ShaderMaterial {
  return new ShaderMaterial({
    vertexShader: /* glsl */ `
      attribute float aAlpha;
      varying vec4 vPaint;
      void main() {
        vPaint = vec4(color, aAlpha);
        gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0);
      }`,
    fragmentShader: /* glsl */ `
      varying vec4 vPaint;
      void main() {
        gl_FragColor = vPaint;
        #include <colorspace_fragment>
      }`,
    vertexColors: true,
    transparent: true,
    depthWrite: false,
    side: DoubleSide,
    forceSinglePass: true,
    polygonOffset: true,
    polygonOffsetFactor: -1,
    polygonOffsetUnits: -1,
  });
}

export function buildImpactScorchGeometry(seed: number): BufferGeometry {
  const { rings, segments } = SCORCH;
  const corners = [{ at: groundRound(SITE, 0, 0, seed), color: new Color(0x030201), alpha: 0.58 }];
  for (const share of rings) {
    const [hex, alpha] = share < 0.5 ? [0x100805, 0.5] : share < 0.82 ? [0x322014, 0.32] : [0x17100a, 0.04];
    for (let j = 0; j < segments; j++) {
      const angle = (FULL_TURN * j) / segments;
      const at = groundRound(SITE, angle, SITE.scorchRadius * wobble(angle, seed, 101) * share, seed);
      corners.push({ at, color: new Color(hex), alpha });
    }
  }
  const fan = Array.from({ length: segments }, (_, j) => [0, 1 + ((j + 1) % segments), 1 + j]).flat();
  return colouredPoints(corners)
    .setAttribute(
      'aAlpha',
      new Float32BufferAttribute(
        corners.map(({ alpha }) => alpha),
        1,
      ),
    )
    .setIndex([...fan, ...ringIndices(1, rings.length, segments)]);
}

export function buildImpactRimGeometry(seed: number): BufferGeometry {
  const { bands, segments } = RIM;
  const corners = bands.flatMap(({ band, lift, color }, i) =>
    Array.from({ length: segments }, (_, j) => {
      const angle = (FULL_TURN * j) / segments;
      const at = groundRound(SITE, angle, SITE.rimRadius * band * wobble(angle, seed, 202), seed);
      at.y += lift + hash01(j, i, seed + 203) * (i === 0 ? 0.08 : 0.04);
      return { at, color: new Color(color) };
    }),
  );
  const geometry = colouredPoints(corners).setIndex(ringIndices(0, bands.length, segments));
  geometry.computeVertexNormals();
  return geometry;
}

export function buildMeteorGeometry(seed: number): BufferGeometry {
  const geometry = new SphereGeometry(1, 28, 12);
  const { position } = geometry.attributes;
  for (let i = 0; i < position.count; i++) {
    const [x, y, z] = [position.getX(i), position.getY(i), position.getZ(i)];
    const angle = Math.atan2(z, x);
    const girth =
      (0.96 + 0.045 * Math.sin(3 * angle + 0.01 * seed) + 0.025 * Math.cos(5 * angle)) * (y < -0.2 ? 0.86 : 1);
    position.setXYZ(i, 2.22 * x * girth, 0.62 * (y > 0 ? 0.68 : 0.5) * y - 0.06, 1.32 * z * girth);
  }
  geometry.rotateZ(-0.08).computeVertexNormals();
  return geometry;
}

export function buildImpactFissure(index: number, heading: number, length: number, seed: number): BufferGeometry {
  const start = 1.6 + 0.9 * hash01(index, 0, seed + 407);
  const count = 5 + Math.floor(3 * hash01(index, 1, seed + 408));
  const way = Array.from({ length: count }, (_, k) => {
    const share = k / (count - 1);
    const angle = heading + (hash01(19 * index, k, seed + 402) - 0.5) * 1.6 * share * 0.18;
    const at = groundRound(SITE.meteor, angle, start + length * share, seed);
    return at.setY(at.y + 0.03);
  });
  return new TubeGeometry(new CatmullRomCurve3(way), 8, 0.024, 6, false);
}

/** In the world's frame, to be drawn as one. */
export function scatterImpactRocks(count: number, seed: number): BufferGeometry[] {
  return Array.from({ length: count }, (_, rock) => {
    const roll = (part: number) => hash01(rock, part, seed + 501 + part);
    const angle = (FULL_TURN * rock) / count + (roll(0) - 0.5) * 0.34;
    const { x, y, z } = groundRound(SITE, angle, SITE.rimRadius * (0.86 + 0.42 * roll(1)), seed);
    const size = 0.42 + 0.82 * roll(2);
    return new DodecahedronGeometry(0.55)
      .scale(1.35 * size, 0.68 * size, size)
      .rotateZ(Math.PI * roll(4))
      .rotateY(angle)
      .rotateX(Math.PI * roll(3))
      .translate(x, y + 0.22 * size, z);
  });
}

export function buildImpactEmbers(count: number, size: number, seed: number): Points<BufferGeometry, PointsMaterial> {
  const embers = Array.from({ length: count }, (_, ember) => {
    const roll = (part: number) => hash01(ember, part, seed + 601 + part);
    const at = groundRound(SITE, FULL_TURN * roll(0), 1.5 + roll(1) * (SITE.scorchRadius - 2), seed);
    return { at: at.setY(at.y + 0.08 + 0.18 * roll(2)), color: new Color(0x9b2d10).lerp(new Color(0xff8a25), roll(3)) };
  });
  const material = new PointsMaterial({ size, vertexColors: true, ...glowing(0.5) });
  return Object.assign(new Points(colouredPoints(embers), material), { renderOrder: 4 });
}

export function makeImpactSmokeTexture(): Texture {
  const canvas = paintCanvas(96, 96, (pen) => {
    const puff = pen.createRadialGradient(48, 48, 4, 48, 48, 48);
    puff.addColorStop(0, 'rgba(210,198,178,0.34)');
    puff.addColorStop(0.35, 'rgba(132,126,114,0.22)');
    puff.addColorStop(0.68, 'rgba(72,67,61,0.12)');
    puff.addColorStop(1, 'rgba(0,0,0,0)');
    pen.fillStyle = puff;
    pen.fillRect(0, 0, 96, 96);
  });
  return canvasTexture(canvas);
}

const glowing = (opacity: number) => ({ transparent: true, opacity, blending: AdditiveBlending, depthWrite: false });

function solid(name: string, geometry: BufferGeometry, color?: number, emissive = 0): Mesh {
  const material = createDressingMaterial(name, {
    vertexColors: color === undefined,
    color: color ?? 0xffffff,
    emissive,
  });
  return Object.assign(new Mesh(geometry, material), { name, castShadow: true, receiveShadow: true });
}

/** Kept: the library forgets a shader with its last material, and links it anew at the next visit. */
let scorched: ShaderMaterial | undefined;

export function buildMirefenImpactSite(seed: number): ImpactSite {
  const detail = graphicsProfile().standardMaterials ? RICH : LEAN;
  const { x, z } = SITE.meteor;
  const base = terrainHeight(x, z, seed);
  const together = (parts: BufferGeometry[]) => mergeAll(parts) ?? new BufferGeometry();

  scorched ??= markSharedMaterial(makeVertexColorAlphaMaterial());
  const scorch = new Mesh(buildImpactScorchGeometry(seed), scorched);
  Object.assign(scorch, { name: 'mirefen-impact-scorch', renderOrder: 2 });
  const meteor = solid('mirefen-impact-meteor', buildMeteorGeometry(seed), 0x3c3a44, 0x2a0a02);
  meteor.position.set(x, base + 0.42, z);
  meteor.rotation.set(0.08, METEOR.rot, -0.06);
  const cracks = Array.from({ length: FISSURES }, (_, n) =>
    buildImpactFissure(n, FULL_TURN * hash01(n, 0, seed + 401), 1.9 + 5.2 * hash01(n, 1, seed + 403), seed),
  );
  const fissures = new Mesh(together(cracks), new MeshBasicMaterial({ color: GLOW, ...glowing(0.42) }));
  fissures.renderOrder = 3;
  const glow = new Mesh(new RingGeometry(0.9, 2, 40), new MeshBasicMaterial({ color: GLOW, ...glowing(0.16) }));
  Object.assign(glow, { name: 'mirefen-impact-glow', renderOrder: 5 });
  glow.position.set(x, base + 0.08, z);
  glow.rotation.x = -Math.PI / 2;
  const light = Object.assign(new PointLight(GLOW, detail.light, 12, 2), { name: 'mirefen-impact-light' });
  light.userData.baseIntensity = detail.light;
  light.position.set(x, base + 1.1, z);
  const embers = buildImpactEmbers(detail.embers, detail.emberSize, seed);
  const map = makeImpactSmokeTexture();
  const smoke = Array.from({ length: detail.smoke }, (_, i) => {
    const puff = new Sprite(new SpriteMaterial({ map, color: 0x8c8579, opacity: 0.12, depthWrite: false }));
    puff.position.set(x, base + 1.2 + 0.35 * i, z);
    puff.scale.setScalar(4.5 + 0.8 * i);
    return Object.assign(puff, { name: 'mirefen-impact-smoke' });
  });

  const rim = solid('mirefen-impact-rim', buildImpactRimGeometry(seed));
  const rocks = solid('mirefen-impact-rocks', together(scatterImpactRocks(detail.rocks, seed)), 0x4a433e);
  const group = Object.assign(new Group(), { name: 'mirefen-impact-site' });
  group.add(scorch, rim, rocks, meteor, fissures, glow, embers, ...smoke);

  // Stands still while nobody is near, so that the smoke goes on where it was.
  let clock = 0;
  function update(viewerX: number, viewerZ: number, dt: number): void {
    group.visible =
      !isInstanceSpace(viewerX) && (viewerX - SITE.x) ** 2 + (viewerZ - SITE.z) ** 2 < SITE.cullRadius ** 2;
    if (!group.visible) return;
    clock += dt;
    glow.material.opacity = 0.12 + 0.035 * Math.sin(3.1 * clock);
    glow.rotation.z += 0.15 * dt;
    embers.material.opacity = 0.34 + 0.12 * Math.sin(5.2 * clock);
    for (let i = 0; i < smoke.length; i++) {
      const age = (0.08 * clock + i / smoke.length) % 1;
      const { position, scale, material } = smoke[i];
      position.set(
        x + 0.45 * Math.sin(0.7 * clock + 1.9 * i),
        base + 1.1 + 5.2 * age,
        z + 0.35 * Math.cos(0.5 * clock + i),
      );
      scale.setScalar(4.2 + 3.6 * age + 0.35 * i);
      material.rotation += dt * (0.08 + 0.02 * i);
      material.opacity = 0.16 * (1 - age);
    }
  }
  return { group, light, update, dispose: () => map.dispose() };
}
