// What the page's address, or an entry in its storage, asks to have measured.
import { read } from '../settings/storage';

export interface PerfSwitches {
  /** `?perfTrace`: slow frames with all that was known of them. */
  traceEnabled: boolean;
  /** `?diagnostics`: the panel that looks for the cause of a stutter. */
  diagnosticsEnabled: boolean;
  /** Either of them, `?perf`, or `qel_perf` in storage: the developer's box of numbers. */
  enabled: boolean;
}

export function readPerfSwitches(search = globalThis.location?.search ?? ''): PerfSwitches {
  const query = new URLSearchParams(search);
  const traceEnabled = query.has('perfTrace');
  const diagnosticsEnabled = query.has('diagnostics');
  const enabled = traceEnabled || diagnosticsEnabled || query.has('perf') || read('qel_perf') === '1';
  return { traceEnabled, diagnosticsEnabled, enabled };
}
