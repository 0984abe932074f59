import { useEffect, useState } from 'preact/hooks';
import { AccountLink, AdminSection, Pager } from '../kit/parts';
import { showFailure } from '../kit/submit';
import { useAdminData, withQuery } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { adminPicture } from '../session/adminApi';
import { formatDateTime } from '../session/format';

interface BugReport {
  id: number;
  accountId: number;
  username: string;
  createdAt: string;
  description: string;
  meta: Record<string, unknown> | null;
  hasScreenshot: boolean;
}

function Screenshot({ id }: { id: number }) {
  const [address, setAddress] = useState<string | null>(null);
  useEffect(() => () => (address ? URL.revokeObjectURL(address) : undefined), [address]);
  if (address) return <img src={address} alt={lookupAdminText('bugReports.picture')} />;
  return (
    <button
      type="button"
      onClick={() => adminPicture(`/admin/api/bug-reports/${id}/screenshot`).then(setAddress, showFailure)}
    >
      {lookupAdminText('bugReports.showPicture')}
    </button>
  );
}

export default function BugReportsPage() {
  const [page, setPage] = useState(1);
  const { data, failed } = useAdminData<{ rows: BugReport[]; total: number; page: number; limit: number }>(
    withQuery('/admin/api/bug-reports', { page }),
  );
  return (
    <AdminSection title={lookupAdminText('bugReports.title')}>
      {data && <Pager {...data} onPage={setPage} />}
      {failed && <p>{lookupAdminText('bugReports.loadFailed')}</p>}
      {data?.rows.length === 0 && <p class="hint">{lookupAdminText('bugReports.empty')}</p>}
      <ul class="history">
        {data?.rows.map(({ id, accountId, username, createdAt, description, meta, hasScreenshot }) => (
          <li key={id}>
            <AccountLink accountId={accountId}>{username}</AccountLink>{' '}
            <time dateTime={createdAt}>{formatDateTime(createdAt)}</time>
            <p class="quoted">{description}</p>
            {hasScreenshot && <Screenshot id={id} />}
            {meta && (
              <details>
                <summary>{lookupAdminText('bugReports.diagnostics')}</summary>
                <pre>{JSON.stringify(meta, null, 2)}</pre>
              </details>
            )}
          </li>
        ))}
      </ul>
    </AdminSection>
  );
}
