// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function equipCheck(..._: any[]): any {
  throw new Error('not built: equipCheck');
}
