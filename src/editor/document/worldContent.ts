// From a map to the world that one sees in the editor, or walks through in a play test.

import { builtinWorld } from '../../game/content/builtinWorld';
import type { Point } from '../../game/content/shared/geometry';
import { eastbrookTownLayout } from '../../game/content/towns/eastbrookTownLayout';
import { fenbridgeTownLayout } from '../../game/content/towns/fenbridgeTownLayout';
import type { TownProps, WorldAssembly } from '../../game/content/zones/assembly';
import { type MapDocument, mapCoordinateLimit } from './mapDocument';

/** Without a world below it, a map has no mailboxes or boards: the game brings them. */
export type MapWorldContent = Omit<WorldAssembly, 'services'> & Partial<Pick<WorldAssembly, 'services'>>;

export const defaultPlayerStart: Readonly<Point> = builtinWorld.playerStart;

export function mapDocumentToWorldContent(map: MapDocument, base: WorldAssembly): WorldAssembly;
export function mapDocumentToWorldContent(map: MapDocument): MapWorldContent;
/** The answer shares nothing with the map or the base. */
export function mapDocumentToWorldContent(map: MapDocument, base?: WorldAssembly): MapWorldContent {
  const { content } = map;
  const biomePaint = map.biomePaint ?? base?.biomePaint;
  const waterLevel = map.waterLevel ?? base?.waterLevel;
  return structuredClone({
    ...base,
    zones: content.zones,
    camps: content.camps,
    npcs: content.npcs,
    roads: content.roads ?? base?.roads ?? builtinWorld.roads,
    groundObjects: content.objects,
    props: base?.props ?? cloneWorldProps(builtinWorld.props),
    playerStart: startOf(map, base),
    terrainEdits: [...(base?.terrainEdits ?? []), ...map.terrainEdits],
    placements: [...(base?.placements ?? []), ...map.placements],
    blockers: [...(base?.blockers ?? []), ...(map.blockers ?? [])],
    ...(biomePaint && { biomePaint }),
    ...(waterLevel !== undefined && { waterLevel }),
  });
}

/** Nobody begins beyond the end of the land, whatever the map says. */
export function startOf({ playerStart }: Pick<MapDocument, 'playerStart'>, base?: WorldAssembly): Point {
  const isOnMap =
    playerStart && Math.abs(playerStart.x) <= mapCoordinateLimit && Math.abs(playerStart.z) <= mapCoordinateLimit;
  const { x, z } = isOnMap ? playerStart : (base?.playerStart ?? defaultPlayerStart);
  return { x, z };
}

const townPieces: ReadonlySet<string> = new Set(
  [
    ...eastbrookTownLayout.preservedBuildings,
    ...eastbrookTownLayout.buildings,
    eastbrookTownLayout.civic.wellBeacon,
    ...eastbrookTownLayout.market.stalls,
    ...eastbrookTownLayout.fences,
    ...eastbrookTownLayout.civic.benches,
    ...eastbrookTownLayout.wall.segments,
    ...fenbridgeTownLayout.buildings,
    fenbridgeTownLayout.civic.cistern,
    fenbridgeTownLayout.civic.provisionStall,
    ...fenbridgeTownLayout.wall.segments,
  ].map(({ id }) => id),
);

const wild = <Prop extends { id?: string }>(props: readonly Prop[]): Prop[] =>
  props.filter(({ id }) => id === undefined || !townPieces.has(id)).map((prop) => ({ ...prop }));
const copies = <Prop extends object>(props: readonly Prop[]): Prop[] => props.map((prop) => ({ ...prop }));

/** What stands in a world, less the two towns that are built from their own plans. */
export function cloneWorldProps(props: TownProps): TownProps {
  const townGrave = eastbrookTownLayout.services.graveyard.position;
  const pairs = (list: readonly [number, number][]) => list.map(([x, z]): [number, number] => [x, z]);
  return {
    buildings: wild(props.buildings),
    wells: wild(props.wells),
    stalls: wild(props.stalls),
    fences: wild(props.fences),
    ...(props.benches && { benches: wild(props.benches) }),
    ...(props.walls && { walls: wild(props.walls) }),
    graveyards: copies(props.graveyards.filter(({ x, z }) => x !== townGrave.x || z !== townGrave.z)),
    mines: copies(props.mines),
    tents: copies(props.tents),
    ruinRings: copies(props.ruinRings),
    ...(props.delveMarkers && { delveMarkers: copies(props.delveMarkers) }),
    docks: props.docks.map((dock) => ({ ...dock, hutLocal: { ...dock.hutLocal } })),
    marshReeds: pairs(props.marshReeds),
    crates: pairs(props.crates),
    campfires: pairs(props.campfires),
    mudHuts: pairs(props.mudHuts),
  };
}
