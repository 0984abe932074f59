const FIRST_RETRY_MS = 1000;
const LONGEST_RETRY_MS = 60_000;

/** One attempt a key at a time. After each failure in a row the key is left alone for twice as long. */
export function createKeyedRetry() {
  const running = new Map<string, Promise<void>>();
  const cooldowns = new Map<string, { count: number; readyAtMs: number }>();
  const coolingDown = (key: string, nowMs: number): boolean => nowMs < (cooldowns.get(key)?.readyAtMs ?? 0);
  return {
    /** Only an answer of true counts as a success. Settles, and never fails, with the attempt that is under way. */
    request(key: string, nowMs: number, task: () => unknown): Promise<void> {
      const underWay = running.get(key);
      if (underWay || coolingDown(key, nowMs)) return underWay ?? Promise.resolve();
      const attempt: Promise<void> = Promise.resolve()
        .then(task)
        .catch((error: unknown) => console.warn(`To be tried again: ${key}`, error))
        .then((outcome) => {
          if (running.get(key) !== attempt) return;
          running.delete(key);
          if (outcome === true) {
            cooldowns.delete(key);
            return;
          }
          const count = (cooldowns.get(key)?.count ?? 0) + 1;
          cooldowns.set(key, {
            count,
            readyAtMs: nowMs + Math.min(LONGEST_RETRY_MS, FIRST_RETRY_MS * 2 ** (count - 1)),
          });
        });
      running.set(key, attempt);
      return attempt;
    },
    pending: (key: string): boolean => running.has(key),
    coolingDown,
    clear(): void {
      running.clear();
      cooldowns.clear();
    },
  };
}
