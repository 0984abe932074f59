// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function dungeonPortalBody(..._: any[]): any {
  throw new Error('not built: dungeonPortalBody');
}
