// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function onFirstFrame(..._: any[]): any {
  throw new Error('not built: onFirstFrame');
}
export function runWorldArrival(..._: any[]): any {
  throw new Error('not built: runWorldArrival');
}
export function revealAfterSettle(..._: any[]): any {
  throw new Error('not built: revealAfterSettle');
}
export function warmNeighbourZones(..._: any[]): any {
  throw new Error('not built: warmNeighbourZones');
}
