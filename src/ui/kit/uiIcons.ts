// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function uiIconHtml(..._: any[]): any {
  throw new Error('not built: uiIconHtml');
}
export function applyUiIcons(..._: any[]): any {
  throw new Error('not built: applyUiIcons');
}
