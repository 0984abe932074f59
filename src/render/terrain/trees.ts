// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function buildTreeInstances(..._: any[]): any {
  throw new Error('not built: buildTreeInstances');
}
