// One line of advice, when the game has run badly for a while and the cause is plain.
import type { TextKey } from '../../language/translate';
import { read, write } from '../../settings/storage';
import { isIntegratedGpu, isSoftwareGpuRenderer, perfDoctorFindings } from '../diagnosis/perfDoctor';
import type { PerfMonitor } from '../perfMonitor';
import { gpuNoticeShown } from './gpuNotice';
import { createStatusLine } from './statusLine';
import '../../language/en/perf';

interface NudgeInput {
  suggestionIds: readonly string[];
  softwareNoticeAlreadyShown: boolean;
  discreteNoticeAlreadyShown: boolean;
  desktopShell: boolean;
}

const POLL_MS = 15_000;
const LEAST = { seconds: 15, frames: 30 };
const GPU_FINDINGS = new Set(['hardware-acceleration', 'integrated-gpu']);

export function perfNudgeDecision(input: NudgeInput & { dismissedBefore: boolean }): {
  shown: boolean;
  bodyKey: TextKey | null;
} {
  const { suggestionIds, desktopShell } = input;
  const say = (bodyKey: TextKey | null) => ({ shown: bodyKey !== null, bodyKey });
  if (input.dismissedBefore) return say(null);
  if (suggestionIds.includes('hardware-acceleration')) {
    if (input.softwareNoticeAlreadyShown) return say(null);
    return say(desktopShell ? 'perfNudge.hardwareAccelerationDesktop' : 'perfNudge.hardwareAccelerationWeb');
  }
  const integrated = suggestionIds.includes('integrated-gpu') && input.discreteNoticeAlreadyShown !== true;
  return say(integrated ? 'perfNudge.integratedGpu' : null);
}

const perfNudgeSignature = (ids: readonly string[]): string =>
  ids
    .filter((id) => GPU_FINDINGS.has(id))
    .sort()
    .join('+');

/** Answers whether there was anything to say. */
export function showPerfNudge(options: NudgeInput): boolean {
  const signature = perfNudgeSignature(options.suggestionIds);
  const dismissedBefore = signature !== '' && read('qel_perf_nudge') === signature;
  const { bodyKey } = perfNudgeDecision({ ...options, dismissedBefore });
  if (!bodyKey) return false;
  const line = createStatusLine('perf-nudge', 'perfNudge.dismiss', () => {
    write('qel_perf_nudge', signature);
    line.show(null);
  });
  line.show(bodyKey);
  return true;
}

/** Looks now and then until it has found something to say. Answers how to stop it. */
export function startPerfNudgeWatch({
  perf,
  cardInUse,
  desktopShell,
}: {
  perf: Pick<PerfMonitor, 'report'>;
  /** By its name. After a crash of the card's driver a browser may go on in software. */
  cardInUse(): string;
  desktopShell: boolean;
}): () => void {
  const poll = setInterval(() => {
    // No other card is ever the cause, and a whole report costs a phone a frame or two.
    const card = cardInUse();
    if (!isSoftwareGpuRenderer(card) && !isIntegratedGpu(card)) return;
    const snapshot = perf.report();
    if (snapshot.frames < LEAST.frames || snapshot.seconds < LEAST.seconds) return;
    const suggestionIds = perfDoctorFindings(snapshot, location.search, { desktopShell }).map(({ id }) => id);
    if (!suggestionIds.some((id) => GPU_FINDINGS.has(id))) return;
    clearInterval(poll);
    const { softwareRendering, discreteInactive } = gpuNoticeShown();
    showPerfNudge({
      suggestionIds,
      softwareNoticeAlreadyShown: softwareRendering,
      discreteNoticeAlreadyShown: discreteInactive,
      desktopShell,
    });
  }, POLL_MS);
  return () => clearInterval(poll);
}
