// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class PropsView {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: PropsView');
  }
}
export function farBakeProps(..._: any[]): any {
  throw new Error('not built: farBakeProps');
}
