// Findings in the player's language, and the report that he can hand on.
import { formatDate, formatList, formatNumber } from '../../language/format';
import type { Values } from '../../language/template';
import { hasTranslation, type TextKey, translate, translatePlural } from '../../language/translate';
import type { HitchCause } from '../frameHitches';
import type { PerfSnapshot } from '../perfMonitor';
import { isDoctorFinding, sceneBucketAdvice, systemFindingAdvice } from './advice';
import { costliestRow, phaseTimes, type RawDiagnosis, type RawFinding, shadowShare } from './diagnosePerfSnapshot';
import '../../language/en/perf';

/**
 * Root of the text keys below; titles go by finding id, while causes and fixes go by bucket.
 */
const PREFIX = 'hudChrome.perf.diagnosis';
/**
 * Must stay the same as the prefix that diagnosePerfSnapshot puts before the doctor's ids; its
 * length is also used to cut the prefix off.
 */
const SYSTEM = 'system-';
const HITCH = 'hitch-';

/**
 * A family of findings that share their cause, evidence and fix texts. A new member needs an entry
 * in EVIDENCE, which the compiler demands, and texts under its name.
 */
export type DiagnosisBucket =
  | 'environment'
  | 'gpu'
  | 'scene'
  | 'shadow'
  | 'rendererCpu'
  | 'mainCpu'
  | 'hitch'
  | 'asset'
  | 'browser'
  | 'network'
  | 'snapshot'
  | 'generic';

/**
 * Adds texts to a raw finding and keeps its id, severity and files, so it can be used wherever a
 * raw one is expected.
 */
export interface PerfFinding extends RawFinding {
  title: string;
  cause: string;
  evidence: string[];
  immediateFixes: string[];
  codeFixes: string[];
}

export interface PerfDiagnosis extends RawDiagnosis {
  findings: PerfFinding[];
  headline: string;
  summary: string;
}

/**
 * The first pattern that matches decides. The patterns are anchored at the start, so
 * 'renderer-world' can't be caught by a word further inside another id.
 */
const BUCKETS: [RegExp, DiagnosisBucket][] = [
  [/^system-/, 'environment'],
  [/^gpu-submit-bound$/, 'gpu'],
  [/^scene-draw-pressure$/, 'scene'],
  [/^shadow-pass-pressure$/, 'shadow'],
  [/^renderer-/, 'rendererCpu'],
  [/^(sim|hud|event)-cpu$/, 'mainCpu'],
  [/^hitch-/, 'hitch'],
  [/^asset-startup$/, 'asset'],
  [/^main-thread-long-tasks$/, 'browser'],
  [/^network-latency$/, 'network'],
  [/^snapshot-apply-cpu$/, 'snapshot'],
];

/**
 * An id that no pattern knows still gets texts, those of 'generic', instead of failing.
 */
export const diagnosisBucket = (id: string): DiagnosisBucket =>
  BUCKETS.find(([pattern]) => pattern.test(id))?.[1] ?? 'generic';

/**
 * The default turns a missing measure into 0, so callers can pass the result of an optional chain
 * as it is.
 */
export const whole = (value = 0): string => formatNumber(value, { maximumFractionDigits: 0 });
export const oneDigit = (value = 0): string => formatNumber(value, { maximumFractionDigits: 1 });
export const compact = (value = 0): string => formatNumber(value, { notation: 'compact', maximumFractionDigits: 1 });
/**
 * Takes a fraction, not a percentage: 0.45 is shown as 45 percent.
 */
const share = (value = 0): string => formatNumber(value, { style: 'percent', maximumFractionDigits: 0 });

/**
 * Takes the last part of every text key under the evidence prefix, so that a misspelled name in
 * line() is a compile error and not a missing text at run time.
 */
type EvidenceName = TextKey extends infer Key
  ? Key extends `${typeof PREFIX}.evidence.${infer Name}`
    ? Name
    : never
  : never;
const line = (name: EvidenceName, values?: Values): string => translate(`${PREFIX}.evidence.${name}`, values);

