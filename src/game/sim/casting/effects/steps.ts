// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function steps(..._: any[]): any {
  throw new Error('not built: steps');
}
