// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class OptionsWindow {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: OptionsWindow');
  }
}
