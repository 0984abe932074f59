// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class BagsWindow {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: BagsWindow');
  }
}
