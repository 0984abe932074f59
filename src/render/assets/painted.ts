// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// textures drawn on a canvas
export function painted(..._: any[]): any {
  throw new Error('not built: painted');
}
