// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function tabStripHtml(..._: any[]): any {
  throw new Error('not built: tabStripHtml');
}
export function wireTabStrip(..._: any[]): any {
  throw new Error('not built: wireTabStrip');
}
export function tabKeyTarget(..._: any[]): any {
  throw new Error('not built: tabKeyTarget');
}
