// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function latchHeldState(..._: any[]): any {
  throw new Error('not built: latchHeldState');
}
