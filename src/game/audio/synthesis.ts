// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// more of its operations
export function synthesis(..._: any[]): any {
  throw new Error('not built: synthesis');
}
