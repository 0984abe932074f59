// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updateDeeds(..._: any[]): any {
  return null;
}
export function markVisited(..._: any[]): any {
  return null;
}
export function bumpDeedStat(..._: any[]): any {
  return null;
}
export function markDeedsDirty(..._: any[]): any {
  return null;
}
export function noteItemDiscovered(..._: any[]): any {
  return null;
}
export function deedOnBossAdds(..._: any[]): any {
  return null;
}
