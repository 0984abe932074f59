// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function terrainGeometryFromJob(..._: any[]): any {
  throw new Error('not built: terrainGeometryFromJob');
}
