// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function fillTextTemplate(..._: any[]): any {
  throw new Error('not built: fillTextTemplate');
}
export function entityTextKey(..._: any[]): any {
  throw new Error('not built: entityTextKey');
}
export function entityTextFallback(..._: any[]): any {
  throw new Error('not built: entityTextFallback');
}
