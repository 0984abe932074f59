// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function resolveItemAction(..._: any[]): any {
  throw new Error('not built: resolveItemAction');
}
