/*
 * Checks the path from a snapshot to its findings and on to the written report. Each case starts
 * from a calm snapshot and changes only a few measures, so whatever is found comes from that
 * change. The table covers the rules and their order, and separate tests cover the doctor's
 * findings and the report text. The last one looks on disk for the source files that are named, so
 * it depends on the directory it is run from.
 */
import { existsSync } from 'node:fs';
import { expect, it } from 'vitest';
import { HITCH_CAUSES, type HitchSummary } from '../frameHitches';
import type { PerfSnapshot } from '../perfMonitor';
import type { RendererPerfStats, SceneCensus } from '../rendererStats';
import { calmRenderer, snapshotOf } from '../testSnapshot';
import { allAdvisedFiles } from './advice';
import { allRuleFiles, diagnosePerfSnapshot } from './diagnosePerfSnapshot';
import { diagnosisReportText, localizeDiagnosis } from './diagnosisText';
import { lowGraphicsHref, perfDoctorFindings } from './perfDoctor';

const SMOOTH = 16;
/**
 * Above the 28 ms at which hasPoorFrames calls a 95th percentile poor, while SMOOTH is well below
 * it. Rules that ask for poor frames can only fire with this one.
 */
const POOR = 40;
/**
 * Average, percentiles and maximum are all the same number, so a case reads directly as the value
 * that a rule divides by its limit.
 */
const stats = (p95: number, count = 100) => ({ count, avg: p95, p50: p95, p95, p99: p95, max: p95, long50: 0 });
const calm = snapshotOf(SMOOTH);
const rendererWith = (change: Partial<RendererPerfStats>) => ({ renderer: { ...calmRenderer, ...change } });
/**
 * Replaces single phases and keeps the calm ones. The result holds a whole renderer, so spreading
 * a second one over it would undo the first.
 */
const phases = (change: object) => rendererWith({ phaseMs: { ...calmRenderer.phaseMs, ...change } });
/**
 * Gives one cause all the hitches and the others 0, so that no more than one hitch rule can fire.
 */
const hitches = (cause: string, count: number) => ({
  hitches: {
    hitches: count,
    byCause: Object.fromEntries(HITCH_CAUSES.map((one) => [one, one === cause ? count : 0])),
  } as HitchSummary,
});

/** What is wrong, how long a frame takes, and what should be found first. */
const cases: [string, number, Partial<PerfSnapshot>, string[], string][] = [
  ['nothing', SMOOTH, {}, [], 'healthy'],
  ['submit', SMOOTH, phases({ submit: stats(13), total: stats(20) }), ['gpu-submit-bound'], 'needs-attention'],
  ['a submit that is a small part', SMOOTH, phases({ submit: stats(13), total: stats(40) }), [], 'healthy'],
  [
    'slow ticks, where all else is slow too',
    POOR,
    {
      ...phases({ submit: stats(24), total: stats(45), entities: stats(17) }),
      mainMs: { ...calm.mainMs, sim: stats(30) },
    },
    ['sim-cpu', 'renderer-entities'],
    'critical',
  ],
  ['draw calls', POOR, rendererWith({ calls: 1900 }), ['scene-draw-pressure'], 'critical'],
  ['draw calls that nobody feels', SMOOTH, rendererWith({ calls: 1900 }), [], 'healthy'],
  ['shadows', POOR, rendererWith({ shadowCalls: 150 }), ['shadow-pass-pressure'], 'needs-attention'],
  ['bodies', SMOOTH, phases({ entities: stats(17) }), ['renderer-entities'], 'critical'],
  ['events', SMOOTH, { mainMs: { ...calm.mainMs, events: stats(8) } }, ['event-cpu'], 'needs-attention'],
  ['two stutters', SMOOTH, hitches('gc', 2), [], 'healthy'],
  [
    'stutters and their cause',
    SMOOTH,
    { ...hitches('other', 9), ...phases({ world: stats(16) }) },
    ['renderer-world', 'hitch-other'],
    'critical',
  ],
  [
    'files',
    SMOOTH,
    { assets: { ...calm.assets, preload: { waitMs: 8000, tasks: 90 } } },
    ['asset-startup'],
    'needs-attention',
  ],
  ['the line', SMOOTH, { input: { ...calm.input, sendToEcho: stats(300) } }, ['network-latency'], 'needs-attention'],
  [
    'snapshots',
    SMOOTH,
    { netPipeline: { parseMs: stats(3), applyMs: stats(4), gapMs: stats(50) } },
    ['snapshot-apply-cpu'],
    'needs-attention',
  ],
];

