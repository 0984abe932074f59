import { Group } from 'three';
import { decorModels } from '../../game/content/models/decor';
import type { PlacedDecor } from '../../game/content/towns/placedDecor';
import { rotateOffset } from '../../game/content/towns/plan';
import { lightSite, registerLightAnchors } from '../look/nightLights';
import { buildPlumes, createFlameMaterial, flameGeometry, plumeLooks } from './flames';
import { nightLooks } from './nightLooks';
import { groupedBy, instanceMatrices, placementMatrix, type ZoneFeature } from './zoneFeature';

/** From the flame's foot to where its light comes from: high enough to reach along the ground. */
const LIGHT_LIFT = 1.9;
const CELL = 180; // yards

/** The fire in every brazier and campfire, its light, and that of lanterns. What they burn in is drawn with the other props. */
export function buildCampBraziers(zoneId: string, decor: readonly PlacedDecor[]): ZoneFeature {
  const fires = decor.flatMap((placed) => {
    const { fire } = decorModels[placed.key];
    return fire ? { ...placed, y: placed.y + fire.y * placed.scale, s: fire.size * placed.scale } : [];
  });
  const lamps = decor.flatMap((placed) => {
    const { lamp } = decorModels[placed.key];
    if (!lamp) return [];
    const forward = (lamp.z ?? 0) * placed.scale * (placed.stretch?.[2] ?? 1);
    const { x, z } = rotateOffset(placed, placed.rot, lamp.x * placed.scale, forward);
    return lightSite(x, placed.y + lamp.y * placed.scale, z, nightLooks[lamp.look ?? 'lantern']);
  });
  registerLightAnchors(`lanterns:${zoneId}`, lamps);
  registerLightAnchors(
    `camp-braziers:${zoneId}`,
    fires.map(({ x, y, z }) => lightSite(x, y + LIGHT_LIFT, z, nightLooks.fire)),
  );

  const group = Object.assign(new Group(), { name: 'camp-braziers' });
  if (fires.length === 0) return { group, cullGroups: [] };
  // Beacons are seen from all over a zone, so a few draw calls must do for all of it.
  const flame = { geometry: flameGeometry(), material: createFlameMaterial() };
  for (const near of groupedBy(fires, ({ x, z }) => `${Math.floor(x / CELL)},${Math.floor(z / CELL)}`).values())
    group.add(instanceMatrices(flame, near.map(placementMatrix)));
  group.add(buildPlumes(fires, plumeLooks.sparks));
  return { group };
}
