/** Which prewarm lists the server has already: they are long, and change once or twice in a page's life. */
class PrewarmDigestStore {
  /** Of the report that is on its way. */
  pendingKey: string | null = null;
  private committedKey: string | null = null;

  differs(key: string): boolean {
    return key !== this.committedKey;
  }

  commit(key: string): void {
    this.committedKey = key;
  }
}

export const prewarmDigestStore = new PrewarmDigestStore();
