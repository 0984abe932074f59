// Tells a page that died from one that lives in another tab, by a lock that the browser lets go of with its page.

let ownLock: string | undefined;

/** Goes into records that only a page's death leaves behind. Undefined where there are no locks, as on plain http. */
export function pageLock(): string | undefined {
  const locks = globalThis.navigator?.locks;
  if (ownLock || !locks) return ownLock;
  ownLock = `page ${crypto.randomUUID()}`;
  locks.request(ownLock, () => new Promise(() => {})).catch(() => {});
  return ownLock;
}

export async function isPageAlive(lock: unknown): Promise<boolean> {
  if (typeof lock !== 'string') return false;
  try {
    const { held = [] } = await navigator.locks.query();
    return held.some(({ name }) => name === lock);
  } catch {
    return false;
  }
}