/**
 * Each entry writes out the numbers that its family of findings was judged by. The snapshot must
 * be the one that was diagnosed, or the numbers won't fit the finding.
 */
const EVIDENCE: Record<DiagnosisBucket, (id: string, snapshot: PerfSnapshot) => string[]> = {
  environment: (id) => [line('environment', { rule: id.slice(SYSTEM.length) })],
  gpu: (_, { renderer, windows: { last10s } }) => {
    const { submit, total } = renderer?.phaseMs ?? {};
    // The floor of 0.01 prevents a division by zero when there is no renderer. This is the share
    // of the renderer's total alone: 13 ms of 20 is 65 percent, whereas the rule compares submit
    // with the work of the whole frame.
    const part = (submit?.p95 ?? 0) / Math.max(0.01, total?.p95 ?? 0);
    return [
      line('gpuSubmit', { submit: oneDigit(submit?.p95), share: share(part) }),
      line('frame', { fps: oneDigit(last10s.fps), p95: oneDigit(last10s.frameMs.p95) }),
    ];
  },
  scene: (_, snapshot) => {
    const { calls, triangles, renderBudget } = snapshot.renderer ?? {};
    const { targetCalls, targetTriangles } = renderBudget?.caps ?? {};
    // The same row that chose the source files in the diagnosis. Without one, the last line says
    // that a census is needed.
    const row = costliestRow(snapshot);
    return [
      line('sceneCalls', { calls: whole(calls), target: whole(targetCalls) }),
      line('sceneTriangles', { triangles: compact(triangles), target: compact(targetTriangles) }),
      row
        ? line('sceneCategory', {
            category: sceneBucketAdvice(row.category).label,
            calls: whole(row.calls),
            triangles: compact(row.triangles),
          })
        : line('censusNeeded'),
    ];
  },
  shadow: (_, snapshot) => {
    const { census, renderer } = snapshot;
    // Decided by the same condition as in shadowShare, so calls, triangles and share all come from
    // one source.
    const { calls, triangles } = census?.shadow.measured
      ? census.shadow
      : { calls: renderer?.shadowCalls, triangles: renderer?.shadowTriangles };
    return [
      line('shadow', { calls: whole(calls), share: share(shadowShare(snapshot)), triangles: compact(triangles) }),
    ];
  },
  rendererCpu: cpuEvidence,
  mainCpu: cpuEvidence,
  hitch: (id, { hitches }) => {
    // 'hitch-gc' becomes 'gc', the key under which the sampler counted it. The cast below relies
    // on ids being built from HITCH_CAUSES.
    const cause = id.slice(HITCH.length);
    const count = hitches?.byCause[cause as HitchCause];
    return [line('hitch', { cause, count: whole(count), total: whole(hitches?.hitches) })];
  },
  asset: (_, { assets: { preload, byType } }) => {
    // Returning an empty array drops a type without failures, and a string is kept as one entry.
    // If no type is left, the line about failed assets is omitted.
    const failed = Object.entries(byType).flatMap(([type, loads]) => (loads.failed > 0 ? type : []));
    return [
      line('assets', { wait: whole(preload.waitMs), tasks: whole(preload.tasks) }),
      ...(failed.length > 0 ? [line('failedAssets', { groups: formatList(failed) })] : []),
    ];
  },
  browser: (_, { browser: { longTasks } }) => [
    line('longTasks', { count: whole(longTasks.count), p95: whole(longTasks.p95), max: whole(longTasks.max) }),
  ],
  network: (_, { network, input }) => [
    line('network', {
      interval: whole(network?.snapInterval),
      age: whole(network?.lastSnapAge),
      echo: whole(input.sendToEcho.p95),
    }),
  ],
  // Adds parsing and applying just as the rule does: 3 and 4 ms are shown as 7.
  snapshot: (_, { netPipeline }) => [
    line('snapshot', {
      work: oneDigit((netPipeline?.parseMs.p95 ?? 0) + (netPipeline?.applyMs.p95 ?? 0)),
      gap: whole(netPipeline?.gapMs.p95),
    }),
  ],
  generic: (id) => [line('generic', { rule: id })],
};

