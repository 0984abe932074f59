// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function buildEastbrookTown(..._: any[]): any {
  // A call throws whatever its arguments, so a caller gets no value back.
  throw new Error('not built: buildEastbrookTown');
}
export function bakeTownTemplate(..._: any[]): any {
  throw new Error('not built: bakeTownTemplate');
}
