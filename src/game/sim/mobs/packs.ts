// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function applyPackFrenzy(..._: any[]): any {
  throw new Error('not built: applyPackFrenzy');
}
export function chainPullInstance(..._: any[]): any {
  throw new Error('not built: chainPullInstance');
}
export function updateDragonkinBrood(..._: any[]): any {
  throw new Error('not built: updateDragonkinBrood');
}
