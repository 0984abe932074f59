// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const WATER_LEVEL: any = {};
export function currentWaterLevel(..._: any[]): any {
  throw new Error('not built: currentWaterLevel');
}
export function waterSurfaceHeight(..._: any[]): any {
  throw new Error('not built: waterSurfaceHeight');
}
