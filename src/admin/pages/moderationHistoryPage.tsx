import { useState } from 'preact/hooks';
import { AccountLink, AdminSection, Pager } from '../kit/parts';
import { useAdminData, withQuery } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import type { HistoryEntry } from '../panels/accountRecords';
import { HistoryItem } from '../panels/ModerationHistoryList';

export default function ModerationHistoryPage() {
  const [page, setPage] = useState(1);
  const path = withQuery('/admin/api/moderation/history', { page });
  const { data, failed } = useAdminData<{ rows: HistoryEntry[]; total: number; page: number; limit: number }>(path);
  return (
    <AdminSection title={lookupAdminText('moderationHistory.title')} hint={lookupAdminText('moderationHistory.hint')}>
      {data && <Pager {...data} onPage={setPage} />}
      {failed && <p>{lookupAdminText('moderationHistory.loadFailed')}</p>}
      {data?.rows.length === 0 && <p class="hint">{lookupAdminText('moderationHistory.empty')}</p>}
      <ul class="history">
        {data?.rows.map((entry) => (
          <li key={entry.id}>
            {entry.accountId && <AccountLink accountId={entry.accountId}>{entry.username}</AccountLink>}{' '}
            <HistoryItem entry={entry} />
          </li>
        ))}
      </ul>
    </AdminSection>
  );
}
