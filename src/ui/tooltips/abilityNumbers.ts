// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function abilityDescriptionValues(..._: any[]): any {
  throw new Error('not built: abilityDescriptionValues');
}
export function abilityDamageText(..._: any[]): any {
  throw new Error('not built: abilityDamageText');
}
export function abilityDescriptionText(..._: any[]): any {
  throw new Error('not built: abilityDescriptionText');
}
export function abilityCastSummary(..._: any[]): any {
  throw new Error('not built: abilityCastSummary');
}
