// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function abilityDisplayName(..._: any[]): any {
  throw new Error('not built: abilityDisplayName');
}
export function classDisplayName(..._: any[]): any {
  throw new Error('not built: classDisplayName');
}
export function formatTooltipNumber(..._: any[]): any {
  throw new Error('not built: formatTooltipNumber');
}
