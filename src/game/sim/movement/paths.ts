// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function findGridPath(..._: any[]): any {
  throw new Error('not built: findGridPath');
}
export function straightPathWalkable(..._: any[]): any {
  throw new Error('not built: straightPathWalkable');
}
export function findNearestStandablePoint(..._: any[]): any {
  throw new Error('not built: findNearestStandablePoint');
}
export function findSafePos(..._: any[]): any {
  throw new Error('not built: findSafePos');
}
export function findChargePath(..._: any[]): any {
  throw new Error('not built: findChargePath');
}
