// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function lookupAbilityVisualDef(..._: any[]): any {
  // Whatever the arguments, the call throws, so a caller never gets a value back.
  throw new Error('not built: lookupAbilityVisualDef');
}
export function lookupSpellVisualSpec(..._: any[]): any {
  throw new Error('not built: lookupSpellVisualSpec');
}
