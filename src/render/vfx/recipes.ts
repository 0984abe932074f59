// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// its named effects
export function recipes(..._: any[]): any {
  throw new Error('not built: recipes');
}
