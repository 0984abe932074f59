// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function arenaAllPids(..._: any[]): any {
  return null;
}
export function arenaTeamOf(..._: any[]): any {
  return null;
}
export function arenaIsDown(..._: any[]): any {
  return null;
}
export function readyArenaFighter(..._: any[]): any {
  return null;
}
export function isArenaCrossTeam(..._: any[]): any {
  return null;
}
export function endArenaMatch(..._: any[]): any {
  return null;
}
export function resetForArena(..._: any[]): any {
  return null;
}
