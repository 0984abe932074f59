// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function spawnTalentGuardian(..._: any[]): any {
  return null;
}
export function updateTalentGuardian(..._: any[]): any {
  return null;
}
