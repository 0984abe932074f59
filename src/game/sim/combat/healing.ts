// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function applyHeal(..._: any[]): any {
  throw new Error('not built: applyHeal');
}
export function healingThreat(..._: any[]): any {
  throw new Error('not built: healingThreat');
}
export function healingTakenMult(..._: any[]): any {
  throw new Error('not built: healingTakenMult');
}
