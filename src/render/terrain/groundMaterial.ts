// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function createTerrainSplatMaterial(..._: any[]): any {
  throw new Error('not built: createTerrainSplatMaterial');
}
export function loadTerrainTextureSet(..._: any[]): any {
  throw new Error('not built: loadTerrainTextureSet');
}
