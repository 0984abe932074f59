// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function enchantResultNotice(..._: any[]): any {
  throw new Error('not built: enchantResultNotice');
}
