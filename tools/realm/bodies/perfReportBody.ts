import * as v from 'valibot';
import { looseRecord } from '../routes/route';

export const MAX_REPORT_BYTES = 256 * 1024;

const word = v.pipe(v.string(), v.maxLength(64), v.excludes('\0'));
const name = v.pipe(v.string(), v.maxLength(256), v.excludes('\0'));
const number = v.pipe(v.number(), v.finite());
const count = v.pipe(v.number(), v.safeInteger(), v.minValue(0));
const flag = v.boolean();

/** Each field of a report's head has a column of its own. */
export const perfReportHead = {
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

export const perfReport = {
  ...perfReportHead,
  characterId: v.nullable(count),
  suggestionIds: v.pipe(v.array(word), v.maxLength(3)),
  rawSummary: looseRecord(MAX_REPORT_BYTES),
};
