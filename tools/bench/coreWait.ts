import { readFileSync } from 'node:fs';

/** How long this process's first thread has waited for a core, in milliseconds: on a busy machine, most of what looks like a stall. */
export function coreWaitMs(): number {
  try {
    return Number(readFileSync(`/proc/self/task/${process.pid}/schedstat`, 'utf8').split(' ')[1]) / 1e6;
  } catch {
    // Only Linux tells.
    return 0;
  }
}
