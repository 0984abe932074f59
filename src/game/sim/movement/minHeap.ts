/** Numbers by priority, the lowest first. */
export class MinHeap {
  private readonly priorities: number[] = [];
  private readonly values: number[] = [];

  get size(): number {
    return this.values.length;
  }

  push(priority: number, value: number): void {
    let at = this.size;
    while (at > 0 && this.priorities[(at - 1) >> 1] > priority) {
      const parent = (at - 1) >> 1;
      this.put(at, this.priorities[parent], this.values[parent]);
      at = parent;
    }
    this.put(at, priority, value);
  }

  pop(): number {
    const first = this.values[0];
    const value = this.values.pop();
    const priority = this.priorities.pop();
    if (value === undefined || priority === undefined) throw new Error('heap underflow');
    if (this.size === 0) return first;
    let at = 0;
    for (let child = 1; child < this.size; child = 2 * at + 1) {
      if (child + 1 < this.size && this.priorities[child + 1] < this.priorities[child]) child++;
      if (this.priorities[child] >= priority) break;
      this.put(at, this.priorities[child], this.values[child]);
      at = child;
    }
    this.put(at, priority, value);
    return first;
  }

  private put(at: number, priority: number, value: number): void {
    this.priorities[at] = priority;
    this.values[at] = value;
  }
}
