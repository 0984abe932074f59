/** What the page tells the desktop app's log of a script's fault. */
export interface ErrorRecord {
  kind: string;
  message?: string;
  stack?: string;
  source?: string;
  line?: number;
  col?: number;
}

const MOST_SIGNS = 4000;
const normalised = (text: unknown): string | undefined =>
  typeof text === 'string' ? text.replaceAll('\0', '').slice(0, MOST_SIGNS) : undefined;

export function captureErrorRecord(kind: string, event: Partial<ErrorEvent & PromiseRejectionEvent>): ErrorRecord {
  if (kind === 'error') {
    const { message, error, filename, lineno, colno } = event;
    return {
      kind,
      message: normalised(message),
      stack: normalised(error?.stack),
      source: normalised(filename),
      ...(typeof lineno === 'number' && { line: lineno }),
      ...(typeof colno === 'number' && { col: colno }),
    };
  }
  const { reason } = event;
  if (typeof reason === 'string') return { kind, message: normalised(reason) };
  return { kind, message: normalised(reason?.message), stack: normalised(reason?.stack) };
}
