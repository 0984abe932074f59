import type { Page } from 'playwright-core';

/** Root mean square of each side, and the highest sample of both. */
export interface Heard {
  left: number;
  right: number;
  level: number;
  peak: number;
}

declare global {
  interface Window {
    /** Listens to some nodes at once, for seconds of their own clock. `act` is done as the listening begins. */
    listen(nodes: AudioNode[], seconds: number, act?: () => void): Promise<Heard[]>;
  }
}

/** Taps the page's sound on the audio thread, so that no sample is missed however slow the frames are. */
export function fitEars(page: Page): Promise<void> {
  return page.evaluate(() => {
    const ear = `registerProcessor('ear', class extends AudioWorkletProcessor {
      power = [0, 0]; peak = 0; count = 0; wanted = Infinity;
      constructor() { super(); this.port.onmessage = ({ data }) => { this.wanted = this.count + data * sampleRate; }; }
      process([sides]) {
        sides.forEach((samples, side) => samples.forEach((value) => {
          this.power[side] += value * value;
          this.peak = Math.max(this.peak, Math.abs(value));
        }));
        if ((this.count += 128) < this.wanted) return true;
        const [left, right] = this.power.map((sum) => Math.sqrt(sum / this.count));
        this.port.postMessage({ left, right, level: Math.hypot(left, right) / Math.SQRT2, peak: this.peak });
        return false;
      }
    })`;
    const url = URL.createObjectURL(new Blob([ear], { type: 'text/javascript' }));
    window.listen = async (nodes, seconds, act) => {
      await Promise.all(nodes.map(({ context }) => context.audioWorklet.addModule(url)));
      const heard = nodes.map(async (node) => {
        const options = { numberOfOutputs: 0, channelCount: 2, channelCountMode: 'explicit' } as const;
        const tap = new AudioWorkletNode(node.context, 'ear', options);
        node.connect(tap);
        tap.port.postMessage(seconds);
        return new Promise<Heard>((resolve) => {
          tap.port.onmessage = ({ data }) => resolve(data);
        });
      });
      act?.();
      return Promise.all(heard);
    };
  });
}
