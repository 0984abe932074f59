// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// the steps of a frame's picture, in their order
export function sync(..._: any[]): any {
  throw new Error('not built: sync');
}
