import * as v from 'valibot';
import type { SqlValue } from '../../store/database';
import { looseRecord, openRoute } from '../route';

const MAX_REPORT_BYTES = 256 * 1024;
const REPORTS_A_MINUTE = 60;

const word = v.pipe(v.string(), v.maxLength(64), v.excludes('\0'));
const name = v.pipe(v.string(), v.maxLength(256), v.excludes('\0'));
const number = v.pipe(v.number(), v.finite());
const count = v.pipe(v.number(), v.safeInteger(), v.minValue(0));
const flag = v.boolean();

/** Each field of a report's head has a column of its own. */
const head = {
  schemaVersion: count,
  releaseVersion: word,
  buildId: word,
  sessionId: word,
  graphicsPreset: word,
  graphicsConfigVersion: count,
  gfxTier: word,
  autoGovernor: flag,
  targetFps: number,
  renderScale: number,
  effectiveRenderScale: number,
  fpsAvg: number,
  frameP95Ms: number,
  frameP99Ms: number,
  longFrameCount: count,
  rendererCalls: count,
  rendererTriangles: number,
  rendererTextures: count,
  rendererPrograms: count,
  contextLostCount: count,
  longTaskCount: count,
  longTaskP95Ms: number,
  memoryUsedMb: v.nullable(number),
  memoryLimitMb: v.nullable(number),
  dpr: number,
  viewportWidth: count,
  viewportHeight: count,
  viewportBucket: word,
  deviceMemory: v.nullable(number),
  hardwareConcurrency: count,
  mobileTouch: flag,
  browserFamily: word,
  osFamily: word,
  glVendor: name,
  glRenderer: name,
  glRendererBucket: word,
  source: word,
  zoneOrScenario: word,
  simEntities: v.nullable(count),
  activeViews: v.nullable(count),
  visibleViews: v.nullable(count),
  crowdBucket: word,
  worst10sFrameP95Ms: v.nullable(number),
};
const headFields = Object.keys(head) as (keyof typeof head)[];

const columnOf = (field: string): string => field.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

const report = {
  ...head,
  characterId: v.nullable(count),
  suggestionIds: v.pipe(v.array(word), v.maxLength(3)),
  rawSummary: looseRecord(MAX_REPORT_BYTES),
};

export const perfReportRoutes = [
  openRoute(
    'POST perf-report',
    report,
    ({ body, account, store }) => {
      const columns = headFields.map((field): [string, SqlValue] => [columnOf(field), body[field]]);
      // Anybody may send a report, but only the bearer of a token has an account, and only with his own characters.
      const character = account && body.characterId !== null && store.characters.owned(account.id, body.characterId);
      columns.push(['character_id', character ? character.id : null]);
      columns.push(['suggestion_ids', JSON.stringify(body.suggestionIds)]);
      store.perfReports.add(account?.id ?? null, Object.fromEntries(columns), body.rawSummary);
      return new Response(null, { status: 204 });
    },
    { maxBodyBytes: MAX_REPORT_BYTES, ownLimit: REPORTS_A_MINUTE },
  ),
];
