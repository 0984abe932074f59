// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function bestGearKit(..._: any[]): any {
  throw new Error('not built: bestGearKit');
}
export function grantGearKit(..._: any[]): any {
  throw new Error('not built: grantGearKit');
}
