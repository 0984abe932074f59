// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function regenResources(..._: any[]): any {
  throw new Error('not built: regenResources');
}
export function tickCooldowns(..._: any[]): any {
  throw new Error('not built: tickCooldowns');
}
