// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function buildStationProps(..._: any[]): any {
  throw new Error('not built: buildStationProps');
}
