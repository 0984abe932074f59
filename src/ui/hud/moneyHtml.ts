// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function moneyHtml(..._: any[]): any {
  throw new Error('not built: moneyHtml');
}
