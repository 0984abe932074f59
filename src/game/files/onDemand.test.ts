import { expect, it, vi } from 'vitest';
import { createKeyedRetry } from './keyedRetry';
import { onDemand } from './onDemand';

const settled = () => new Promise((resolve) => setTimeout(resolve));

it('leaves a key alone for twice as long after each failure, and takes only true for a success', async () => {
  const gate = createKeyedRetry();
  const waits: boolean[] = [];
  for (const now of [0, 1000, 3000]) {
    gate.request('wolf', now, () => 1);
    gate.request('wolf', now, () => true); // one at a time
    await settled();
    const [until] = [{ 0: 1000, 1000: 3000, 3000: 7000 }[now] ?? 0];
    waits.push(gate.coolingDown('wolf', until - 1), gate.coolingDown('wolf', until));
  }
  expect(waits).toEqual([true, false, true, false, true, false]);
  gate.request('wolf', 7000, async () => true);
  await settled();
  expect(gate.coolingDown('wolf', 7000)).toBe(false);
});

it('asks again for a part that was lost on the way, though not at each call, and keeps what has come', async () => {
  const now = vi.spyOn(performance, 'now').mockReturnValue(0);
  const warned = vi.spyOn(console, 'warn').mockReturnValue();
  const load = vi.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue('frames');
  const part = onDemand('the party frames', load);
  const calls = async (ms: number) => {
    now.mockReturnValue(ms);
    for (let beat = 0; beat < 5; beat++) {
      part();
      await settled();
    }
    return part();
  };
  expect([await calls(0), await calls(999), load.mock.calls.length]).toEqual([null, null, 1]);
  expect([await calls(1000), await calls(9000), load.mock.calls.length]).toEqual(['frames', 'frames', 2]);
  expect(warned).toHaveBeenCalledOnce();
  vi.restoreAllMocks();
});
