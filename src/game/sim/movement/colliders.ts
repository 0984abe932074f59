// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function collisionWorldFor(..._: any[]): any {
  throw new Error('not built: collisionWorldFor');
}
export function pushOutOfColliders(..._: any[]): any {
  throw new Error('not built: pushOutOfColliders');
}
export function sweepMoveAgainstColliders(..._: any[]): any {
  throw new Error('not built: sweepMoveAgainstColliders');
}
export function standableTopAlongMove(..._: any[]): any {
  throw new Error('not built: standableTopAlongMove');
}
export function crossesFence(..._: any[]): any {
  throw new Error('not built: crossesFence');
}
