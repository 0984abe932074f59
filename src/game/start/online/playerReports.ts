import type { ReportHooks } from '../../../ui/hud/services';
import type { PlayerReport } from '../../session/api/records';

export function createReportHooks(reporterCharacterId: number): ReportHooks {
  // Offline play has this file too, and must not fetch the realm's client with it.
  const send = async (report: Omit<PlayerReport, 'reporterCharacterId'>) =>
    (await import('./api')).api.reportPlayer({ reporterCharacterId, ...report });
  return {
    submit: (targetPid, reason, details) => send({ targetPid, reason, details }),
    submitByName: (targetCharacterName, reason, details) => send({ targetCharacterName, reason, details }),
  };
}
