// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function resolvedAbility(..._: any[]): any {
  throw new Error('not built: resolvedAbility');
}
export function refreshKnownAbilities(..._: any[]): any {
  throw new Error('not built: refreshKnownAbilities');
}
export function applyActionReplacement(..._: any[]): any {
  throw new Error('not built: applyActionReplacement');
}
export function playerMods(..._: any[]): any {
  throw new Error('not built: playerMods');
}
