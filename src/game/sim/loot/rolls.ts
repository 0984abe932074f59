// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function dropPlayerFromLootRolls(..._: any[]): any {
  return null;
}
export function actingMasterLooter(..._: any[]): any {
  return null;
}
