/** How long to wait before each further try. */
const RETRY_AFTER_MS = [500, 2500];

/** A line that drops for a moment must not cost a player his trees or his voices. What a server refuses isn't asked for again. */
export async function persistently<T>(load: () => Promise<T>): Promise<T> {
  for (const pause of RETRY_AFTER_MS) {
    try {
      return await load();
    } catch (cause) {
      // So fails what got no answer. A picture doesn't say why it failed.
      if (!(cause instanceof TypeError || cause instanceof Event)) throw cause;
    }
    await new Promise((resolve) => setTimeout(resolve, pause));
  }
  return load();
}
