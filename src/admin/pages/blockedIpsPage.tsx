import { useState } from 'preact/hooks';
import { blockIpAction } from '../actions/accountActions';
import { AdminSection, DataTable, IpLink, Pager } from '../kit/parts';
import { submitTo } from '../kit/submit';
import { useAdminData, withQuery } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { IpBlockDialog } from '../panels/IpBlockDialog';
import { adminSession } from '../session/adminSession';
import { formatDateTime } from '../session/format';

interface BlockRow {
  ip: string;
  createdAt: string;
  adminUsername: string | null;
  reason: string;
  expiresAt: string | null;
}

/** Asks for the reason and the end, and blocks. */
export function useIpBlocking(refresh: () => unknown) {
  const [asked, setAsked] = useState<string | null>(null);
  const [submitting, setSubmitting] = useState(false);
  const submit = submitTo(refresh);
  async function confirm(ip: string, reason: string, expiry: string): Promise<void> {
    setSubmitting(true);
    if (await submit(blockIpAction(ip, lookupAdminText('blockedIps.add'), expiry, reason))) setAsked(null);
    setSubmitting(false);
  }
  const dialog = asked !== null && (
    <IpBlockDialog
      key={asked}
      ip={asked}
      submitting={submitting}
      onConfirm={(reason, expiry) => void confirm(asked, reason, expiry)}
      onCancel={() => setAsked(null)}
    />
  );
  const unblock = (ip: string) => submit({ endpoint: '/admin/api/blocked-ips/remove', body: { ip } });
  return { ask: setAsked, dialog, unblock };
}

export default function BlockedIpsPage() {
  const [page, setPage] = useState(1);
  const [entry, setEntry] = useState('');
  const { data, failed, reload } = useAdminData<{ rows: BlockRow[]; total: number; page: number; limit: number }>(
    withQuery('/admin/api/blocked-ips', { page }),
  );
  const { ask, dialog, unblock } = useIpBlocking(reload);
  const mayAct = adminSession.can('moderation.act');
  return (
    <AdminSection title={lookupAdminText('blockedIps.title')} hint={lookupAdminText('blockedIps.hint')}>
      {mayAct && (
        <form
          class="toolbar"
          onSubmit={(event) => {
            event.preventDefault();
            if (entry.trim()) ask(entry.trim());
          }}
        >
          <input
            value={entry}
            placeholder={lookupAdminText('blockedIps.colIp')}
            aria-label={lookupAdminText('blockedIps.colIp')}
            onInput={({ currentTarget }) => setEntry(currentTarget.value)}
          />
          <button type="submit">{lookupAdminText('blockedIps.add')}</button>
        </form>
      )}
      {failed && <p>{lookupAdminText('blockedIps.loadFailed')}</p>}
      {mayAct && data && data.total > 0 && <p class="hint">{lookupAdminText('effect.unblock')}</p>}
      {data?.total === 0 && <p class="hint">{lookupAdminText('blockedIps.empty')}</p>}
      {data && data.total > 0 && (
        <>
          <DataTable
            rows={data.rows}
            keyOf={({ ip }) => ip}
            columns={[
              { label: lookupAdminText('blockedIps.colIp'), cell: ({ ip }) => <IpLink ip={ip} /> },
              {
                label: lookupAdminText('dialog.reason'),
                cell: ({ reason }) => reason || lookupAdminText('common.emptyValue'),
              },
              {
                label: lookupAdminText('blockedIps.colBy'),
                cell: ({ adminUsername }) => adminUsername ?? lookupAdminText('common.unknown'),
              },
              { label: lookupAdminText('characters.colCreated'), cell: ({ createdAt }) => formatDateTime(createdAt) },
              {
                label: lookupAdminText('blockedIps.expiresLabel'),
                cell: ({ expiresAt }) =>
                  expiresAt ? formatDateTime(expiresAt) : lookupAdminText('blockedIps.expiresForever'),
              },
              {
                label: lookupAdminText('characters.colTools'),
                cell: ({ ip }) =>
                  mayAct && (
                    <button type="button" onClick={() => unblock(ip)}>
                      {lookupAdminText('blockedIps.unblock')}
                    </button>
                  ),
              },
            ]}
          />
          <Pager {...data} layout="footer" onPage={setPage} />
        </>
      )}
      {dialog}
    </AdminSection>
  );
}
