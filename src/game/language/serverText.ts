// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function lookupLocaleText(..._: any[]): any {
  throw new Error('not built: lookupLocaleText');
}
export function localizeServerZoneName(..._: any[]): any {
  throw new Error('not built: localizeServerZoneName');
}
