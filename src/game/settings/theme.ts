// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class ThemeStore {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: ThemeStore');
  }
}
export function themeCssVariables(..._: any[]): any {
  throw new Error('not built: themeCssVariables');
}
