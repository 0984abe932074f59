import { MAX_SCREENSHOT_BYTES } from '../../../../src/game/session/api/records';
import { refusals } from '../../../../src/game/session/api/refusals';
import { bugReport } from '../../bodies/bugReportBody';
import type { Screenshot } from '../../store/bugReports';
import { Refusal, rateLimited, route } from '../route';

const REPORTS_AN_HOUR = 5;
/** Those that come to nothing too: each may be large. */
const REPORTS_A_MINUTE = 10;
const HOUR_MS = 3_600_000;

export const bugReportRoutes = [
  route(
    'POST bug-reports',
    bugReport,
    ({ account, body, store, now }) => {
      if (!body.description) throw new Refusal(400, refusals.describeBug);
      const recent = store.bugReports.timesSince(account.id, now() - HOUR_MS);
      if (recent.length >= REPORTS_AN_HOUR) throw rateLimited(recent[0] + HOUR_MS - now());
      const add = (screenshot: Screenshot | null) => {
        store.bugReports.add(account.id, body.description, body.meta, screenshot);
        return { screenshotStored: screenshot !== null };
      };
      if (!body.screenshot) return add(null);
      const { type, bytes } = body.screenshot;
      return store.files.keep(bytes, (stored) => add({ type, ...stored }));
    },
    { reader: 'bugReport', maxBodyBytes: 8 * MAX_SCREENSHOT_BYTES, ownLimit: REPORTS_A_MINUTE },
  ),
];
