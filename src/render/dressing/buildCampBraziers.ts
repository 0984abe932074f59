import { Group } from 'three';
import { decorModels } from '../../game/content/models/decor';
import type { PlacedDecor } from '../../game/content/towns/placedDecor';
import { rotateOffset } from '../../game/content/towns/plan';
import { lightSite, registerLightAnchors } from '../look/nightLights';
import { buildPlumes, createFlameMaterial, flameGeometry, plumeLooks } from './flames';
import { COLLAPSED } from './merging/fadingInstances';
import { nightLooks } from './nightLooks';
import { blocksView, HIDING_HEIGHT, isFadedAt } from './occluder';
import { groupedBy, instanceMatrices, placementMatrix, type ZoneFeature } from './zoneFeature';

/** From the flame's foot to where its light comes from: high enough to reach along the ground. */
const LIGHT_LIFT = 1.9;
/** To where its smoke is first seen, over the tips of the flames. */
const SMOKE_LIFT = 0.8;
const CELL = 180; // yards
/** Yards from foot to tip. So high a fire hides all of a hero, and the logs that it burns on are too low to fade. */
const GREAT_FIRE = 2.5;

/** Fire, smoke and light of every brazier and campfire, and the light of lanterns. What they burn in is a prop. */
export function buildCampBraziers(zoneId: string, decor: readonly PlacedDecor[]): ZoneFeature {
  const fires = decor.flatMap((placed) => {
    const { fire, size } = decorModels[placed.key];
    if (!fire) return [];
    const light = nightLooks[fire.look ?? 'fire'];
    const mayFade = size[1] * placed.scale >= HIDING_HEIGHT;
    return { ...placed, y: placed.y + fire.y * placed.scale, s: fire.size * placed.scale, light, mayFade };
  });
  const lamps = decor.flatMap((placed) => {
    const { lamp } = decorModels[placed.key];
    if (!lamp) return [];
    const forward = (lamp.z ?? 0) * placed.scale * (placed.stretch?.[2] ?? 1);
    const { x, z } = rotateOffset(placed, placed.rot, lamp.x * placed.scale, forward);
    const light = nightLooks[lamp.look ?? 'lantern'];
    // Made as small as a gravestone, six of them side by side would drown a village in their colour.
    const intensity = light.intensity * Math.min(1, placed.scale) ** 2;
    return lightSite(x, placed.y + lamp.y * placed.scale, z, { ...light, intensity });
  });
  registerLightAnchors(`lanterns:${zoneId}`, lamps);
  registerLightAnchors(
    `camp-braziers:${zoneId}`,
    fires.map(({ x, y, z, light }) => lightSite(x, y + LIGHT_LIFT, z, light)),
  );

  const group = Object.assign(new Group(), { name: 'camp-braziers' });
  if (fires.length === 0) return { group, cullGroups: [] };
  // Beacons are seen from all over a zone, so a few draw calls must do for all of it.
  const flame = { geometry: flameGeometry(), material: createFlameMaterial() };
  const cells = [...groupedBy(fires, ({ x, z }) => `${Math.floor(x / CELL)},${Math.floor(z / CELL)}`).values()];
  const flames = cells.flatMap((near) => {
    const batch = instanceMatrices(flame, near.map(placementMatrix));
    group.add(batch);
    return near.map((fire, index) => {
      const { x, y, z, s } = fire;
      const footprint = { x, z, rot: 0, hw: s / 2, hd: s / 2, hangsFrom: y };
      return { batch, index, fire, footprint, burns: true };
    });
  });
  group.add(buildPlumes(fires, plumeLooks.sparks));
  // Wood smokes; coals in a brazier don't.
  const smoking = fires.flatMap(({ key, x, y, z }) => (key === 'campfire' ? { x, y: y + SMOKE_LIFT, z } : []));
  if (smoking.length > 0) group.add(buildPlumes(smoking, plumeLooks.campSmoke));
  return {
    group,
    /** When its brazier has turned see-through before the camera, a fire would hang in the air. A low one stays. */
    update(_, { eye, subject }) {
      for (const each of flames) {
        const { batch, index, fire, footprint } = each;
        const hides = fire.s > GREAT_FIRE && blocksView(footprint, fire.y + fire.s, eye, subject);
        const burns = !hides && !(fire.mayFade && isFadedAt(fire.x, fire.z));
        if (burns === each.burns) continue;
        each.burns = burns;
        batch.setMatrixAt(index, burns ? placementMatrix(fire) : COLLAPSED);
        batch.instanceMatrix.needsUpdate = true;
      }
    },
  };
}
