// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updateFallAndJump(..._: any[]): any {
  throw new Error('not built: updateFallAndJump');
}
export function startClimb(..._: any[]): any {
  throw new Error('not built: startClimb');
}
