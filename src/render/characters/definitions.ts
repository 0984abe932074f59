// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function entityVisualKey(..._: any[]): any {
  throw new Error('not built: entityVisualKey');
}
export function loadVisualDefinition(..._: any[]): any {
  throw new Error('not built: loadVisualDefinition');
}
export function preloadMechAssets(..._: any[]): any {
  throw new Error('not built: preloadMechAssets');
}
