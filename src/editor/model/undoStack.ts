/** One gesture of the author. Both ways do all that the views need. */
export interface UndoEntry {
  label: string;
  undo(): void;
  redo(): void;
}

const MOST = 200;

export class UndoStack {
  private readonly done: UndoEntry[] = [];
  private undone: UndoEntry[] = [];

  constructor(private readonly cap = MOST) {}

  get depth(): number {
    return this.done.length;
  }
  get redoDepth(): number {
    return this.undone.length;
  }
  get canUndo(): boolean {
    return this.depth > 0;
  }
  get canRedo(): boolean {
    return this.redoDepth > 0;
  }

  push(entry: UndoEntry): void {
    this.done.push(entry);
    this.undone = [];
    if (this.done.length > this.cap) this.done.shift();
  }

  undo(): UndoEntry | null {
    const entry = this.done.pop();
    if (!entry) return null;
    entry.undo();
    this.undone.push(entry);
    return entry;
  }

  redo(): UndoEntry | null {
    const entry = this.undone.pop();
    if (!entry) return null;
    entry.redo();
    this.done.push(entry);
    return entry;
  }

  clear(): void {
    this.done.length = 0;
    this.undone = [];
  }
}
