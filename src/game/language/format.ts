// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function formatNumber(..._: any[]): any {
  throw new Error('not built: formatNumber');
}
export function formatDate(..._: any[]): any {
  throw new Error('not built: formatDate');
}
export function formatList(..._: any[]): any {
  throw new Error('not built: formatList');
}
export function formatMoney(..._: any[]): any {
  throw new Error('not built: formatMoney');
}
export function escapeHtml(..._: any[]): any {
  throw new Error('not built: escapeHtml');
}
