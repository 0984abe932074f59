// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function enterDungeon(..._: any[]): any {
  return null;
}
export function leaveDungeon(..._: any[]): any {
  return null;
}
export function dungeonDifficulty(..._: any[]): any {
  return null;
}
export function entityInDungeon(..._: any[]): any {
  return null;
}
export function instanceKeyFor(..._: any[]): any {
  return null;
}
export function instanceOriginOf(..._: any[]): any {
  return null;
}
export function inheritDungeonResetLocks(..._: any[]): any {
  return null;
}
export function lockoutNowMs(..._: any[]): any {
  return null;
}
export function raidResetMs(..._: any[]): any {
  return null;
}
export function resetNythraxisEncounter(..._: any[]): any {
  return null;
}
