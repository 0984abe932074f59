// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const biomeList: any = {};
export const biomeLooks: any = {};
export function biomeParamsAt(..._: any[]): any {
  throw new Error('not built: biomeParamsAt');
}
export function biomeTerrainParams(..._: any[]): any {
  throw new Error('not built: biomeTerrainParams');
}
export function zoneBorders(..._: any[]): any {
  throw new Error('not built: zoneBorders');
}
export function zoneEdgeDistance(..._: any[]): any {
  throw new Error('not built: zoneEdgeDistance');
}
export function flattenHubsAndCamps(..._: any[]): any {
  throw new Error('not built: flattenHubsAndCamps');
}
