// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function missChance(..._: any[]): any {
  throw new Error('not built: missChance');
}
export function armorMitigationFor(..._: any[]): any {
  throw new Error('not built: armorMitigationFor');
}
export function berserkerCritBonus(..._: any[]): any {
  throw new Error('not built: berserkerCritBonus');
}
export function rageGenMultiplier(..._: any[]): any {
  throw new Error('not built: rageGenMultiplier');
}