// The ids are compared as a whole list: an extra finding or another order fails as well. In
// 'stutters and their cause', 16 / 8 = 2 and 9 / 3 = 3 are both critical, and the phase still
// leads because its rule comes first.
it.each(cases)('finds what is wrong: %s', (_, frameMs, change, ids, status) => {
  const diagnosis = diagnosePerfSnapshot(snapshotOf(frameMs, change), '');
  expect(diagnosis.findings.map(({ id }) => id)).toEqual(ids);
  expect(diagnosis.status).toBe(status);
  if (ids.length === 0) expect(diagnosis.score).toBe(100);
});

// Calls the doctor directly, so the ids here have no 'system-' prefix.
it('names at most three faults of machine and browser, in their order', () => {
  const ids = (frameMs: number, change: Partial<PerfSnapshot>, search = '', desktopShell = false) =>
    perfDoctorFindings(snapshotOf(frameMs, change), search, { desktopShell }).map(({ id }) => id);
  const software = rendererWith({ glRenderer: 'ANGLE (Google, Vulkan 1.3 (SwiftShader Device))', contextLost: 1 });
  const intel = rendererWith({ glRenderer: 'ANGLE (Intel, Intel(R) UHD Graphics 620)' });
  const weak = { device: { ...calm.device, deviceMemory: 4 } };
  // Software rendering and a lost context are reported even when frames are smooth. The 4 GB of
  // memory stays unmentioned, since that finding needs poor frames.
  expect(ids(SMOOTH, { ...software, ...weak })).toEqual(['hardware-acceleration', 'context-loss']);
  expect(ids(POOR, { ...intel, ...weak }, '?gfx=ultra')).toEqual([
    'integrated-gpu',
    'forced-high-graphics',
    'low-memory',
  ]);
  // The same chip as above gives nothing in the desktop shell, and 'medium' is not one of the
  // tiers that count as forced high.
  expect(ids(POOR, intel, '?gfx=medium', true)).toEqual([]);
  // The old tier is replaced, not added a second time, and the other parameter survives.
  expect(lowGraphicsHref('?a=1&gfx=ultra')).toBe('/?a=1&gfx=low');
});

it('writes a report that a reader and a program can follow', () => {
  // Both rows have 900 calls, so the first must win. The shadow part is unmeasured, which sends
  // the shadow share back to the renderer's counters.
  const census = {
    rows: [
      { category: 'props', calls: 900, triangles: 2e6 },
      { category: 'sky', calls: 900 },
    ],
    shadow: { measured: false },
  } as SceneCensus;
  const snapshot = snapshotOf(POOR, { ...rendererWith({ calls: 1900 }), census });
  const diagnosis = localizeDiagnosis(diagnosePerfSnapshot(snapshot, ''), snapshot);
  const report = diagnosisReportText(diagnosis, snapshot, { capturedAt: '2030-01-01T12:00:00Z' });
  expect(report).toContain('## 1. There is too much to draw here');
  expect(report).toContain('Most of it is towns and scenery: 900 draw calls');
  expect(report).toContain('- src/render/dressing/dressing.ts');
  // Neither an unfilled placeholder nor a bare text key may reach the reader.
  expect(report).not.toMatch(/\{\w+\}|hudChrome/);
  const [, json = ''] = /```json\n([\s\S]*)\n```/.exec(report) ?? [];
  // The snapshot goes through JSON here too, because that drops undefined fields just as the
  // report does.
  expect(JSON.parse(json)).toEqual(JSON.parse(JSON.stringify(snapshot)));
});

it('sends nobody to a file that is not there', () => {
  const files = [...allAdvisedFiles(), ...allRuleFiles()];
  // Relative paths resolve against the working directory, so this holds only when the tests start
  // at the root of the project. Comparing with an empty list makes a failure show the paths
  // concerned.
  expect(files.filter((file) => !existsSync(file))).toEqual([]);
});
