/** What takes long, as steps that don't: whoever runs it may pause after each. */
export type Steps<Result = void> = Generator<void, Result>;

/** For who can't wait. */
export function runAtOnce<Result>(steps: Steps<Result>): Result {
  for (;;) {
    const { done, value } = steps.next();
    if (done) return value;
  }
}
