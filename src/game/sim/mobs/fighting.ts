// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updateMobAttack(..._: any[]): any {
  throw new Error('not built: updateMobAttack');
}
export function maybeFlee(..._: any[]): any {
  throw new Error('not built: maybeFlee');
}
