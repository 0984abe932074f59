// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function addDevotion(..._: any[]): any {
  throw new Error('not built: addDevotion');
}
export function tickPaladinDevotion(..._: any[]): any {
  throw new Error('not built: tickPaladinDevotion');
}
export function applySolarReprisal(..._: any[]): any {
  throw new Error('not built: applySolarReprisal');
}
export function removeRadiatedAuras(..._: any[]): any {
  throw new Error('not built: removeRadiatedAuras');
}
export function onProtectionBlock(..._: any[]): any {
  throw new Error('not built: onProtectionBlock');
}
