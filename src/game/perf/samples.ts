// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class SampleRing {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: SampleRing');
  }
}
export class TimedSampleRing {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: TimedSampleRing');
  }
}
export class PerfFrameSampler {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: PerfFrameSampler');
  }
}
