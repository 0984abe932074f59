// A flock that crosses the sky near the player, again and again from another side.
import { BufferGeometry, DoubleSide, Float32BufferAttribute, InstancedMesh, MeshBasicMaterial, Object3D } from 'three';
import { SeededRandom } from '../../../game/content/shared/random';
import { length } from '../../../game/content/terrain/cellIndex';
import { patchZoneHaze } from '../../assets/worldMaterial';

const SPAWN_DISTANCE = 130; // yards
const LEASH = 170;
/** Above the player: some lands lie higher than others' skies. */
const ALTITUDE = { min: 22, max: 38 };
const SPEED = { min: 6, max: 9 }; // yards a second
const FLAP = 0.55; // radians

/** Half a bird, toward +x: the other half is the same, rolled over. */
function wingGeometry(): BufferGeometry {
  const corners = [0, 0, 0.45, 0.5, 0, 0.2, 0, 0, -0.4, 0.5, 0, 0.2, 1.05, 0, -0.25, 0.1, 0, -0.15];
  return new BufferGeometry().setAttribute('position', new Float32BufferAttribute(corners, 3));
}

export function buildBirds(seed: number, count: number) {
  const random = new SeededRandom((seed ^ 6241057) >>> 0);
  const r = () => random.next();
  const birds = Array.from({ length: count }, (_, index) => {
    const row = Math.ceil(index / 2);
    return {
      ox: (index % 2 ? -1 : 1) * row * (2.4 + 0.8 * r()),
      oz: -row * (2.6 + 0.9 * r()) - 1.5 * r(),
      oy: 3 * (r() - 0.5),
      flapSpeed: 5.5 + 3.5 * r(),
      flapPhase: 2 * Math.PI * r(),
      bobAmp: 0.4 + 0.5 * r(),
      scale: 0.7 + 0.7 * r(),
    };
  });
  const look = { color: 0x2b2f38, side: DoubleSide, transparent: true, opacity: 0.82, depthWrite: false };
  const group = new InstancedMesh(wingGeometry(), patchZoneHaze(new MeshBasicMaterial(look)), 2 * count);
  Object.assign(group, { name: 'birds', frustumCulled: false });
  group.material.forceSinglePass = true;
  const wing = new Object3D();
  wing.rotation.order = 'YXZ';
  const flock = { x: Infinity, z: Infinity, y: 0, heading: 0, speed: 0, time: 0 };

  function choosePath(x: number, y: number, z: number): void {
    const angle = 2 * Math.PI * r();
    flock.x = x + SPAWN_DISTANCE * Math.sin(angle);
    flock.z = z + SPAWN_DISTANCE * Math.cos(angle);
    flock.y = y + random.range(ALTITUDE.min, ALTITUDE.max);
    flock.heading = angle + Math.PI + 1.3 * (r() - 0.5);
    flock.speed = random.range(SPEED.min, SPEED.max);
  }

  function update(x: number, y: number, z: number, dt: number): void {
    if (length(flock.x - x, flock.z - z) > LEASH) choosePath(x, y, z);
    const sin = Math.sin(flock.heading);
    const cos = Math.cos(flock.heading);
    flock.x += sin * flock.speed * dt;
    flock.z += cos * flock.speed * dt;
    flock.time += dt;
    for (let index = 0; index < count; index++) {
      const { ox, oy, oz, flapSpeed, flapPhase, bobAmp, scale } = birds[index];
      const bob = bobAmp * Math.sin(0.6 * flock.time + flapPhase);
      const lift = FLAP * Math.sin(flapSpeed * flock.time + flapPhase + 0.5 * oz);
      wing.position.set(flock.x + ox * cos + oz * sin, flock.y + oy + bob, flock.z - ox * sin + oz * cos);
      wing.scale.setScalar(scale);
      for (let half = 0; half < 2; half++) {
        wing.rotation.set(0, flock.heading, half ? Math.PI - lift : lift);
        wing.updateMatrix();
        group.setMatrixAt(2 * index + half, wing.matrix);
      }
    }
    group.instanceMatrix.needsUpdate = true;
  }

  return { group, update };
}
