import {
  AdditiveBlending,
  BufferAttribute,
  BufferGeometry,
  CatmullRomCurve3,
  DataTexture,
  DoubleSide,
  Group,
  LinearFilter,
  Mesh,
  MeshBasicMaterial,
  type Object3D,
  RepeatWrapping,
  SphereGeometry,
  Vector3,
} from 'three';
import { distXZ, type Point } from '../../game/content/shared/geometry';
import { smoothstep } from '../../game/content/shared/numbers';
import { raceCourse } from '../../game/content/zones/thornpeak/stables';
import { isJumpCleared, type MountRaceView } from '../../game/sim/riding/race';
import type { GroundHeight } from './ridingLessonPad';

const RIBBON_COLOR = 0xffc94d;
const CLEARED_COLOR = 0x7fdc4f;
const SECTIONS = 220;
const SCROLL_SPEED = 1.2; // repeats a second

// yards
const WIDTH = 1.3;
const LIFT = 0.12;
const REPEAT_LENGTH = 2.2;
const MARKER_HEIGHT = 3.4;
/** Over each jump the ribbon draws the leap that clears it. */
const LEAP = { height: 2.05, reach: 5 };

const { arch, jumps } = raceCourse;
const GLOW = { transparent: true, blending: AdditiveBlending, depthWrite: false };

function leapLift(at: Point): number {
  const nearest = Math.min(...jumps.map((jump) => distXZ(jump, at)));
  return LEAP.height * Math.max(0, 1 - (nearest / LEAP.reach) ** 2);
}

/** A faint band with one arrowhead to each repeat, pointing the way. */
function chevronTexture(): DataTexture {
  const size = 32;
  const pixels = new Uint8Array(size * size * 4).fill(255);
  for (let row = 0; row < size; row++) {
    const aside = Math.abs((2 * row + 1) / size - 1);
    for (let column = 0; column < size; column++) {
      const fromTip = Math.abs(column / size - 0.7 + 0.4 * aside);
      const arrow = 1 - smoothstep(0.08, 0.14, fromTip);
      pixels[(row * size + column) * 4 + 3] = 255 * (0.25 + 0.75 * arrow) * (1 - smoothstep(0.8, 1, aside));
    }
  }
  const texture = new DataTexture(pixels, size, size);
  texture.wrapS = RepeatWrapping;
  texture.magFilter = texture.minFilter = LinearFilter;
  texture.needsUpdate = true;
  return texture;
}

function ribbonGeometry(groundAt: GroundHeight): BufferGeometry {
  const gates = [arch, ...jumps].map(({ x, z }) => new Vector3(x, 0, z));
  const curve = new CatmullRomCurve3(gates, true, 'centripetal');
  const [positions, uvs, index]: number[][] = [[], [], []];
  let previous = curve.getPoint(0);
  let along = 0;
  for (let section = 0; section <= SECTIONS; section++) {
    const point = curve.getPoint(section / SECTIONS);
    const ahead = curve.getTangent(section / SECTIONS);
    along += distXZ(previous, point) / REPEAT_LENGTH;
    previous = point;
    for (const side of [1, -1]) {
      const x = point.x - (ahead.z * side * WIDTH) / 2;
      const z = point.z + (ahead.x * side * WIDTH) / 2;
      positions.push(x, groundAt(x, z) + LIFT + leapLift(point), z);
      uvs.push(along, side > 0 ? 0 : 1);
    }
    const first = 2 * section;
    if (section < SECTIONS) index.push(first, first + 1, first + 2, first + 1, first + 3, first + 2);
  }
  return new BufferGeometry()
    .setAttribute('position', new BufferAttribute(new Float32Array(positions), 3))
    .setAttribute('uv', new BufferAttribute(new Float32Array(uvs), 2))
    .setIndex(index);
}

/** The line to ride while a race is on, a light over the next jump, and green ones over those behind. */
export class JumpCourseRibbon {
  private readonly root = new Group();
  private readonly texture = chevronTexture();
  private readonly band = new MeshBasicMaterial({ ...GLOW, map: this.texture, color: RIBBON_COLOR, side: DoubleSide });
  private readonly nextHalo = new MeshBasicMaterial({ ...GLOW, color: RIBBON_COLOR });
  private readonly next: Group;
  private readonly cleared: Group[];

  constructor(parent: Object3D, groundAt: GroundHeight) {
    const orb = new SphereGeometry(0.38, 12, 8);
    const halo = new SphereGeometry(0.78, 12, 8);
    const marker = (core: MeshBasicMaterial, glow: MeshBasicMaterial) =>
      Object.assign(new Group().add(new Mesh(orb, core), new Mesh(halo, glow)), { renderOrder: 4 });
    const green = new MeshBasicMaterial({ color: CLEARED_COLOR });
    const greenHalo = new MeshBasicMaterial({ ...GLOW, color: CLEARED_COLOR, opacity: 0.2 });
    this.next = marker(new MeshBasicMaterial({ color: RIBBON_COLOR }), this.nextHalo);
    this.cleared = jumps.map(({ x, z }) => {
      const light = marker(green, greenHalo);
      light.position.set(x, groundAt(x, z) + MARKER_HEIGHT, z);
      return light;
    });
    const ribbon = Object.assign(new Mesh(ribbonGeometry(groundAt), this.band), { renderOrder: 3 });
    this.root.visible = false;
    this.root.userData.renderCategory = 'ui3d';
    parent.add(this.root.add(ribbon, this.next, ...this.cleared));
  }

  update(race: MountRaceView | null, time: number, dt: number): void {
    const { next, cleared } = this;
    this.root.visible = race !== null;
    if (!race) return;
    this.texture.offset.x = (this.texture.offset.x - SCROLL_SPEED * dt) % 1;
    this.band.opacity = 0.7 + 0.25 * Math.sin(2.6 * time);
    next.visible = false;
    for (let jump = 0; jump < cleared.length; jump++) {
      cleared[jump].visible = isJumpCleared(race.clearedMask, jump);
      if (cleared[jump].visible || next.visible) continue;
      next.visible = true;
      next.position.copy(cleared[jump].position).y += 0.22 * Math.sin(3.2 * time);
    }
    next.scale.setScalar(1.08 + 0.08 * Math.sin(4.4 * time));
    this.nextHalo.opacity = 0.18 + 0.16 * Math.sin(2.8 * time) ** 2;
  }

  /** Its meshes go with their parent. */
  dispose(): void {
    this.texture.dispose();
  }
}
