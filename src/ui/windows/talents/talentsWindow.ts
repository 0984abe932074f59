// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class TalentsWindow {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: TalentsWindow');
  }
}
