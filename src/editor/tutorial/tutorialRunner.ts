export interface TutorialStep {
  /** A selector of what the step points at. */
  anchor: string;
}

export interface FlagStore {
  get(): string;
  set(value: string): void;
}

type IsAvailable<Step> = (step: Step) => boolean;

/** Goes from step to step, past those whose anchor isn't on the page. */
export class TutorialRunner<Step extends TutorialStep> {
  private idx = -1;
  private running = false;

  constructor(
    private readonly steps: readonly Step[],
    private readonly store: FlagStore,
  ) {}

  get isRunning(): boolean {
    return this.running;
  }
  get index(): number {
    return this.idx;
  }
  get step(): Step | null {
    return this.running ? this.steps[this.idx] : null;
  }
  get position(): { current: number; total: number } {
    return { current: this.idx + 1, total: this.steps.length };
  }

  shouldAutoStart(): boolean {
    return this.store.get() !== '1';
  }

  start(isAvailable: IsAvailable<Step>): boolean {
    const first = this.seek(0, 1, isAvailable);
    if (first === null) {
      this.finish();
      return false;
    }
    this.running = true;
    this.idx = first;
    return true;
  }

  next(isAvailable: IsAvailable<Step>): void {
    if (!this.running) return;
    const next = this.seek(this.idx + 1, 1, isAvailable);
    if (next === null) this.finish();
    else this.idx = next;
  }

  back(isAvailable: IsAvailable<Step>): void {
    if (this.running) this.idx = this.seek(this.idx - 1, -1, isAvailable) ?? this.idx;
  }

  hasBack(isAvailable: IsAvailable<Step>): boolean {
    return this.running && this.seek(this.idx - 1, -1, isAvailable) !== null;
  }
  hasNext(isAvailable: IsAvailable<Step>): boolean {
    return this.running && this.seek(this.idx + 1, 1, isAvailable) !== null;
  }

  skip(): void {
    this.finish();
  }

  private finish(): void {
    this.running = false;
    this.idx = -1;
    this.store.set('1');
  }

  private seek(from: number, way: 1 | -1, isAvailable: IsAvailable<Step>): number | null {
    for (let i = from; i >= 0 && i < this.steps.length; i += way) if (isAvailable(this.steps[i])) return i;
    return null;
  }
}
