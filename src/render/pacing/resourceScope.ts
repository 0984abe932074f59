interface Disposable {
  dispose(): void;
}

/** Owns what was built for one thing. Once disposed of, whatever arrives late goes at once. */
export class ResourceScope {
  private readonly resources = new Set<Disposable>();
  private lateErrors: unknown[] = [];
  private retired = false;

  get size(): number {
    return this.resources.size;
  }
  get isRetired(): boolean {
    return this.retired;
  }

  add<Resource extends Disposable>(resource: Resource): Resource {
    if (this.retired) this.release(resource, this.lateErrors);
    else this.resources.add(resource);
    return resource;
  }

  /** Disposes of one, and leaves the others. */
  free(resource: Disposable): void {
    if (this.resources.delete(resource)) resource.dispose();
  }

  dispose(): { attempted: number; disposed: number; errors: unknown[] } {
    const errors = this.lateErrors.splice(0);
    const attempted = this.resources.size;
    this.retired = true;
    let disposed = 0;
    for (const resource of this.resources) if (this.release(resource, errors)) disposed++;
    this.resources.clear();
    return { attempted, disposed, errors };
  }

  private release(resource: Disposable, errors: unknown[]): boolean {
    try {
      resource.dispose();
      return true;
    } catch (error) {
      errors.push(error);
      return false;
    }
  }
}
