// What keeps the game from running smoothly, read off one snapshot.
import { HITCH_CAUSES, type HitchCause } from '../frameHitches';
import type { PerfSnapshot } from '../perfMonitor';
import { sceneBucketAdvice, systemFindingAdvice } from './advice';
import { hasPoorFrames, perfDoctorFindings } from './perfDoctor';

export type Severity = 'critical' | 'warning';
export type Confidence = 'high' | 'medium';
/**
 * Only warnings give 'needs-attention'; a single critical finding gives 'critical', whatever the
 * score.
 */
export type DiagnosisStatus = 'critical' | 'needs-attention' | 'healthy';

/**
 * The id is more than a label: diagnosisText.ts picks title, evidence and advice by it, so a
 * renamed id also needs its pattern in BUCKETS and its title key.
 */
export interface RawFinding {
  id: string;
  severity: Severity;
  confidence: Confidence;
  sourceFiles: string[];
  action?: { href: string; label: string };
}

/**
 * Findings stand with the critical ones first, and the score runs from 100 down to 0.
 */
export interface RawDiagnosis {
  status: DiagnosisStatus;
  score: number;
  findings: RawFinding[];
}

/** Milliseconds at the 95th percentile, unless it says otherwise. */
const LIMITS = {
  submit: 12,
  phase: 8,
  shadowShare: 0.45,
  hitches: 3,
  longTasks: 3,
  longTaskMs: 80,
  preloadMs: 8000,
  echo: 250,
  snapshotWork: 6,
};
/**
 * Points taken off 100 for each finding: one critical and two warnings leave 100 - 30 - 24 = 46.
 */
const PENALTY: Record<Severity, number> = { critical: 30, warning: 12 };
/**
 * How many times over its limit a measure must be to count as critical: a phase of 16 ms against
 * the 8 ms limit is exactly 2, and so critical.
 */
const CRITICAL_FACTOR = 2;

/** Where a phase's time went, by finding. */
export const phaseTimes: Record<string, (snapshot: PerfSnapshot) => number> = {
  'renderer-entities': ({ renderer }) => renderer?.phaseMs.entities.p95 ?? 0,
  'renderer-world': ({ renderer }) => renderer?.phaseMs.world.p95 ?? 0,
  'renderer-nameplates': ({ renderer }) => renderer?.phaseMs.nameplates.p95 ?? 0,
  'sim-cpu': ({ mainMs }) => mainMs.sim.p95,
  'hud-cpu': ({ mainMs }) => mainMs.hud.p95,
  'event-cpu': ({ mainMs }) => mainMs.events.p95,
};

/** The census row with the most draw calls. */
export function costliestRow({ census }: PerfSnapshot) {
  // Starting from the first row keeps an empty census from throwing: the result is then undefined,
  // as it is without a census. On a tie the earlier row stays, since only a strictly larger count
  // replaces it.
  return census?.rows.reduce((most, row) => (row.calls > most.calls ? row : most), census.rows[0]);
}

/**
 * Serves both the shadow rule here and the evidence in diagnosisText.ts, so that the share a
 * player reads is the one that was judged.
 */
export const shadowShare = ({ census, renderer }: PerfSnapshot): number => {
  if (census?.shadow.measured) return census.shadow.callsShare;
  // Without a measured census the share comes from the renderer's own counters. The check for
  // calls above 0 avoids 0 / 0, which would give NaN.
  return renderer && renderer.calls > 0 ? renderer.shadowCalls / renderer.calls : 0;
};

/** Each answers how far it is over its limit: below 1 there is nothing to find. */
type Rule = [id: string, over: (snapshot: PerfSnapshot) => number, files: string[]];

/**
 * Builds the measure for one phase. The id must be a key of phaseTimes, or the call throws once
 * the rule runs. With 17 ms the result is 17 / 8 = 2.125.
 */
const phase =
  (id: string): Rule[1] =>
  (snapshot) =>
    phaseTimes[id](snapshot) / LIMITS.phase;

/**
 * Keyed by HitchCause, so that a cause added to HITCH_CAUSES doesn't compile until it has its
 * files here.
 */
const HITCH_FILES: Record<HitchCause, string[]> = {
  'shader-compile': ['src/render/pacing/programs.ts'],
  'texture-upload': ['src/render/pacing/textureUploads.ts'],
  'zone-build': ['src/render/zones.ts', 'src/render/dressing/dressing.ts'],
  'view-create': ['src/render/views.ts'],
  gc: ['src/render/worldRenderer.ts'],
  'off-frame': ['src/game/start/frame.ts'],
  other: ['src/render/sync.ts'],
};

// biome-ignore format: a table
const PICTURE_RULES: Rule[] = [
  ['gpu-submit-bound', ({ renderer, mainMs }) => {
    if (!renderer) return 0;
    const { submit, total } = renderer.phaseMs;
    const { sim, hud, events, other } = mainMs;
    // Of all the work in a frame: next to slow rules, a picture that is handed over slowly isn't what holds it up.
    const work = [total, sim, hud, events, other].reduce((sum, { p95 }) => sum + p95, 0);
    // Submit must be at least half of the summed work before its limit counts. With submit at 24
    // ms, total at 45 and sim at 30, the work is 75 or more, so 24 falls short of half and the
    // result is 0, though 24 / 12 alone would be critical.
    return submit.p95 >= work / 2 ? submit.p95 / LIMITS.submit : 0;
  }, ['src/render/pacing/screen.ts', 'src/render/pacing/governor.ts']],
  ['scene-draw-pressure', (snapshot) => {
    const { renderer } = snapshot;
    // A high count of draw calls is no finding by itself: it matters only where the frames are
    // poor too.
    if (!renderer || !hasPoorFrames(snapshot)) return 0;
    const { targetCalls, targetTriangles } = renderer.renderBudget.caps;
    // Whichever budget is exceeded further decides, so many triangles in few calls are found as
    // well.
    return Math.max(renderer.calls / targetCalls, renderer.triangles / targetTriangles);
  }, ['src/render/pacing/governor.ts']],
  ['shadow-pass-pressure', (snapshot) => hasPoorFrames(snapshot) ? shadowShare(snapshot) / LIMITS.shadowShare : 0,
    ['src/render/look/atmosphere.ts', 'src/render/pacing/screen.ts']],
];

