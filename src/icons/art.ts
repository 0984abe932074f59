// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function classIconUrl(..._: any[]): any {
  throw new Error('not built: classIconUrl');
}
export function crestIconUrl(..._: any[]): any {
  throw new Error('not built: crestIconUrl');
}
export function itemIconUrl(..._: any[]): any {
  throw new Error('not built: itemIconUrl');
}
export function skillIconUrl(..._: any[]): any {
  throw new Error('not built: skillIconUrl');
}
export function auraIconUrl(..._: any[]): any {
  throw new Error('not built: auraIconUrl');
}
export function currencyIconHtml(..._: any[]): any {
  throw new Error('not built: currencyIconHtml');
}
export const petActionIcons: any = {};
