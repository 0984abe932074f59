// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function healing(..._: any[]): any {
  throw new Error('not built: healing');
}
