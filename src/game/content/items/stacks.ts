// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function addItemStacks(..._: any[]): any {
  throw new Error('not built: addItemStacks');
}
export function compareBagItems(..._: any[]): any {
  throw new Error('not built: compareBagItems');
}
export function mergePartialStacks(..._: any[]): any {
  throw new Error('not built: mergePartialStacks');
}
