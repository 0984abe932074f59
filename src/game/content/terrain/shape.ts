// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// composes the ground from noise, hubs, roads, lakes; slow
export function shapedHeight(..._: any[]): any {
  throw new Error('not built: shapedHeight');
}
export function baseTerrainHeight(..._: any[]): any {
  throw new Error('not built: baseTerrainHeight');
}
export function clearanceAt(..._: any[]): any {
  throw new Error('not built: clearanceAt');
}
