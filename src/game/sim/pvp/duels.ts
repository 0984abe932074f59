// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function duelFor(..._: any[]): any {
  return null;
}
