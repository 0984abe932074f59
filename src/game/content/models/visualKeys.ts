// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const mobTemplateVisualKeys: any = {};
export function modularVisualKey(..._: any[]): any {
  throw new Error('not built: modularVisualKey');
}
