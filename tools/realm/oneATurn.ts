/**
 * Calls `handle` for one at a time, each in a turn of the event loop of its own. Hundreds of requests that arrive at once would
 * else be answered in one turn, and the worlds' next tick would wait for them all.
 */
export function oneATurn<Args extends unknown[]>(handle: (...args: Args) => unknown): (...args: Args) => void {
  const waiting: Args[] = [];
  function next(): void {
    const args = waiting.shift();
    if (waiting.length > 0) setImmediate(next);
    if (args) handle(...args);
  }
  return (...args) => {
    if (waiting.push(args) === 1) setImmediate(next);
  };
}
