// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function routeEvents(..._: any[]): any {
  throw new Error('not built: routeEvents');
}
