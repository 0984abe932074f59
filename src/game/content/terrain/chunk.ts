// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function createTerrainChunkJob(..._: any[]): any {
  throw new Error('not built: createTerrainChunkJob');
}
export function writeTerrainRow(..._: any[]): any {
  throw new Error('not built: writeTerrainRow');
}
export function writeTiledIndices(..._: any[]): any {
  throw new Error('not built: writeTiledIndices');
}
