// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function isHostileTo(..._: any[]): any {
  throw new Error('not built: isHostileTo');
}
export function isFriendlyTo(..._: any[]): any {
  throw new Error('not built: isFriendlyTo');
}
export function hostilesInRadius(..._: any[]): any {
  throw new Error('not built: hostilesInRadius');
}
export function friendliesInRadius(..._: any[]): any {
  throw new Error('not built: friendliesInRadius');
}
export function partyTargetsAround(..._: any[]): any {
  throw new Error('not built: partyTargetsAround');
}
export function pvpController(..._: any[]): any {
  throw new Error('not built: pvpController');
}
export function pvpConsent(..._: any[]): any {
  throw new Error('not built: pvpConsent');
}
