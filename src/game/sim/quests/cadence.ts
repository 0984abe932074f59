// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function setCadence(..._: any[]): any {
  throw new Error('not built: setCadence');
}
export function isCadenceBlocked(..._: any[]): any {
  throw new Error('not built: isCadenceBlocked');
}
export function keysStillCooling(..._: any[]): any {
  throw new Error('not built: keysStillCooling');
}
