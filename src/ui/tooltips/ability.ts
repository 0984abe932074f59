// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function abilityTooltip(..._: any[]): any {
  throw new Error('not built: abilityTooltip');
}
export function previewResolvedAbility(..._: any[]): any {
  throw new Error('not built: previewResolvedAbility');
}
export function abilityRequirementList(..._: any[]): any {
  throw new Error('not built: abilityRequirementList');
}
