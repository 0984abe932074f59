// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updateAuras(..._: any[]): any {
  throw new Error('not built: updateAuras');
}
