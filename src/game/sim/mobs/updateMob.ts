// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updateMob(..._: any[]): any {
  throw new Error('not built: updateMob');
}
