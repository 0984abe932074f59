// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// particles
export class VfxEmitter {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: VfxEmitter');
  }
}
