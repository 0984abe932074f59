// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updateDespawnDecay(..._: any[]): any {
  throw new Error('not built: updateDespawnDecay');
}
export function removeEntityIndexes(..._: any[]): any {
  throw new Error('not built: removeEntityIndexes');
}
