// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function spawnContent(..._: any[]): any {
  throw new Error('not built: spawnContent');
}
export function updatePendingMobRespawns(..._: any[]): any {
  throw new Error('not built: updatePendingMobRespawns');
}
export function updateWorldBosses(..._: any[]): any {
  throw new Error('not built: updateWorldBosses');
}
export function shouldSkipIdleMobTick(..._: any[]): any {
  throw new Error('not built: shouldSkipIdleMobTick');
}
