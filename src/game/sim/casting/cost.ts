// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function spendAbilityCost(..._: any[]): any {
  throw new Error('not built: spendAbilityCost');
}
export function startAbilityCooldown(..._: any[]): any {
  throw new Error('not built: startAbilityCooldown');
}
export function spendResource(..._: any[]): any {
  throw new Error('not built: spendResource');
}
export function consumeOverload(..._: any[]): any {
  throw new Error('not built: consumeOverload');
}
export function ensureAbilityCharges(..._: any[]): any {
  throw new Error('not built: ensureAbilityCharges');
}
