// An account's characters, and what others have said of them.
import { forceRenameAction } from '../actions/characterActions';
import { row } from '../actions/pendingAction';
import { ConfirmActionDialog } from '../kit/ConfirmActionDialog';
import { classLabel, reportReasonLabel } from '../kit/labels';
import { AccountLink, AdminSection, DataTable, lastPlayedCell, StatusBadge } from '../kit/parts';
import type { Submit } from '../kit/submit';
import { lookupAdminText } from '../language/adminText';
import { adminSession } from '../session/adminSession';
import { formatDateTime } from '../session/format';
import type { AccountDetail } from './accountRecords';
import { carryOut, useChoice } from './useChoice';

interface AccountPeopleProps {
  detail: AccountDetail;
  onSubmit: Submit;
}

export function AccountCharacters({ detail, onSubmit }: AccountPeopleProps) {
  const { choice, choose, clear } = useChoice<{ id: number; name: string }>(detail.account.id);
  const mayRename = adminSession.can('moderation.act') && !detail.account.isAdmin;
  if (detail.characters.length === 0)
    return (
      <AdminSection title={lookupAdminText('detail.characters')}>
        <p class="hint">{lookupAdminText('characters.empty')}</p>
      </AdminSection>
    );
  return (
    <AdminSection title={lookupAdminText('detail.characters')}>
      <DataTable
        rows={detail.characters}
        keyOf={({ id }) => id}
        columns={[
          { label: lookupAdminText('characters.colName'), cell: ({ name }) => name },
          { label: lookupAdminText('characters.colClass'), cell: (character) => classLabel(character.class) },
          { label: lookupAdminText('characters.colLevel'), numeric: true, cell: ({ level }) => level },
          {
            label: lookupAdminText('characters.colLastPlayed'),
            cell: lastPlayedCell,
          },
          {
            label: lookupAdminText('characters.colTools'),
            cell: ({ id, name, mustRename }) =>
              mustRename ? (
                <StatusBadge variant="warn">{lookupAdminText('detail.mustRename')}</StatusBadge>
              ) : (
                mayRename && (
                  <button type="button" onClick={() => choose({ id, name })}>
                    {lookupAdminText('dialog.confirmForceRename')}
                  </button>
                )
              ),
          },
        ]}
      />
      {choice && (
        <ConfirmActionDialog
          key={choice.id}
          title={lookupAdminText('dialog.confirmForceRename')}
          rows={[row('dialog.character', choice.name)]}
          effect="effect.forceRename"
          onConfirm={async ({ reason }) => {
            if (await carryOut(forceRenameAction(choice.id, choice.name, reason), onSubmit)) clear();
          }}
          onCancel={clear}
        />
      )}
    </AdminSection>
  );
}

export function AccountReports({ detail, onSubmit }: AccountPeopleProps) {
  const { choice, choose, clear } = useChoice<number>(detail.account.id);
  const mayAct = adminSession.can('moderation.act');
  return (
    <AdminSection title={lookupAdminText('report.title')}>
      {detail.reports.length === 0 && <p class="hint">{lookupAdminText('report.none')}</p>}
      <ul class="history">
        {detail.reports.map((report) => (
          <li key={report.id}>
            <StatusBadge variant={report.closedAt ? undefined : 'warn'} size="medium">
              {reportReasonLabel(report.reason)}
            </StatusBadge>{' '}
            {lookupAdminText('report.about', { name: report.targetName })}{' '}
            <AccountLink accountId={report.reporterAccountId}>{report.reporterName}</AccountLink>{' '}
            <time dateTime={report.createdAt}>{formatDateTime(report.createdAt)}</time>{' '}
            {report.details && <p class="quoted">{report.details}</p>}
            {report.closedAt ? (
              <small>
                {lookupAdminText('report.closed', {
                  name: report.closedBy ?? lookupAdminText('common.unknown'),
                  note: report.closingNote ?? '',
                })}
              </small>
            ) : (
              mayAct && (
                <button type="button" onClick={() => choose(report.id)}>
                  {lookupAdminText('report.close')}
                </button>
              )
            )}
          </li>
        ))}
      </ul>
      {choice && (
        <ConfirmActionDialog
          key={choice}
          title={lookupAdminText('report.close')}
          effect="effect.closeReport"
          onConfirm={async ({ reason }) => {
            const endpoint = `/admin/api/moderation/reports/${choice}/close`;
            if (await onSubmit({ endpoint, body: { reason } })) clear();
          }}
          onCancel={clear}
        />
      )}
    </AdminSection>
  );
}
