import * as v from 'valibot';
import { MAX_BUG_DESCRIPTION, MAX_SCREENSHOT_BYTES } from '../../../../src/game/session/api/records';
import { refusals } from '../../../../src/game/session/api/refusals';
import type { Screenshot } from '../../store/bugReports';
import { looseRecord, Refusal, rateLimited, route } from '../route';

const REPORTS_AN_HOUR = 5;
/** Those that come to nothing too: each may be large. */
const REPORTS_A_MINUTE = 10;
const HOUR_MS = 3_600_000;

const report = {
  description: v.pipe(v.string(), v.trim(), v.maxLength(MAX_BUG_DESCRIPTION), v.excludes('\0')),
  screenshot: v.nullish(v.string(), null),
  meta: looseRecord(32 * 1024),
};

/** Null for what is no picture, or too large a one: the words are worth keeping without it. */
function screenshotIn(dataUrl: string | null): Screenshot | null {
  const [head, type] = /^data:(image\/(?:png|jpeg|webp));base64,/.exec(dataUrl ?? '') ?? [];
  if (!dataUrl || !head) return null;
  const bytes = Buffer.from(dataUrl.slice(head.length), 'base64');
  return bytes.length > 0 && bytes.length <= MAX_SCREENSHOT_BYTES ? { type, bytes } : null;
}

export const bugReportRoutes = [
  route(
    'POST bug-reports',
    report,
    ({ account, body, store, now }) => {
      if (!body.description) throw new Refusal(400, refusals.describeBug);
      const recent = store.bugReports.timesSince(account.id, now() - HOUR_MS);
      if (recent.length >= REPORTS_AN_HOUR) throw rateLimited(recent[0] + HOUR_MS - now());
      const screenshot = screenshotIn(body.screenshot);
      store.bugReports.add(account.id, body.description, body.meta, screenshot);
      return { screenshotStored: screenshot !== null };
    },
    { maxBodyBytes: 8 * MAX_SCREENSHOT_BYTES, ownLimit: REPORTS_A_MINUTE },
  ),
];
