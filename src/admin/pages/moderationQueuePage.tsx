import { useEffect, useRef, useState } from 'preact/hooks';
import { reportReasonLabel } from '../kit/labels';
import { AccountBadges, AdminSection, DataTable } from '../kit/parts';
import { useAdminData } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { AccountPanels } from '../panels/AccountPanels';
import { formatInteger, formatRelativeTime } from '../session/format';

interface QueueRow {
  accountId: number;
  username: string;
  isAdmin: boolean;
  online: boolean;
  characterNames: string[];
  openReports: number;
  latestReason: string;
  latestReportAt: string;
  status: string;
  suspendedUntil: string | null;
}

export function QueueAccountPanel({ accountId, onQueueRefresh }: { accountId: number; onQueueRefresh: () => unknown }) {
  const panel = useRef<HTMLElement>(null);
  // Below a long queue nobody would see it open.
  useEffect(() => panel.current?.scrollIntoView({ block: 'nearest' }), []);
  return (
    <section ref={panel} class="card queue-account" aria-labelledby="queue-account-title">
      <AccountPanels accountId={accountId} titleId="queue-account-title" onChange={onQueueRefresh} />
    </section>
  );
}

export default function ModerationQueuePage() {
  const { data, failed, reload } = useAdminData<{ rows: QueueRow[] }>('/admin/api/moderation/queue');
  const [chosen, setChosen] = useState<number | null>(null);
  const rows = data?.rows ?? [];
  return (
    <>
      <AdminSection title={lookupAdminText('moderation.queueTitle')} hint={lookupAdminText('moderation.queueHint')}>
        {failed ? (
          <p>{lookupAdminText('moderation.loadFailed')}</p>
        ) : rows.length === 0 ? (
          <p class="hint">{lookupAdminText('moderation.empty')}</p>
        ) : (
          <DataTable
            rows={rows}
            keyOf={({ accountId }) => accountId}
            onChoose={({ accountId }) => setChosen(accountId)}
            columns={[
              {
                label: lookupAdminText('moderation.colAccount'),
                cell: ({ username, isAdmin, online }) => (
                  <>
                    <button type="button" class="link">
                      {username}
                    </button>{' '}
                    <AccountBadges isAdmin={isAdmin} online={online} />
                  </>
                ),
              },
              {
                label: lookupAdminText('moderation.colCharacters'),
                cell: ({ characterNames }) => characterNames.join(', ') || lookupAdminText('common.emptyValue'),
              },
              {
                label: lookupAdminText('moderation.colOpenReports'),
                numeric: true,
                cell: ({ openReports }) => formatInteger(openReports),
              },
              {
                label: lookupAdminText('moderation.colLatestReason'),
                cell: ({ latestReason }) => reportReasonLabel(latestReason),
              },
              {
                label: lookupAdminText('moderation.colLatest'),
                cell: ({ latestReportAt }) => formatRelativeTime(latestReportAt),
              },
              {
                label: lookupAdminText('moderation.colStatus'),
                cell: ({ status, suspendedUntil }) => <AccountBadges status={status} suspendedUntil={suspendedUntil} />,
              },
            ]}
          />
        )}
      </AdminSection>
      {chosen !== null && <QueueAccountPanel key={chosen} accountId={chosen} onQueueRefresh={reload} />}
    </>
  );
}
