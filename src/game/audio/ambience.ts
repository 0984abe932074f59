// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// more of its operations
export function ambience(..._: any[]): any {
  throw new Error('not built: ambience');
}
