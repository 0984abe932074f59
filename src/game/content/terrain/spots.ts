// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const interactionSpots: any = {};
export function buildTerrainRegionIndex(..._: any[]): any {
  throw new Error('not built: buildTerrainRegionIndex');
}
export function regionAt(..._: any[]): any {
  throw new Error('not built: regionAt');
}
