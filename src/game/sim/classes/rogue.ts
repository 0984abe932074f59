// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function consumeGloam(..._: any[]): any {
  throw new Error('not built: consumeGloam');
}
