// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function questObjectiveAreas(..._: any[]): any {
  throw new Error('not built: questObjectiveAreas');
}
export function questGiverMarkers(..._: any[]): any {
  throw new Error('not built: questGiverMarkers');
}
export function questObjectivesForMob(..._: any[]): any {
  throw new Error('not built: questObjectivesForMob');
}
