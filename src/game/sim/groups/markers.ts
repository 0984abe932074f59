// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function clearEntityMarker(..._: any[]): any {
  return null;
}
export function dropPartyMarkers(..._: any[]): any {
  return null;
}
