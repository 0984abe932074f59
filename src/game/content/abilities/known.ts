// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function resolveKnownAbilities(..._: any[]): any {
  throw new Error('not built: resolveKnownAbilities');
}
export function applyTalentModifiers(..._: any[]): any {
  throw new Error('not built: applyTalentModifiers');
}
export function abilityTalentMultipliers(..._: any[]): any {
  throw new Error('not built: abilityTalentMultipliers');
}
export function buildAbilityAtRank(..._: any[]): any {
  throw new Error('not built: buildAbilityAtRank');
}
