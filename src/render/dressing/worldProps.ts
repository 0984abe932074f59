// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// every prop record of the world
export function buildWorldProps(..._: any[]): any {
  throw new Error('not built: buildWorldProps');
}
