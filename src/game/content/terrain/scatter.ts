// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function scatterKindAt(..._: any[]): any {
  throw new Error('not built: scatterKindAt');
}
export function scatterInBounds(..._: any[]): any {
  throw new Error('not built: scatterInBounds');
}
export function southEastRockSpots(..._: any[]): any {
  throw new Error('not built: southEastRockSpots');
}
