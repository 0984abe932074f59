// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function playerStats(..._: any[]): any {
  throw new Error('not built: playerStats');
}
export function recalculateUnitStats(..._: any[]): any {
  throw new Error('not built: recalculateUnitStats');
}
export function recalcPlayer(..._: any[]): any {
  throw new Error('not built: recalcPlayer');
}
export const statConversionFactors: any = {};
export function effectiveArmor(..._: any[]): any {
  throw new Error('not built: effectiveArmor');
}
export function effectiveAttackPower(..._: any[]): any {
  throw new Error('not built: effectiveAttackPower');
}
export function spellCrit(..._: any[]): any {
  throw new Error('not built: spellCrit');
}
export function applyNonPlayerStatAura(..._: any[]): any {
  throw new Error('not built: applyNonPlayerStatAura');
}
export function clearNonPlayerStatAuras(..._: any[]): any {
  throw new Error('not built: clearNonPlayerStatAuras');
}
