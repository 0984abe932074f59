// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function roadPaths(..._: any[]): any {
  throw new Error('not built: roadPaths');
}
export function roadDistance(..._: any[]): any {
  throw new Error('not built: roadDistance');
}
