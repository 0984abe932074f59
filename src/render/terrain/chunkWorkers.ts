// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function createZoneBuildWorkerPool(..._: any[]): any {
  throw new Error('not built: createZoneBuildWorkerPool');
}
export function orderZonesForBuild(..._: any[]): any {
  throw new Error('not built: orderZonesForBuild');
}
