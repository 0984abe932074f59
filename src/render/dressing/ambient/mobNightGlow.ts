// A little light on the ground under whatever lives, so that at night an enemy is seen before he is felt.
import {
  CircleGeometry,
  Color,
  CustomBlending,
  DstColorFactor,
  InstancedMesh,
  Matrix4,
  MeshBasicMaterial,
  OneFactor,
} from 'three';
import type { Id } from '../../../game/content/shared/constants';
import { smoothstep } from '../../../game/content/shared/numbers';
import { length } from '../../../game/content/terrain/cellIndex';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { graphicsProfile } from '../../../game/settings/graphics';
import type { Entity } from '../../../game/sim/world/entity';
import { makeSoftGlowTexture } from '../../assets/painted';
import type { EntityView } from '../../entityView';

const MOST_DISCS = 64;
const REACH = 44; // yards
const RADIUS = 1.5;
const LIFT = 0.12;
const GLOW = new Color(0xb9c8ff);
/**
 * How much lighter the ground gets: a glow of its own would lie on dark earth like snow. Without a composer the screen's
 * own colours are multiplied, to which the same factor would be far more light.
 */
const STRENGTH = { composed: 1.6, direct: 0.2 };

export function buildMobNightGlow(seed: number) {
  const material = new MeshBasicMaterial({
    map: makeSoftGlowTexture(),
    transparent: true,
    premultipliedAlpha: true,
    blending: CustomBlending,
    blendSrc: DstColorFactor,
    blendDst: OneFactor,
    depthWrite: false,
    fog: false,
  });
  const group = new InstancedMesh(new CircleGeometry(RADIUS, 12).rotateX(-Math.PI / 2), material, MOST_DISCS);
  group.setColorAt(0, GLOW);
  Object.assign(group, { name: 'mob-night-glow', renderOrder: 1, frustumCulled: false, visible: false, count: 0 });
  const place = new Matrix4();
  const colour = new Color();
  const most = graphicsProfile().composer ? STRENGTH.composed : STRENGTH.direct;

  /** A level disc would be cut off by the slope that it lies on. */
  function leanWithGround(x: number, z: number, size: number) {
    const alongX = (terrainHeight(x + size, z, seed) - terrainHeight(x - size, z, seed)) / 2;
    const alongZ = (terrainHeight(x, z + size, seed) - terrainHeight(x, z - size, seed)) / 2;
    place.makeScale(size, 1, size);
    place.elements[1] = alongX;
    place.elements[9] = alongZ;
  }

  function emit(
    views: ReadonlyMap<Id, EntityView>,
    entities: ReadonlyMap<Id, Entity>,
    x: number,
    z: number,
    level: number,
  ) {
    group.count = 0;
    group.visible = level > 0.001;
    if (!group.visible) return;
    for (const id of views.keys()) {
      const { visible, position } = (views.get(id) as EntityView).group;
      const unit = entities.get(id);
      // A light would give away who is hiding.
      if (!visible || !unit || unit.kind === 'object' || unit.stealthed) continue;
      const strength = level * (1 - smoothstep(0.5 * REACH, REACH, length(position.x - x, position.z - z)));
      if (strength <= 0.001) continue;
      const size = Math.max(0.5, unit.scale);
      leanWithGround(position.x, position.z, size);
      group.setMatrixAt(group.count, place.setPosition(position.x, position.y + LIFT, position.z));
      group.setColorAt(group.count, colour.copy(GLOW).multiplyScalar(most * strength));
      if (++group.count === MOST_DISCS) break;
    }
    group.instanceMatrix.needsUpdate = true;
    if (group.instanceColor) group.instanceColor.needsUpdate = true;
  }

  return { group, emit };
}
