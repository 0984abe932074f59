// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updateAdaptiveResolution(..._: any[]): any {
  throw new Error('not built: updateAdaptiveResolution');
}
