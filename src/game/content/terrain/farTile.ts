// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function buildFarTile(..._: any[]): any {
  throw new Error('not built: buildFarTile');
}
