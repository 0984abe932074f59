// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function continentMapLayout(..._: any[]): any {
  throw new Error('not built: continentMapLayout');
}
export function wireContinentMapEvents(..._: any[]): any {
  throw new Error('not built: wireContinentMapEvents');
}
