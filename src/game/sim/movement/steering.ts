// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function moveToward(..._: any[]): any {
  throw new Error('not built: moveToward');
}
export function resolveMove(..._: any[]): any {
  throw new Error('not built: resolveMove');
}
export function resolveMovePoint(..._: any[]): any {
  throw new Error('not built: resolveMovePoint');
}
export function updateFollowMovement(..._: any[]): any {
  throw new Error('not built: updateFollowMovement');
}
export function updateChargeMovement(..._: any[]): any {
  throw new Error('not built: updateChargeMovement');
}
