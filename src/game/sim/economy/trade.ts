// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function tradeFor(..._: any[]): any {
  return null;
}
