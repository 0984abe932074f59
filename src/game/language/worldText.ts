// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function simMessage(..._: any[]): any {
  throw new Error('not built: simMessage');
}
export function localizeSystemText(..._: any[]): any {
  throw new Error('not built: localizeSystemText');
}
export function localizeLootText(..._: any[]): any {
  throw new Error('not built: localizeLootText');
}
export function readoutText(..._: any[]): any {
  throw new Error('not built: readoutText');
}
