// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function abilityPrimaryEffect(..._: any[]): any {
  throw new Error('not built: abilityPrimaryEffect');
}
export function abilityScalingBonus(..._: any[]): any {
  throw new Error('not built: abilityScalingBonus');
}
export const combatPowerScaling: any = {};
