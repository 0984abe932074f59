// What only the author sees: where one starts, the invisible walls, and the places of a quest.

import {
  BufferGeometry,
  CylinderGeometry,
  DoubleSide,
  Float32BufferAttribute,
  Group,
  Mesh,
  MeshBasicMaterial,
  RingGeometry,
  type Scene,
} from 'three';
import type { Point } from '../../game/content/shared/geometry';
import { terrainHeight } from '../../game/content/terrain/lattice';
import type { BlockerSegment } from '../../game/content/zones/assembly';

const spawnRingSegments = 40;
const WALL_HEIGHT = 3;
const WALL_STEP = 2;
const colours = { spawn: 0x7df27d, wall: 0xe0503c, preview: 0xffb08a, anchor: 0xb07cc6, selectedAnchor: 0xffd100 };

interface Signs {
  spawn: Point | null;
  blockers: readonly BlockerSegment[];
  anchors: readonly Point[];
  selectedAnchor: number | null;
}

const seeThrough = (color: number, opacity: number): MeshBasicMaterial =>
  new MeshBasicMaterial({ color, opacity, transparent: true, depthWrite: false, side: DoubleSide, fog: false });

export class EditorSigns {
  private readonly group = Object.assign(new Group(), { name: 'editor-signs' });
  private readonly spawnMat = seeThrough(colours.spawn, 0.9);
  private readonly wallMat = seeThrough(colours.wall, 0.35);
  private readonly previewMat = seeThrough(colours.preview, 0.5);
  private blockerPreviewMesh: Mesh | null = null;

  constructor(
    private readonly scene: Scene,
    private readonly seed: number,
  ) {
    scene.add(this.group);
  }

  show({ spawn, blockers, anchors, selectedAnchor }: Signs): void {
    this.clear();
    if (spawn) this.group.add(this.ring(spawn, 1.38, 1.6, spawnRingSegments, 0.1, this.spawnMat, 2));
    for (const wall of blockers) this.group.add(new Mesh(this.wall(wall), this.wallMat));
    if (anchors.length > 0) this.group.add(this.questAnchors(anchors, selectedAnchor));
    this.scene.updateMatrixWorld();
  }

  showBlockerPreview(segment: BlockerSegment | null): void {
    this.blockerPreviewMesh?.geometry.dispose();
    this.blockerPreviewMesh?.removeFromParent();
    this.blockerPreviewMesh = segment && new Mesh(this.wall(segment), this.previewMat);
    if (this.blockerPreviewMesh) this.scene.add(this.blockerPreviewMesh);
  }

  dispose(): void {
    this.clear();
    this.showBlockerPreview(null);
    for (const material of [this.spawnMat, this.wallMat, this.previewMat]) material.dispose();
    this.group.removeFromParent();
  }

  private clear(): void {
    const owned = new Set([this.spawnMat, this.wallMat]);
    this.group.traverse((mesh) => {
      if (!(mesh instanceof Mesh)) return;
      mesh.geometry.dispose();
      if (!owned.has(mesh.material)) mesh.material.dispose();
    });
    this.group.clear();
  }

  /** It follows the slope. */
  private ring(
    { x, z }: Point,
    inner: number,
    outer: number,
    segments: number,
    lift: number,
    material: MeshBasicMaterial,
    order: number,
  ): Mesh {
    const geometry = new RingGeometry(inner, outer, segments).rotateX(-Math.PI / 2);
    const { position } = geometry.attributes;
    for (let i = 0; i < position.count; i++)
      position.setY(i, terrainHeight(x + position.getX(i), z + position.getZ(i), this.seed) + lift);
    const mesh = new Mesh(geometry, material);
    mesh.position.set(x, 0, z);
    mesh.renderOrder = order;
    return mesh;
  }

  private questAnchors(points: readonly Point[], selected: number | null): Group {
    const group = Object.assign(new Group(), { name: 'editor-quest-anchors' });
    for (const [index, point] of points.entries()) {
      if (!point) continue;
      const isSelected = index === selected;
      const colour = isSelected ? colours.selectedAnchor : colours.anchor;
      const [inner, outer] = isSelected ? [1.2, 1.55] : [0.9, 1.2];
      group.add(this.ring(point, inner, outer, 32, 0.12, seeThrough(colour, isSelected ? 0.95 : 0.78), 3));
      const height = isSelected ? 5 : 3.5;
      const post = new Mesh(
        new CylinderGeometry(isSelected ? 0.08 : 0.05, 0.02, height, 10),
        seeThrough(colour, isSelected ? 0.7 : 0.38),
      );
      post.position.set(point.x, terrainHeight(point.x, point.z, this.seed) + height / 2, point.z);
      post.renderOrder = 3;
      group.add(post);
    }
    return group;
  }

  /** A sheet on the ground, as high as a person. */
  private wall({ x1, z1, x2, z2 }: BlockerSegment): BufferGeometry {
    const steps = Math.max(1, Math.ceil(Math.hypot(x2 - x1, z2 - z1) / WALL_STEP));
    const corners: number[] = [];
    const indices: number[] = [];
    for (let i = 0; i <= steps; i++) {
      const x = x1 + ((x2 - x1) * i) / steps;
      const z = z1 + ((z2 - z1) * i) / steps;
      const y = terrainHeight(x, z, this.seed);
      corners.push(x, y - 0.2, z, x, y + WALL_HEIGHT, z);
      if (i < steps) indices.push(2 * i, 2 * i + 1, 2 * i + 2, 2 * i + 1, 2 * i + 3, 2 * i + 2);
    }
    const geometry = new BufferGeometry().setAttribute('position', new Float32BufferAttribute(corners, 3));
    return geometry.setIndex(indices);
  }
}
