// Circles on the floor of a rift that kill whoever still stands in them when they have filled. Fetched with the first rift.

import {
  AdditiveBlending,
  type Blending,
  BufferGeometry,
  CircleGeometry,
  Color,
  DoubleSide,
  Float32BufferAttribute,
  Group,
  Mesh,
  MeshBasicMaterial,
  NormalBlending,
  type Object3D,
} from 'three';
import type { Point } from '../../../game/content/shared/geometry';
import { clamp01, FULL_TURN, lerp } from '../../../game/content/shared/numbers';
import type { DeathZone } from '../../../game/sim/world/views';
import { inCategory } from '../../measuring/renderCategory';

const SEGMENTS = 64;
/** Where the fill ends and the ring begins. */
const INNER = 0.85;
const LIFT = 0.08; // yards
const SWEEP_LIFT = 0.14;
const RING_OPACITY = { low: 0.6, high: 0.95 };
const FILL_OPACITY = 0.3;
/** In the last seconds it beats faster, and what fills it brightens. */
const LAST = { seconds: 1.5, rate: 12, sweep: 0.6 };
const BEFORE = { rate: 4, sweep: 0.35 };
const LEAST_SWEEP = 0.001;

const glow = (hex: number, strength: number, opacity: number, blending: Blending): MeshBasicMaterial =>
  new MeshBasicMaterial({
    color: new Color(hex).multiplyScalar(strength),
    opacity,
    blending,
    transparent: true,
    depthWrite: false,
    fog: false,
    side: DoubleSide,
    forceSinglePass: true,
    // Over snow, sand and whatever else lies thinly on the floor.
    polygonOffset: true,
    polygonOffsetFactor: -2,
    polygonOffsetUnits: -200,
  });

interface Shown {
  group: Group;
  rimMat: MeshBasicMaterial;
  fillMat: MeshBasicMaterial;
  sweepMat: MeshBasicMaterial;
  sweep: Mesh;
  ownedGeometries: BufferGeometry[];
  phase: number;
  remaining: number;
  total: number;
  seen: number;
}

export class RiftDeathZoneVisuals {
  private readonly zones = new Map<string, Shown>();
  private syncs = 0;

  constructor(
    private readonly scene: Object3D,
    private readonly groundY: (x: number, z: number) => number,
  ) {}

  sync(zones: readonly DeathZone[]): void {
    this.syncs++;
    for (const zone of zones) {
      const key = `${zone.x.toFixed(1)}:${zone.z.toFixed(1)}:${zone.radius.toFixed(1)}`;
      const shown = this.zones.get(key) ?? this.create(key, zone);
      shown.remaining = zone.remaining;
      shown.total = zone.total;
      shown.seen = this.syncs;
    }
    for (const [key, shown] of this.zones) if (shown.seen !== this.syncs) this.drop(key, shown);
  }

  update(dt: number): void {
    for (const shown of this.zones.values()) {
      const { remaining, total, rimMat, fillMat, sweepMat, sweep } = shown;
      const beat = remaining <= LAST.seconds ? LAST : BEFORE;
      shown.phase = (shown.phase + dt * beat.rate) % FULL_TURN;
      rimMat.opacity = lerp(RING_OPACITY.low, RING_OPACITY.high, 0.5 + 0.5 * Math.sin(shown.phase));
      fillMat.opacity = FILL_OPACITY;
      sweepMat.opacity = beat.sweep;
      const share = total > 0 ? clamp01(1 - remaining / total) : 1;
      const scale = Math.max(share, LEAST_SWEEP);
      sweep.scale.set(scale, 1, scale);
      sweep.updateMatrix();
      sweep.updateMatrixWorld(true);
    }
  }

  dispose(): void {
    for (const [key, shown] of this.zones) this.drop(key, shown);
  }

  /** Never shown: with its programs linked the first that burns is there at once. */
  sample(at: Point): Group {
    const { group } = this.build({ ...at, radius: 1, remaining: 1, total: 1 });
    return Object.assign(group, { visible: false });
  }

  private create(key: string, zone: DeathZone): Shown {
    const shown = this.build(zone);
    this.scene.add(inCategory('vfx', shown.group));
    this.zones.set(key, shown);
    return shown;
  }

  private build({ x, z, radius, remaining, total }: DeathZone): Shown {
    const rimMat = glow(0xff2200, 1.6, RING_OPACITY.high, AdditiveBlending);
    const fillMat = glow(0xff2200, 1.3, FILL_OPACITY, NormalBlending);
    const sweepMat = glow(0xff5500, 1.4, BEFORE.sweep, NormalBlending);
    const rim = new Mesh(this.terrainRing(x, z, INNER * radius, radius), rimMat);
    const fill = new Mesh(this.terrainDisc(x, z, INNER * radius), fillMat);
    const sweep = new Mesh(new CircleGeometry(radius, SEGMENTS).rotateX(-Math.PI / 2), sweepMat);
    sweep.position.set(x, this.groundY(x, z) + SWEEP_LIFT, z);
    sweep.scale.set(LEAST_SWEEP, 1, LEAST_SWEEP);
    fill.renderOrder = 9;
    rim.renderOrder = 10;
    sweep.renderOrder = 11;
    const group = new Group().add(rim, fill, sweep);
    group.name = 'rift-death-zone';
    const ownedGeometries = [rim.geometry, fill.geometry, sweep.geometry];
    return { group, rimMat, fillMat, sweepMat, sweep, ownedGeometries, phase: 0, remaining, total, seen: 0 };
  }

  private drop(key: string, { group, rimMat, fillMat, sweepMat, ownedGeometries }: Shown): void {
    group.removeFromParent();
    for (const owned of [rimMat, fillMat, sweepMat, ...ownedGeometries]) owned.dispose();
    this.zones.delete(key);
  }

  private terrainRing(x: number, z: number, inner: number, outer: number): BufferGeometry {
    const places: number[] = [];
    const corners: number[] = [];
    for (let k = 0; k <= SEGMENTS; k++) {
      this.pushPlaces(places, x, z, (FULL_TURN * k) / SEGMENTS, inner, outer);
      const e = 2 * k;
      if (k < SEGMENTS) corners.push(e, e + 1, e + 2, e + 1, e + 3, e + 2);
    }
    return new BufferGeometry().setAttribute('position', new Float32BufferAttribute(places, 3)).setIndex(corners);
  }

  private terrainDisc(x: number, z: number, radius: number): BufferGeometry {
    const places = [x, this.groundY(x, z) + LIFT, z];
    const corners: number[] = [];
    for (let k = 0; k <= SEGMENTS; k++) {
      this.pushPlaces(places, x, z, (FULL_TURN * k) / SEGMENTS, radius);
      if (k < SEGMENTS) corners.push(0, k + 1, k + 2);
    }
    return new BufferGeometry().setAttribute('position', new Float32BufferAttribute(places, 3)).setIndex(corners);
  }

  /** One at each distance from the middle, on the ground there. */
  private pushPlaces(places: number[], x: number, z: number, angle: number, ...radii: number[]): void {
    for (const radius of radii) {
      const [px, pz] = [x + radius * Math.sin(angle), z + radius * Math.cos(angle)];
      places.push(px, this.groundY(px, pz) + LIFT, pz);
    }
  }
}
