import { MAX_REPORT_BYTES, perfReport, perfReportHead } from '../../bodies/perfReportBody';
import type { SqlValue } from '../../store/database';
import { openRoute } from '../route';

const REPORTS_A_MINUTE = 60;

const headFields = Object.keys(perfReportHead) as (keyof typeof perfReportHead)[];

const columnOf = (field: string): string => field.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

export const perfReportRoutes = [
  openRoute(
    'POST perf-report',
    perfReport,
    ({ body, account, store }) => {
      const columns = headFields.map((field): [string, SqlValue] => [columnOf(field), body[field]]);
      // Anybody may send a report, but only the bearer of a token has an account, and only with his own characters.
      const character = account && body.characterId !== null && store.characters.owned(account.id, body.characterId);
      columns.push(['character_id', character ? character.id : null]);
      columns.push(['suggestion_ids', JSON.stringify(body.suggestionIds)]);
      store.perfReports.add(account?.id ?? null, Object.fromEntries(columns), body.rawSummary);
      return new Response(null, { status: 204 });
    },
    { reader: 'perfReport', maxBodyBytes: MAX_REPORT_BYTES, ownLimit: REPORTS_A_MINUTE },
  ),
];
