// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function statContributions(..._: any[]): any {
  throw new Error('not built: statContributions');
}
export function statTooltipMarkup(..._: any[]): any {
  throw new Error('not built: statTooltipMarkup');
}
