// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function addThreat(..._: any[]): any {
  throw new Error('not built: addThreat');
}
export function dropFromThreat(..._: any[]): any {
  throw new Error('not built: dropFromThreat');
}
export function threatFactor(..._: any[]): any {
  throw new Error('not built: threatFactor');
}
export function topThreatTarget(..._: any[]): any {
  throw new Error('not built: topThreatTarget');
}
export function updateMobTarget(..._: any[]): any {
  throw new Error('not built: updateMobTarget');
}
export function retargetMobOrEvade(..._: any[]): any {
  throw new Error('not built: retargetMobOrEvade');
}
