// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function evadeMob(..._: any[]): any {
  throw new Error('not built: evadeMob');
}
export function resetMobForRespawn(..._: any[]): any {
  throw new Error('not built: resetMobForRespawn');
}
