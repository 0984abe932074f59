import type { Point } from '../../game/content/shared/geometry';
import { type ZoneDef, zoneHolds } from '../../game/content/zones/zoneDef';
import type { MapContent } from '../document/mapDocument';

export const layerKinds = ['hub', 'graveyard', 'lake', 'poi', 'camp', 'npc', 'object'] as const;
export type MarkerKind = (typeof layerKinds)[number];

/** A point of the map that can be dragged. */
export interface MapMarker {
  key: string;
  kind: MarkerKind;
  label: string;
  zoneId: string | null;
  radius: number;
  /** The map's own record: to change it moves the thing itself. */
  point: Point;
}

const markerRadius = 3; // yards, for what has no size of its own

const zoneIdAt = (zones: readonly ZoneDef[], { x, z }: Point): string | null =>
  zones.find((zone) => zoneHolds(zone, x, z))?.id ?? null;

export function mapPoiLabels({ zones, camps, npcs, objects }: MapContent): MapMarker[] {
  const markers: MapMarker[] = [];
  const add = (kind: MarkerKind, id: string, label: string, point: Point, radius = markerRadius, zoneId?: string) =>
    markers.push({ key: `${kind}:${id}`, kind, label, zoneId: zoneId ?? zoneIdAt(zones, point), radius, point });

  for (const { id, name, hub, graveyard, lakes, pois } of zones) {
    add('hub', id, `${name} hub (${hub.name})`, hub, hub.radius, id);
    add('graveyard', id, `${name} graveyard`, graveyard, markerRadius, id);
    for (const [i, lake] of lakes.entries()) add('lake', `${id}:${i}`, `${name} lake ${i + 1}`, lake, lake.radius, id);
    for (const [i, poi] of pois.entries()) add('poi', `${id}:${i}`, poi.label, poi, markerRadius, id);
  }
  for (const [i, { mobId, count, center, radius }] of camps.entries())
    add('camp', `${i}`, `${mobId} x${count}`, center, Math.max(markerRadius, radius));
  for (const [key, npc] of Object.entries(npcs)) if (!npc.dynamic) add('npc', key, npc.name, npc.pos);
  for (const [i, { name, positions }] of objects.entries())
    for (const [n, position] of positions.entries()) add('object', `${i}:${n}`, name, position);
  return markers;
}
