// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class FoliageManager {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: FoliageManager');
  }
}
