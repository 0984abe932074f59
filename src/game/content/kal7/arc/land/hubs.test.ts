import { expect, it } from 'vitest';
import { builtinWorld } from '../../../builtinWorld';
import { type DecorKey, decorModels } from '../../../models/decor';
import { distanceToSegment, distXZ } from '../../../shared/geometry';
import { profileWorldContent } from '../campaignWorld';
import { kal7MapPlacements } from '../placement';
import { kal7DressingRecipe, withBody } from './dressings';
import { kal7Hubs } from './hubs';
import { kal7OpenLand } from './openLand';

/** Yards round the hub where people stand. */
const CALM = 13;
const HALF_ROAD = 2.5;

it('lights each hub with lamps that there are, and leaves its people and roads their room', () => {
  const lands = builtinWorld.zones.map(({ id }) => id);
  const faults: string[] = [];
  for (const { mapId, hub, portalIn, sites } of kal7MapPlacements) {
    if (!kal7Hubs[mapId]) continue;
    const { lampsOf, decorProps } = kal7DressingRecipe(mapId, hub, sites[0].pos.x < hub.x);
    if (!lands.includes(lampsOf)) faults.push(`${mapId}: no lamps of ${lampsOf}`);
    const ends = [portalIn, sites[0].pos, sites[1].pos];
    for (const prop of decorProps.slice(0, kal7Hubs[mapId].things.length)) {
      const { key, x, z, scale = 1, r = 0 } = withBody(prop);
      const [body] = decorModels[key as DecorKey].bodies;
      const reach = body ? scale * ('r' in body ? body.r : Math.max(body.hw, body.hd)) : r;
      const toRoad = Math.min(...ends.map((end) => distanceToSegment(hub, end, x, z)));
      if (distXZ(hub, { x, z }) - reach < CALM || toRoad - reach < HALF_ROAD) faults.push(`${mapId}: ${key}`);
    }
  }
  expect(faults).toEqual([]);
});

it('lays small things about each hub, which stand in nobody’s way and hide nothing', () => {
  const { props, roads, services, npcs } = profileWorldContent();
  const spots = [...services.mailboxes, ...services.noticeboards, ...Object.values(npcs).map(({ pos }) => pos)];
  const faults: string[] = [];
  for (const { mapId, hub } of kal7MapPlacements) {
    const { underfoot = [] } = kal7Hubs[mapId] ?? kal7OpenLand[mapId];
    const keys = underfoot.map(([key]): string => key);
    const near = (props.decorProps ?? []).filter((prop) => distXZ(hub, prop) < 18);
    if (near.length < 20) faults.push(`${mapId}: bare, with ${near.length} things`);
    for (const { key, x, z, scale = 1, r } of near.filter((prop) => prop.wild && keys.includes(prop.key))) {
      const { size, bodies } = decorModels[key as DecorKey];
      if (r !== undefined || bodies.length > 0) faults.push(`${mapId}: one bumps into ${key}`);
      if (size[1] * scale > 2) faults.push(`${mapId}: ${key} is too high`);
      const toRoad = Math.min(
        ...roads.flatMap((road) => road.slice(1).map((to, leg) => distanceToSegment(road[leg], to, x, z))),
      );
      if (toRoad < HALF_ROAD) faults.push(`${mapId}: ${key} on a road`);
      if (spots.some((spot) => distXZ(spot, { x, z }) < 2)) faults.push(`${mapId}: ${key} where somebody stands`);
    }
  }
  expect(faults).toEqual([]);
});
