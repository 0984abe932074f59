import { AccountBadges, AccountLink, AdminSection, DataTable, StatusBadge } from '../kit/parts';
import { statsRefreshMs, useAdminData } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { formatDecimal } from '../session/format';

interface Suspect {
  accountId: number;
  characterId: number;
  name: string;
  online: boolean;
  signals: { id: string; label: string; value: number; threshold: number; passed: boolean }[];
}

export default function SuspiciousPlayersPage() {
  const { data, failed } = useAdminData<{ players: Suspect[] }>('/admin/api/suspicious-players', statsRefreshMs);
  return (
    <AdminSection title={lookupAdminText('suspicious.title')} hint={lookupAdminText('suspicious.hint')}>
      {failed && <p>{lookupAdminText('suspicious.loadFailed')}</p>}
      {data?.players.length === 0 && <p class="hint">{lookupAdminText('suspicious.empty')}</p>}
      {data && data.players.length > 0 && (
        <DataTable
          rows={data.players}
          keyOf={({ characterId }) => characterId}
          columns={[
            {
              label: lookupAdminText('online.colCharacter'),
              cell: ({ accountId, name, online }) => (
                <>
                  <AccountLink accountId={accountId}>{name}</AccountLink> <AccountBadges online={online} />
                </>
              ),
            },
            {
              label: lookupAdminText('suspicious.colSignals'),
              cell: ({ signals }) =>
                signals.map(({ id, label, value, threshold, passed }) => (
                  <div key={id}>
                    <StatusBadge variant={passed ? 'bad' : undefined}>{formatDecimal(value, 1)}</StatusBadge> {label}{' '}
                    <small>{lookupAdminText('suspicious.threshold', { value: formatDecimal(threshold) })}</small>
                  </div>
                )),
            },
          ]}
        />
      )}
    </AdminSection>
  );
}
