// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updateCamera(..._: any[]): any {
  throw new Error('not built: updateCamera');
}
