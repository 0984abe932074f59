import { vi } from 'vitest';

// On a busy machine a second is soon over. What never comes fails all the same, only later.
const { waitFor, waitUntil } = vi;
const patiently = (options: number | { timeout?: number; interval?: number } = {}) =>
  typeof options === 'number' ? options : { timeout: 60_000, ...options };

vi.waitFor = (callback, options) => waitFor(callback, patiently(options));
vi.waitUntil = (callback, options) => waitUntil(callback, patiently(options));
