// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function delveRunForPlayer(..._: any[]): any {
  return null;
}
export function delveModuleEntry(..._: any[]): any {
  return null;
}
export function failDelveRun(..._: any[]): any {
  return null;
}
export function spawnDelveCompanion(..._: any[]): any {
  return null;
}
export function despawnDelveCompanion(..._: any[]): any {
  return null;
}
export function maybeCompanionBark(..._: any[]): any {
  return null;
}
export function delveLockpickTimeout(..._: any[]): any {
  return null;
}
export function abandonLockpick(..._: any[]): any {
  return null;
}
