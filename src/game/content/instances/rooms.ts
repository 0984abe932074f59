// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function roomLiftAt(..._: any[]): any {
  throw new Error('not built: roomLiftAt');
}
export function roomWallSegments(..._: any[]): any {
  throw new Error('not built: roomWallSegments');
}
export function roomWallColliders(..._: any[]): any {
  throw new Error('not built: roomWallColliders');
}
export function dungeonInteriorColliders(..._: any[]): any {
  throw new Error('not built: dungeonInteriorColliders');
}
export function interiorPropColliders(..._: any[]): any {
  throw new Error('not built: interiorPropColliders');
}
