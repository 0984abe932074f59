// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function buildStreetlamps(..._: any[]): any {
  throw new Error('not built: buildStreetlamps');
}
