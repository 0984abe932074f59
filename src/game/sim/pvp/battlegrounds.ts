// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function bgCancelFlagAura(..._: any[]): any {
  return null;
}
export function noteBattlegroundSupport(..._: any[]): any {
  return null;
}
