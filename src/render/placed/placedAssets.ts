// What the author of a map has placed. The editor moves it about; in play it just stands there.

import { BoxGeometry, Color, Group, Matrix4, MeshBasicMaterial, Quaternion, Sphere, Vector3 } from 'three';
import type { CollisionShape } from '../../game/content/shared/geometry';
import { biomeAt } from '../../game/content/terrain/biomes';
import { terrainHeight } from '../../game/content/terrain/lattice';
import { placementReach, placementShapes } from '../../game/content/towns/placements';
import type { Placement } from '../../game/content/zones/assembly';
import type { Bounds } from '../../game/content/zones/zoneDef';
import { inCategory } from '../measuring/renderCategory';
import type { Frame, PictureSystem, Stage } from '../stage';
import { plantedLeaves } from '../terrain/plants/trees';
import { GroundOutlines, type Outline } from './groundOutlines';
import { loadPlacedModel } from './loadPlacedModel';
import { PlacedBatch } from './placedBatch';
import { type PlacedPart, placedParts } from './placedParts';

interface Kind {
  placements: { source: Placement; matrix: Matrix4; tint: Color }[];
  /** Absent while it loads; null where there is no such model. */
  parts?: readonly PlacedPart[] | null;
  batch?: PlacedBatch;
}

// How far the camera may go before all are looked at again, and what is kept beyond its sight meanwhile.
const MOVED = 6; // yards
const TURNED = 0.995; // cosine
const MARGIN = 22; // yards, which also keeps the throwers of near shadows
const MISSING_SIDE = 1.6;
const RING_SHARE = 0.75; // of the ball that holds the whole model
const UP = new Vector3(0, 1, 0);

const ball = new Sphere();
const look = new Vector3();
const place = new Vector3();
const turn = new Quaternion();
const size = new Vector3();

export class PlacedAssets implements PictureSystem {
  readonly group = inCategory('props', new Group());
  private readonly kinds = new Map<string, Kind>();
  private placements: readonly Placement[] = [];
  private selected: number | null = null;
  private areFootprintsShown = false;
  private isStale = true;
  private readonly seenFrom = new Vector3(Number.NaN);
  private readonly seenAlong = new Vector3();
  private readonly outlines = new GroundOutlines();
  private readonly marker = new MeshBasicMaterial({ color: 0xd04fc0, wireframe: true });
  /** For the loading screen: the models of all that stands there. */
  ready: Promise<void> = Promise.resolve();

  /** `marksMissing`: what has no model is shown as a cage, so that its author can find it. */
  constructor(
    private readonly stage: Pick<Stage, 'scene' | 'seed' | 'compileGate'>,
    placements: readonly Placement[] = [],
    private readonly marksMissing = false,
  ) {
    this.group.name = 'placed-assets';
    this.group.matrixAutoUpdate = false;
    this.group.add(this.outlines.group);
    stage.scene.add(this.group);
    this.rebuildAll(placements);
  }

  /** Reads the whole list anew; models that are loaded stay. */
  rebuildAll(placements: readonly Placement[]): void {
    this.placements = placements;
    for (const kind of this.kinds.values()) kind.placements = [];
    for (const placement of placements) this.add(placement);
    const waits = [...this.kinds].map(([assetId, kind]) => this.load(assetId, kind));
    this.ready = Promise.all(waits).then(() => {});
    this.changed();
  }

  /** After the ground under them has changed. */
  reSeat(region?: Bounds): void {
    for (const { placements } of this.kinds.values()) {
      for (const entry of placements) {
        const { x, z } = entry.source;
        if (region && (x < region.minX || x > region.maxX || z < region.minZ || z > region.maxZ)) continue;
        this.seat(entry);
      }
    }
    this.changed();
  }

  /** One that has changed its place, its turn or its size. */
  moved(source: Placement): void {
    const entry = this.kinds.get(source.assetId)?.placements.find((other) => other.source === source);
    if (entry) this.seat(entry);
    this.changed();
  }

  setSelected(index: number | null): void {
    this.selected = index;
    this.changed();
  }
  setFootprints(areShown: boolean): void {
    this.areFootprintsShown = areShown;
    this.changed();
  }

