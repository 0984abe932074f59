/** Small pictures of models, first in, first out, and the queue of those that are still to be made. */
export class AssetThumbnailCache {
  private readonly cache = new Map<string, HTMLCanvasElement>();
  private readonly failed = new Set<string>();
  private readonly queued = new Set<string>();
  private readonly inFlight = new Set<string>();

  constructor(
    private readonly cap: number,
    private readonly concurrency: number,
  ) {}

  get size(): number {
    return this.cache.size;
  }
  get canStart(): boolean {
    return this.inFlight.size < this.concurrency;
  }
  get pendingCount(): number {
    return this.queued.size;
  }
  get inFlightCount(): number {
    return this.inFlight.size;
  }

  get(id: string): HTMLCanvasElement | undefined {
    return this.cache.get(id);
  }

  put(id: string, canvas: HTMLCanvasElement): void {
    if (!this.cache.has(id) && this.cache.size >= this.cap) {
      const [oldest] = this.cache.keys();
      this.cache.delete(oldest);
    }
    this.cache.set(id, canvas);
  }

  markFailed(id: string): void {
    this.failed.add(id);
  }
  isFailed(id: string): boolean {
    return this.failed.has(id);
  }

  enqueue(id: string): boolean {
    if (this.queued.has(id) || this.isSettled(id)) return false;
    this.queued.add(id);
    return true;
  }

  /** Whatever nobody wants any more is dropped on the way. */
  takeNext(wanted: (id: string) => boolean): string | null {
    for (const id of this.queued) {
      this.queued.delete(id);
      if (this.isSettled(id) || !wanted(id)) continue;
      this.inFlight.add(id);
      return id;
    }
    return null;
  }

  settle(id: string): void {
    this.inFlight.delete(id);
  }
  clearPending(): void {
    this.queued.clear();
  }

  private isSettled(id: string): boolean {
    return this.cache.has(id) || this.failed.has(id) || this.inFlight.has(id);
  }
}