/**
 * A function declaration, not a constant, because EVIDENCE above refers to it while the module is
 * still loading. An id without a phase time is shown as 0.
 */
function cpuEvidence(id: string, snapshot: PerfSnapshot): string[] {
  return [line('cpuPhase', { phase: id, p95: oneDigit(phaseTimes[id]?.(snapshot)) })];
}

export const diagnosisEvidence = ({ id }: Pick<RawFinding, 'id'>, snapshot: PerfSnapshot): string[] =>
  EVIDENCE[diagnosisBucket(id)](id, snapshot);

/** What only the advice tables know; a bucket's text speaks for whole families of findings. */
function advised(id: string, snapshot: PerfSnapshot): { tryNow?: string; codeFix?: string } {
  const ofDoctor = id.slice(SYSTEM.length);
  // Both checks are needed: the slice above cuts any id, so its result means something only behind
  // the prefix, and the advice is looked up only for an id that the doctor knows.
  if (id.startsWith(SYSTEM) && isDoctorFinding(ofDoctor)) {
    const { tryNow, codeFix } = systemFindingAdvice(ofDoctor);
    return { tryNow: tryNow.join(' '), codeFix };
  }
  // Every other finding gets the fix for the costliest category of the scene, or for 'unknown'
  // where there is no row. There is no tryNow for these.
  const row = costliestRow(snapshot);
  return { codeFix: sceneBucketAdvice(row?.category ?? 'unknown').fix };
}

/**
 * Turns one finding into text. The title belongs to the id, the cause to the bucket, and the
 * advice may depend on the snapshot as well.
 */
export function localizeFinding(finding: RawFinding, snapshot: PerfSnapshot): PerfFinding {
  const { id, action } = finding;
  const bucket = diagnosisBucket(id);
  // Built from the id at run time, so the compiler can't vouch for it; hence the check below, with
  // a generic title that names the rule instead.
  const titleKey = `${PREFIX}.titles.${id}`;
  const { tryNow, codeFix } = advised(id, snapshot);
  // The raw finding is spread first, so that the action further down replaces its own: the link
  // stays and only the label is translated.
  return {
    ...finding,
    title: hasTranslation(titleKey) ? translate(titleKey) : translate(`${PREFIX}.titles.generic`, { rule: id }),
    cause: translate(`${PREFIX}.causes.${bucket}`),
    evidence: diagnosisEvidence(finding, snapshot),
    immediateFixes: [translate(`${PREFIX}.tryNow.${bucket}`, { advice: tryNow })],
    codeFixes: [translate(`${PREFIX}.codeFix.${bucket}`, { advice: codeFix })],
    ...(action && {
      action: { ...action, label: translate('hudChrome.perf.diagnostics.controls.retestLowGraphics') },
    }),
  };
}

/**
 * Status, score and order come unchanged from the raw diagnosis; only texts are added.
 */
export function localizeDiagnosis(raw: RawDiagnosis, snapshot: PerfSnapshot): PerfDiagnosis {
  const findings = raw.findings.map((finding) => localizeFinding(finding, snapshot));
  // The last ten seconds, the same window that hasPoorFrames judges.
  const { fps, frameMs } = snapshot.windows.last10s;
  const values = { findings: whole(findings.length), fps: oneDigit(fps), p95: oneDigit(frameMs.p95) };
  // The headline is the title of the first finding, which is the worst because the raw list is
  // already ranked.
  return {
    ...raw,
    findings,
    headline: findings[0]?.title ?? translate(`${PREFIX}.noProblemTitle`),
    summary:
      findings.length > 0
        ? translatePlural('perfFindings', findings.length, values)
        : translate(`${PREFIX}.summary.healthy`, values),
  };
}

/**
 * Shaped as values for a text template, so it can go straight into the finding's line in the
 * report.
 */
