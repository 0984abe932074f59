// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function roadsideSitesFor(..._: any[]): any {
  throw new Error('not built: roadsideSitesFor');
}
