// Tells a player, once, that his graphics card has nothing to do.
import type { TextKey } from '../../language/translate';
import { read, write } from '../../settings/storage';
import { createStatusLine } from './statusLine';
import '../../language/en/perf';

export interface GpuVerdict {
  softwareRendering: boolean;
  /** There is a faster card, and it sits idle. */
  discreteInactive: boolean;
}
type Problem = keyof GpuVerdict;

interface GpuNoticeDecision {
  shown: boolean;
  components: Problem[];
}

export interface GpuNoticeOptions extends GpuVerdict {
  desktopShell: boolean;
  onWindows: boolean;
}

const PROBLEMS: Problem[] = ['softwareRendering', 'discreteInactive'];
const SEPARATOR = '+';
const NO_PROBLEM: GpuVerdict = { softwareRendering: false, discreteInactive: false };

let update: ((status: Partial<GpuVerdict>) => void) | null = null;
let teardown: (() => void) | null = null;
let shownSoFar: GpuVerdict = { ...NO_PROBLEM };
/** What the shell has said, whether the notice was there yet or not. */
let shellStatus: Partial<GpuVerdict> = {};

const either = (one: Partial<GpuVerdict>, other: Partial<GpuVerdict>): GpuVerdict => ({
  softwareRendering: one.softwareRendering === true || other.softwareRendering === true,
  discreteInactive: one.discreteInactive === true || other.discreteInactive === true,
});

const problemsIn = (signature: string | null): Problem[] =>
  PROBLEMS.filter((problem) => signature?.split(SEPARATOR).includes(problem));

/** Hidden while all that it would say has been dismissed before. */
export function decideGpuNotice(verdict: GpuVerdict, dismissed: string | null): GpuNoticeDecision {
  const known = problemsIn(dismissed);
  const components = PROBLEMS.filter((problem) => verdict[problem]);
  return { shown: components.some((problem) => !known.includes(problem)), components };
}

function gpuNoticeMessageKey(verdict: GpuVerdict, { desktopShell, onWindows }: GpuNoticeOptions): TextKey {
  if (verdict.softwareRendering) return desktopShell ? 'gpuNotice.softwareDesktop' : 'gpuNotice.softwareWeb';
  return onWindows ? 'gpuNotice.discreteWindows' : 'gpuNotice.discrete';
}

/** Answers whether it is shown. A new one replaces the old. */
export function showGpuNotice(options: GpuNoticeOptions): boolean {
  update = null;
  teardown?.();
  const base = either(options, {});
  let verdict = either(base, shellStatus);
  const dismissed = () => read('qel_gpu_notice');
  // What he has sent away on an earlier visit has been said too.
  shownSoFar = Object.fromEntries(
    PROBLEMS.map((problem) => [problem, problemsIn(dismissed()).includes(problem)]),
  ) as Record<Problem, boolean>;
  const decide = () => decideGpuNotice(verdict, dismissed());
  let decision = decide();

  const line = createStatusLine('gpu-notice', 'gpuNotice.dismiss', () => {
    const all = new Set([...problemsIn(dismissed()), ...decision.components]);
    decision = { ...decision, shown: false };
    write('qel_gpu_notice', PROBLEMS.filter((problem) => all.has(problem)).join(SEPARATOR));
    render();
  });
  teardown = line.remove;
  const render = (): void => {
    line.show(decision.shown ? gpuNoticeMessageKey(verdict, options) : null);
    if (decision.shown) shownSoFar = either(shownSoFar, verdict);
  };
  update = (status) => {
    const next = either(base, status);
    if (PROBLEMS.every((problem) => next[problem] === verdict[problem])) return;
    verdict = next;
    decision = decide();
    render();
  };
  render();
  return decision.shown;
}

/** The desktop app has looked again. */
export function updateGpuStatus(status: Partial<GpuVerdict>): void {
  shellStatus = status;
  update?.(status);
}

/** For whoever would say the same in other words. */
export const gpuNoticeShown = (): Readonly<GpuVerdict> => shownSoFar;
