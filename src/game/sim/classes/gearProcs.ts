// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function fireSetProcs(..._: any[]): any {
  throw new Error('not built: fireSetProcs');
}
export function runWeaponProcs(..._: any[]): any {
  throw new Error('not built: runWeaponProcs');
}
export function applyItemProcEffect(..._: any[]): any {
  throw new Error('not built: applyItemProcEffect');
}
