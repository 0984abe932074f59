// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function vcupSeatedOrQueued(..._: any[]): any {
  return null;
}
