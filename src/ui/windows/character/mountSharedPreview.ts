// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class MountSharedPreview {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: MountSharedPreview');
  }
}
