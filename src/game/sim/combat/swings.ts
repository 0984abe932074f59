// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updateAutoAttack(..._: any[]): any {
  throw new Error('not built: updateAutoAttack');
}
export function startAutoAttack(..._: any[]): any {
  throw new Error('not built: startAutoAttack');
}
export function stopAutoAttack(..._: any[]): any {
  throw new Error('not built: stopAutoAttack');
}
export function resolveMeleeHit(..._: any[]): any {
  throw new Error('not built: resolveMeleeHit');
}
export function swingIntervalMult(..._: any[]): any {
  throw new Error('not built: swingIntervalMult');
}
