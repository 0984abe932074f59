// Just enough of a browser's sound for the tests: nodes that remember what was done to them, and a clock to be set.
import { vi } from 'vitest';

function plainParam() {
  return {
    value: 1,
    setValueAtTime() {},
    linearRampToValueAtTime() {},
    exponentialRampToValueAtTime() {},
    cancelScheduledValues() {},
  };
}

export function installTestAudio() {
  const clock = { now: 0 };
  const started: TestNode[] = [];
  const elements: TestElement[] = [];
  /** Addresses that answer with an error. */
  const missing = new Set<string>();

  class TestNode {
    readonly gain = { ...plainParam(), setTargetAtTime: vi.fn() };
    readonly frequency = plainParam();
    readonly positionX = plainParam();
    readonly positionY = plainParam();
    readonly positionZ = plainParam();
    readonly playbackRate = plainParam();
    readonly buffer?: { url: string };
    readonly stop = vi.fn();
    next?: TestNode;
    onended?: () => void;

    constructor(_ctx?: unknown, options: { buffer?: { url: string } } = {}) {
      this.buffer = options.buffer;
    }
    connect(next: TestNode): TestNode {
      this.next = next;
      return next;
    }
    disconnect(): void {}
    start(): void {
      started.push(this);
    }
  }

  class TestElement {
    readonly HAVE_ENOUGH_DATA = 4;
    readyState = 4;
    paused = true;
    currentTime = 0;
    error: object | null = null;
    constructor(readonly src = '') {
      if (src) elements.push(this);
    }
    canPlayType = () => 'probably';
    async play(): Promise<void> {
      this.paused = false;
    }
    pause(): void {
      this.paused = true;
    }
    load(): void {
      this.error = null;
      this.paused = true;
    }
  }

  const createBuffer = (_channels: number, length: number) => ({ getChannelData: () => new Float32Array(length) });
  class TestContext {
    readonly state = 'running';
    readonly sampleRate = 8000;
    readonly destination = new TestNode();
    readonly createBuffer = createBuffer;
    readonly createMediaElementSource = () => new TestNode();
    get currentTime(): number {
      return clock.now;
    }
    async decodeAudioData(bytes: ArrayBuffer) {
      return { ...createBuffer(1, 0), url: new TextDecoder().decode(bytes), duration: 2, sampleRate: this.sampleRate };
    }
  }

  const fetch = vi.fn(async (url: string) => new Response(url, { status: missing.has(url) ? 404 : 200 }));
  for (const kind of ['Gain', 'Panner', 'DynamicsCompressor', 'AudioBufferSource', 'Oscillator', 'BiquadFilter'])
    vi.stubGlobal(`${kind}Node`, TestNode);
  vi.stubGlobal('AudioContext', TestContext)
    .stubGlobal('Audio', TestElement)
    .stubGlobal('fetch', fetch)
    .stubGlobal('requestAnimationFrame', setImmediate)
    .stubGlobal('document', new EventTarget());
  return { clock, started, elements, missing, fetch };
}
