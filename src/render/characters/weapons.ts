// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function attachProps(..._: any[]): any {
  throw new Error('not built: attachProps');
}
export function weaponGripTransform(..._: any[]): any {
  throw new Error('not built: weaponGripTransform');
}
