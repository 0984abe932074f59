// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function applyShieldBreakTalents(..._: any[]): any {
  throw new Error('not built: applyShieldBreakTalents');
}
export function handOffEffigy(..._: any[]): any {
  throw new Error('not built: handOffEffigy');
}
export function readPriestAuraFlags(..._: any[]): any {
  throw new Error('not built: readPriestAuraFlags');
}
