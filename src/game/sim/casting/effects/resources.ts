// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function resources(..._: any[]): any {
  throw new Error('not built: resources');
}
