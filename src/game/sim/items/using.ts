// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function useItem(..._: any[]): any {
  throw new Error('not built: useItem');
}
export function standUp(..._: any[]): any {
  throw new Error('not built: standUp');
}
