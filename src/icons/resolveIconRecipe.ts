// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function resolveIconRecipe(..._: any[]): any {
  throw new Error('not built: resolveIconRecipe');
}
