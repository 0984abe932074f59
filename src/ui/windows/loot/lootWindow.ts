// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class LootWindow {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: LootWindow');
  }
}
