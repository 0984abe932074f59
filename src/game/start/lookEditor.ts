// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class AppearanceCustomizer {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: AppearanceCustomizer');
  }
}
export function mountAppearanceEditor(..._: any[]): any {
  throw new Error('not built: mountAppearanceEditor');
}
export function parseAppearanceCode(..._: any[]): any {
  throw new Error('not built: parseAppearanceCode');
}
