// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function bagGridModel(..._: any[]): any {
  throw new Error('not built: bagGridModel');
}
