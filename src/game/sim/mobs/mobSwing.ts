// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function mobSwing(..._: any[]): any {
  throw new Error('not built: mobSwing');
}
