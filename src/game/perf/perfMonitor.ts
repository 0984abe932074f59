// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class PerfMonitor {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: PerfMonitor');
  }
}
export class RendererPerfStats {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: RendererPerfStats');
  }
}
