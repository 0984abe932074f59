// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function stackMapLabels(..._: any[]): any {
  throw new Error('not built: stackMapLabels');
}
export function placeMapLabel(..._: any[]): any {
  throw new Error('not built: placeMapLabel');
}
