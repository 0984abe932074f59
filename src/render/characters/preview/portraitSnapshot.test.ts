import type { WebGLRenderer } from 'three';
import { expect, it, vi } from 'vitest';
import { PortraitSnapshot } from './portraitSnapshot';

it('waits only once for a card that never says that it has drawn, and never reads back from it', async () => {
  vi.useFakeTimers();
  const bitmap = {} as ImageBitmap;
  vi.stubGlobal('createImageBitmap', async () => bitmap);
  const gl = {
    TIMEOUT_EXPIRED: 1,
    fenceSync: vi.fn(() => ({})),
    flush() {},
    clientWaitSync: () => 1,
    deleteSync: vi.fn(),
    isContextLost: () => false,
    createBuffer: vi.fn(),
  };
  const renderer = { getContext: () => gl, domElement: {} } as unknown as WebGLRenderer;
  const snapshot = new PortraitSnapshot();
  const first = snapshot.take(renderer, 64, 'transfer');
  await vi.advanceTimersByTimeAsync(11_000);
  expect([await first, await snapshot.take(renderer, 64, 'transfer')]).toEqual([bitmap, bitmap]);
  expect([gl.fenceSync, gl.deleteSync].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);

  vi.stubGlobal('createImageBitmap', () => Promise.reject(new Error('no bitmap')));
  const pen = { drawImage() {}, getImageData: () => 'pixels' };
  vi.stubGlobal('document', { createElement: () => ({ getContext: () => pen }) });
  expect(await snapshot.take(renderer, 64, 'transfer')).toBe('pixels');
  expect(gl.createBuffer).not.toHaveBeenCalled();
});