// biome-ignore format: a table
const PHASE_RULES: Rule[] = [
  ['renderer-entities', phase('renderer-entities'), ['src/render/views.ts']],
  ['renderer-world', phase('renderer-world'), ['src/render/sync.ts']],
  ['renderer-nameplates', phase('renderer-nameplates'), ['src/render/overlay/nameplateManager.ts']],
  ['sim-cpu', phase('sim-cpu'), ['src/game/sim/world/tick.ts']],
  ['hud-cpu', phase('hud-cpu'), ['src/ui/hud/hudController.ts']],
  ['event-cpu', phase('event-cpu'), ['src/game/start/eventRouter.ts']],
];

// biome-ignore format: a table
const EFFECT_RULES: Rule[] = [
  ...HITCH_CAUSES.map((cause): Rule => [
    `hitch-${cause}`, ({ hitches }) => (hitches?.byCause[cause] ?? 0) / LIMITS.hitches, HITCH_FILES[cause],
  ]),
  ['main-thread-long-tasks', ({ browser: { longTasks } }) =>
    longTasks.count >= LIMITS.longTasks ? longTasks.p95 / LIMITS.longTaskMs : 0, ['src/game/start/frame.ts']],
  ['asset-startup', ({ assets: { preload, byType } }) => {
    // One failed load in one asset type is enough. As a number it is 1, which just reaches the
    // threshold and gives a warning; only a preload wait of 16000 ms or more makes this critical.
    const failed = Object.values(byType).some((type) => type.failed > 0);
    return Math.max(Number(failed), preload.waitMs / LIMITS.preloadMs);
  }, ['src/render/assets/loaders.ts', 'src/game/start/arrival/warming.ts']],
  ['network-latency', ({ input }) => input.sendToEcho.p95 / LIMITS.echo, ['src/game/session/connection.ts']],
  ['snapshot-apply-cpu', ({ netPipeline }) =>
    netPipeline ? (netPipeline.parseMs.p95 + netPipeline.applyMs.p95) / LIMITS.snapshotWork : 0,
    ['src/game/session/mirror.ts']],
];

/** Each before what it brings about. On a machine that is slow in everything, the phase that takes longest leads. */
function rulesFor(snapshot: PerfSnapshot): Rule[] {
  // toSorted returns a new array, so the shared table keeps its order from one snapshot to the
  // next. Phases that took equally long stay in table order.
  const phases = PHASE_RULES.toSorted(([a], [b]) => phaseTimes[b](snapshot) - phaseTimes[a](snapshot));
  // This order survives into the result, within each severity.
  return [...PICTURE_RULES, ...phases, ...EFFECT_RULES];
}

/**
 * Lets the test check that the paths exist. Files that come from the advice tables are not among
 * these.
 */
export const allRuleFiles = (): string[] =>
  [...PICTURE_RULES, ...PHASE_RULES, ...EFFECT_RULES].flatMap(([, , files]) => files);

/**
 * Joins the doctor's findings on machine and browser with the rules on the game's own work, then
 * ranks and scores them. Nothing is kept between calls.
 */
export function diagnosePerfSnapshot(
  snapshot: PerfSnapshot,
  search: string,
  { desktopShell = false } = {},
): RawDiagnosis {
  // The prefix keeps the doctor's ids apart from those of the rules, and diagnosisText.ts cuts it
  // off again to find the advice.
  const ofDoctor = perfDoctorFindings(snapshot, search, { desktopShell }).map(
    ({ id, severity, action }): RawFinding => ({
      id: `system-${id}`,
      severity,
      confidence: 'high',
      sourceFiles: systemFindingAdvice(id).files,
      ...(action && { action }),
    }),
  );
  const row = costliestRow(snapshot);
  const ofRules = rulesFor(snapshot).flatMap(([id, measure, files]): RawFinding[] => {
    const over = measure(snapshot);
    // Written as a negation so that NaN is dropped too; a plain "below 1" would let it through as
    // a finding.
    if (!(over >= 1)) return [];
    const isCritical = over >= CRITICAL_FACTOR;
    // For too many draw calls, the files of the costliest census category come before the general
    // ones.
    const ofCategory = id === 'scene-draw-pressure' && row ? sceneBucketAdvice(row.category).files : [];
    return [
      {
        id,
        severity: isCritical ? 'critical' : 'warning',
        confidence: isCritical ? 'high' : 'medium',
        sourceFiles: [...ofCategory, ...files],
      },
    ];
  });
  const all = [...ofDoctor, ...ofRules];
  // Two filters instead of a sort: critical ones move to the front, and inside each severity the
  // doctor's findings still precede those of the rules.
  const findings = [
    ...all.filter(({ severity }) => severity === 'critical'),
    ...all.filter(({ severity }) => severity !== 'critical'),
  ];
  const penalty = findings.reduce((sum, { severity }) => sum + PENALTY[severity], 0);
  // The first finding is the worst one because of the order above. With no findings it is
  // undefined, and the status becomes 'healthy'.
  const worst = findings[0]?.severity;
  return {
    status: worst === 'critical' ? 'critical' : worst ? 'needs-attention' : 'healthy',
    score: Math.max(0, 100 - penalty),
    findings,
  };
}