  sync({ eye, lookAt, frustum, cullFar }: Frame): void {
    look.copy(lookAt).sub(eye).normalize();
    const isStill = this.seenFrom.distanceToSquared(eye) < MOVED ** 2 && look.dot(this.seenAlong) > TURNED;
    if (isStill && !this.isStale) return;
    this.isStale = false;
    this.seenFrom.copy(eye);
    this.seenAlong.copy(look);
    for (const { batch, placements } of this.kinds.values()) {
      if (!batch) continue;
      batch.clear();
      for (const { matrix, tint, source } of placements) {
        ball.center.copy(batch.ball.center).applyMatrix4(matrix);
        ball.radius = batch.ball.radius * source.scale + MARGIN;
        if (ball.center.distanceTo(eye) - ball.radius > cullFar || !frustum.intersectsSphere(ball)) continue;
        batch.add(matrix, tint);
      }
      batch.commit();
    }
  }

  dispose(): void {
    for (const { batch } of this.kinds.values()) batch?.dispose(true);
    this.kinds.clear();
    this.outlines.dispose();
    this.marker.dispose();
    this.group.removeFromParent();
  }

  private add(source: Placement): void {
    const kind: Kind = this.kinds.get(source.assetId) ?? { placements: [] };
    this.kinds.set(source.assetId, kind);
    const entry = { source, matrix: new Matrix4(), tint: new Color(0xffffff) };
    this.seat(entry);
    kind.placements.push(entry);
  }

  private seat({ source, matrix, tint }: Kind['placements'][number]): void {
    const { assetId, x, z, rotY, scale } = source;
    place.set(x, terrainHeight(x, z, this.stage.seed), z);
    matrix.compose(place, turn.setFromAxisAngle(UP, rotY), size.setScalar(scale));
    const [category, name] = assetId.split('/');
    if (category === 'foliage' && name) tint.setHex(plantedLeaves(name.split('_')[0], biomeAt(x, z)));
  }

  private async load(assetId: string, kind: Kind): Promise<void> {
    if (kind.parts === undefined) {
      const model = await loadPlacedModel(assetId).catch(() => null);
      // Another call may have been quicker.
      kind.parts ??= model && placedParts(assetId, model);
      if (!kind.parts && this.marksMissing) kind.parts = [this.cage()];
    }
    if (kind.parts) await this.makeRoom(kind, kind.parts);
  }

  private cage(): PlacedPart {
    const geometry = new BoxGeometry(MISSING_SIDE, MISSING_SIDE, MISSING_SIDE).translate(0, MISSING_SIDE / 2, 0);
    return { geometry, material: this.marker, isLeaf: false, own: false };
  }

  private async makeRoom(kind: Kind, parts: readonly PlacedPart[]): Promise<void> {
    const wanted = kind.placements.length;
    if (wanted === 0 || (kind.batch && kind.batch.capacity >= wanted)) return;
    const isFirst = !kind.batch;
    kind.batch?.dispose(false);
    const batch = new PlacedBatch(parts, 2 ** Math.ceil(Math.log2(Math.max(8, wanted))));
    kind.batch = batch;
    if (isFirst) await this.stage.compileGate(new Group().add(...batch.meshes));
    if (kind.batch !== batch) return;
    this.group.add(...batch.meshes);
    this.changed();
  }

  private changed(): void {
    this.isStale = true;
    this.drawOutlines();
  }

  /** What each thing blocks when footprints are shown, and a ring round the selected one, however little room it takes. */
  private drawOutlines(): void {
    const { seed } = this.stage;
    const outlines: Outline[] = [];
    const outline = ({ x, z }: Placement, color: number, ...shapes: CollisionShape[]): void => {
      if (shapes.length === 0) return;
      const y = terrainHeight(x, z, seed);
      outlines.push(...shapes.map((shape) => ({ shape, y, color })));
    };
    if (this.areFootprintsShown)
      for (const placement of this.placements) outline(placement, 0xff7a5a, ...placementShapes(placement, seed));
    const chosen = this.selected === null ? undefined : this.placements[this.selected];
    if (chosen) {
      const { radius = 0 } = this.kinds.get(chosen.assetId)?.batch?.ball ?? {};
      const r = Math.max(1, placementReach(chosen, seed), RING_SHARE * radius * chosen.scale) + 0.3;
      outline(chosen, 0xffe14d, { type: 'circle', x: chosen.x, z: chosen.z, r });
    }
    this.outlines.show(outlines);
  }
}
