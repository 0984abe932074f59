// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function addCivicPulse(..._: any[]): any {
  throw new Error('not built: addCivicPulse');
}
export function applyArmorDye(..._: any[]): any {
  throw new Error('not built: applyArmorDye');
}
