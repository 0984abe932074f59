// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function completeCraftCast(..._: any[]): any {
  return null;
}
export function completeDisenchantCast(..._: any[]): any {
  return null;
}
export function completeApplyEnchantCast(..._: any[]): any {
  return null;
}
export function completeSalvageCast(..._: any[]): any {
  return null;
}
export function completeRechargeCast(..._: any[]): any {
  return null;
}
