// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function enterRift(..._: any[]): any {
  return null;
}
export function leaveRift(..._: any[]): any {
  return null;
}
export function riftOpenTreasure(..._: any[]): any {
  return null;
}
export function riftBossDeathZones(..._: any[]): any {
  return null;
}