export const severityAndConfidence = ({ severity, confidence }: RawFinding): Values => ({
  severity: translate(`${PREFIX}.severity.${severity}`),
  confidence: translate(`${PREFIX}.confidence.${confidence}`),
});

/** On one line, and without signs that a reader of Markdown would take for its own. */
const plain = (text: string): string =>
  text
    .replace(/\s+/g, ' ')
    .trim()
    .replace(/[\\`*_[\]<>#|]/g, '\\$&');

function capturedText(at: string): string {
  // An unreadable date has NaN as its time. The text is then returned as it was given, so it still
  // appears in the report.
  const time = new Date(at);
  return Number.isNaN(time.getTime()) ? at : formatDate(time, { dateStyle: 'medium', timeStyle: 'medium' });
}

/**
 * Writes Markdown for a person, followed by the whole snapshot as JSON for a program. It expects a
 * diagnosis that is already localized and the snapshot it was made from.
 */
export function diagnosisReportText(
  diagnosis: PerfDiagnosis,
  snapshot: PerfSnapshot,
  { capturedAt }: { capturedAt?: string } = {},
): string {
  const { renderer, windows } = snapshot;
  const { fps, frames, frameMs } = windows.last10s;
  const report = 'hudChrome.perf.diagnostics.report';
  // Stands in for the graphics chip and tier when the snapshot has no renderer, or when the chip's
  // name is empty.
  const missing = translate(`${report}.notAvailable`);
  const status = translate(`${PREFIX}.status.${diagnosis.status}`);
  const scale = formatNumber(renderer?.effectiveRenderScale ?? 0, { maximumFractionDigits: 2 });
  const recent = {
    fps: oneDigit(fps),
    p95: whole(frameMs.p95),
    longFrames: whole(frameMs.long50),
    frames: whole(frames),
  };
  // The empty string at the end becomes a blank line, which separates the list from the label of
  // the next section.
  const list = (name: 'evidence' | 'tryNow' | 'codeFix' | 'source', items: readonly string[]) => [
    `${translate(`hudChrome.perf.diagnostics.sections.${name}`)}:`,
    ...items.map((item) => `- ${plain(item)}`),
    '',
  ];
  // Takes the place of the findings when there are none, so the report says so rather than jumping
  // to the raw data.
  const healthy = ['', `## ${translate(`${report}.resultHeading`)}`, '', translate(`${report}.noThreshold`), ''];
  // Each entry is one line, so free text passes through plain() to stay on its line and not become
  // markup. The JSON is left unescaped, or it could no longer be parsed; line breaks inside its
  // strings are already written as \n, so no value can close the code fence.
  return [
    `# ${translate(`${report}.title`)}`,
    '',
    translate(`${report}.statusLine`, { status, score: whole(diagnosis.score) }),
    ...(capturedAt ? [translate(`${report}.capturedLine`, { captured: plain(capturedText(capturedAt)) })] : []),
    translate(`${report}.topFindingLine`, { finding: plain(diagnosis.headline) }),
    translate(`${report}.summaryLine`, { summary: plain(diagnosis.summary) }),
    translate(`${report}.gpuLine`, { gpu: plain(renderer?.glRenderer || missing) }),
    translate(`${report}.graphicsLine`, { tier: renderer?.tier ?? missing, scale }),
    translate(`${report}.recentLine`, recent),
    ...(diagnosis.findings.length === 0 ? healthy : ['']),
    ...diagnosis.findings.flatMap((finding, index) => [
      `## ${translate(`${report}.findingHeading`, { index: index + 1, title: plain(finding.title) })}`,
      '',
      translate(`${report}.findingMeta`, severityAndConfidence(finding)),
      '',
      plain(finding.cause),
      '',
      ...list('evidence', finding.evidence),
      ...list('tryNow', finding.immediateFixes),
      ...list('codeFix', finding.codeFixes),
      ...list('source', finding.sourceFiles),
    ]),
    `## ${translate(`${report}.rawSnapshotHeading`)}`,
    '',
    '```json',
    JSON.stringify(snapshot, null, 2),
    '```',
    '',
  ].join('\n');
}
