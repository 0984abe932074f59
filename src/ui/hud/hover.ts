// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function attachTooltip(..._: any[]): any {
  throw new Error('not built: attachTooltip');
}
export function hideTooltip(..._: any[]): any {
  throw new Error('not built: hideTooltip');
}
export function showMobHoverTooltip(..._: any[]): any {
  throw new Error('not built: showMobHoverTooltip');
}
export function showPlayerHoverTooltip(..._: any[]): any {
  throw new Error('not built: showPlayerHoverTooltip');
}
