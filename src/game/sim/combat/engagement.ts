// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function enterCombat(..._: any[]): any {
  throw new Error('not built: enterCombat');
}
export function aggroMob(..._: any[]): any {
  throw new Error('not built: aggroMob');
}
export function applyTaunt(..._: any[]): any {
  throw new Error('not built: applyTaunt');
}
export function dropThreatAndCombat(..._: any[]): any {
  throw new Error('not built: dropThreatAndCombat');
}
