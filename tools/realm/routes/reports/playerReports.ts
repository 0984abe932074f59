import * as v from 'valibot';
import { MAX_REPORT_DETAILS, REPORT_REASONS } from '../../../../src/game/session/api/records';
import { refusals } from '../../../../src/game/session/api/refusals';
import type { CharacterRow } from '../../store/characters';
import { type Call, Refusal, rateLimited, route, textOrNone } from '../route';

const REPORTS_AN_HOUR = 10;
const HOUR_MS = 3_600_000;
const SAME_TARGET_MS = 10 * 60_000;

const report = {
  reporterCharacterId: v.pipe(v.number(), v.safeInteger()),
  /** The id of his unit in the world, or else his name. */
  targetPid: v.optional(v.number()),
  targetCharacterName: textOrNone,
  reason: textOrNone,
  details: v.optional(v.pipe(v.string(), v.maxLength(MAX_REPORT_DETAILS), v.excludes('\0')), ''),
};

/** Ids are counted in each world: his is looked up in that of who reports him. */
function targetOf(
  { body, realms, store }: Call<{ targetPid?: number; targetCharacterName: string }>,
  reporter: CharacterRow,
): CharacterRow {
  const { targetPid } = body;
  const typed = body.targetCharacterName.trim();
  if (targetPid === undefined ? !typed : !Number.isSafeInteger(targetPid))
    throw new Refusal(400, refusals.reportTarget);
  const name = targetPid === undefined ? typed : realms.at(reporter.realm)?.world.ctx.players.get(targetPid)?.name;
  if (name === undefined) throw new Refusal(404, refusals.reportTargetOffline);
  const target = store.characters.named(name);
  if (!target) throw new Refusal(404, refusals.reportTargetMissing);
  return target;
}

export const playerReportRoutes = [
  route('POST reports', report, (call) => {
    const { account, body, store, now } = call;
    if (!REPORT_REASONS.some((reason) => reason === body.reason)) throw new Refusal(400, refusals.reportReason);
    const reporter = store.characters.owned(account.id, body.reporterCharacterId);
    if (!reporter) throw new Refusal(404, refusals.reporterMissing);
    const target = targetOf(call, reporter);
    if (target.accountId === account.id) throw new Refusal(400, refusals.reportSelf);

    const recent = store.playerReports.sentSince(account.id, now() - HOUR_MS);
    if (recent.some(({ targetId, at }) => targetId === target.id && at > now() - SAME_TARGET_MS))
      throw new Refusal(429, refusals.reportRepeated);
    if (recent.length >= REPORTS_AN_HOUR) throw rateLimited(recent[0].at + HOUR_MS - now());
    store.playerReports.add(reporter, target, body.reason, body.details);
  }),
];
