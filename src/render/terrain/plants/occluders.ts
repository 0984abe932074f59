// A plant between camera and player leaves its batch, and a see-through ghost of it stands in until it is clear again.
import { Group, type Material, type Vector3 } from 'three';
import { distXZ } from '../../../game/content/shared/geometry';
import { clamp01 } from '../../../game/content/shared/numbers';
import { asGhostMaterial } from './foliageMaterial';
import { foliageModels, type PlantPart } from './foliageModels';
import type { Plant } from './plant';
import { PlantBatch } from './plantBatch';

const FADE_RATE = 5; // a second

/** Shared by all that fades before the camera: trees, roofs, props. */
export function occluderFadeStep(alpha: number, hidden: boolean, dt: number, instant: boolean): number {
  const step = instant ? 1 : FADE_RATE * dt;
  return hidden ? Math.max(0, alpha - step) : Math.min(1, alpha + step);
}

export function occluderFadeSettled(alpha: number, hidden: boolean): boolean {
  return Math.abs(alpha - (hidden ? 0 : 1)) <= 0.01;
}

/** At scale 1, in yards. */
const TRUNK_RADIUS = 0.55;
const TREE_TOP = 7.5;
const BUSH = { top: 1.9, radius: 1.5 };
const CROWNS = { round: { from: 2.1, radius: 3.9, taper: 0.3 }, pointed: { from: 0.9, radius: 2.4, taper: 0.9 } };
const SAMPLE_STEP = 0.4;
/** Yards from the player's chest down to his knees. What covers less of him is grass. */
const TO_KNEES = 0.8;
/** Leaves beside the eye hide a great part of the picture, though not the player. So the line of sight is a cone. */
const CLEAR_OF_SIGHT = { atEye: 2.2, least: 0.2, narrowing: 0.37 };

function treeOccludes(tree: Plant, eye: Vector3, subject: Vector3): boolean {
  const crown = tree.model.startsWith('pine') ? CROWNS.pointed : CROWNS.round;
  const length = eye.distanceTo(subject);
  if (distXZ(tree, subject) > length + crown.radius * tree.scale + CLEAR_OF_SIGHT.atEye) return false;
  // The last yard doesn't count: a trunk that one leans on hides nobody.
  for (let along = 0; along < length - 1; along += SAMPLE_STEP) {
    const share = along / length;
    const clear = Math.max(CLEAR_OF_SIGHT.least, CLEAR_OF_SIGHT.atEye - CLEAR_OF_SIGHT.narrowing * along);
    const height = (eye.y + (subject.y - eye.y) * share - tree.y) / tree.scale;
    if (height > TREE_TOP + clear) continue;
    const inCrown = clamp01((height - crown.from) / (TREE_TOP - crown.from));
    const isBelow = height < crown.from - clear;
    const radius = (isBelow ? TRUNK_RADIUS : crown.radius * (1 - crown.taper * inCrown)) * tree.scale + clear;
    const dx = eye.x + (subject.x - eye.x) * share - tree.x;
    const dz = eye.z + (subject.z - eye.z) * share - tree.z;
    if (dx * dx + dz * dz < radius * radius) return true;
  }
  return false;
}

/** One looks over a bush, unless he stands close behind it or in it. */
function bushOccludes(bush: Plant, eye: Vector3, subject: Vector3): boolean {
  const dx = subject.x - eye.x;
  const dz = subject.z - eye.z;
  const length = Math.sqrt(dx * dx + dz * dz);
  const x = bush.x - eye.x;
  const z = bush.z - eye.z;
  const share = (x * dx + z * dz) / length ** 2;
  const radius = BUSH.radius * bush.scale;
  if (share < 0 || share > 1 + (0.5 * radius) / length || Math.abs(x * dz - z * dx) > radius * length) return false;
  return eye.y + (subject.y - TO_KNEES - eye.y) * share < bush.y + BUSH.top * bush.scale;
}

const occludes = (plant: Plant, eye: Vector3, subject: Vector3): boolean =>
  plant.isTree ? treeOccludes(plant, eye, subject) : bushOccludes(plant, eye, subject);

interface Ghost {
  model: string;
  plant: Plant | null;
  alpha: { value: number };
  /** Depth first, then colour: only the foremost leaves are blended, or a dozen layers would add up to a wall. */
  passes: PlantBatch[];
}

export class GhostPool {
  readonly group = new Group();
  private readonly ghosts: Ghost[] = [];

  constructor(
    private readonly createMaterial: (model: string, part: PlantPart) => Material,
    private readonly castsShadows: boolean,
  ) {}

  /** Answers whether a plant has left its batch or come back. */
  updateOccluderFades(plants: readonly Plant[], eye: Vector3, subject: Vector3, dt: number, instant: boolean): boolean {
    let changed = false;
    for (const plant of plants) {
      if (plant.ghosted || !occludes(plant, eye, subject)) continue;
      this.show(this.spare(plant.model), plant);
      changed = true;
    }
    for (const ghost of this.ghosts) {
      if (!ghost.plant) continue;
      const hidden = occludes(ghost.plant, eye, subject);
      ghost.alpha.value = occluderFadeStep(ghost.alpha.value, hidden, dt, instant);
      for (const batch of ghost.passes) batch.onlyShadows = ghost.alpha.value === 0;
      if (hidden || !occluderFadeSettled(ghost.alpha.value, false)) continue;
      this.show(ghost, null);
      changed = true;
    }
    return changed;
  }

  /** A free ghost of a model. One made ahead of time brings the ghosts' programs into the first compile. */
  spare(model: string): Ghost {
    const free = this.ghosts.find((ghost) => ghost.model === model && !ghost.plant);
    if (free) return free;
    const alpha = { value: 1 };
    const passes = [false, true].map((colorWrite) => {
      const materialFor = (part: PlantPart) =>
        Object.assign(asGhostMaterial(this.createMaterial(model, part), alpha), { colorWrite });
      const batch = new PlantBatch(foliageModels.get(model)?.near ?? [], materialFor, 1);
      for (const mesh of batch.meshes) this.group.add(Object.assign(mesh, { renderOrder: colorWrite ? 21 : 20 }));
      return batch;
    });
    this.ghosts.push({ model, plant: null, alpha, passes });
    return this.ghosts[this.ghosts.length - 1];
  }

  dispose(): void {
    for (const batch of this.ghosts.flatMap(({ passes }) => passes)) {
      batch.dispose();
      for (const { material } of batch.meshes) (material as Material).dispose();
    }
  }

  private show(ghost: Ghost, plant: Plant | null): void {
    if (ghost.plant) ghost.plant.ghosted = false;
    ghost.plant = plant;
    ghost.alpha.value = 1;
    if (plant) plant.ghosted = true;
    for (const batch of ghost.passes) {
      batch.clear();
      // A tree's shadow may lie anywhere; that of a bush, without it, would look like a mark on the ground.
      if (plant) batch.add(plant, 1, this.castsShadows && plant.isTree && batch === ghost.passes[0]);
      batch.commit();
    }
  }
}
