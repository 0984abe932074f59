// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updateKeyLight(..._: any[]): any {
  throw new Error('not built: updateKeyLight');
}
export function zoneLightIntensities(..._: any[]): any {
  throw new Error('not built: zoneLightIntensities');
}
