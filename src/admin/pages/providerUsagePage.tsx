import { AdminSection, DataTable } from '../kit/parts';
import { statsRefreshMs, useAdminData } from '../kit/useAdminData';
import { type AdminTextKey, lookupAdminText } from '../language/adminText';
import { formatInteger, formatPercent } from '../session/format';

interface Cache {
  labelKey: AdminTextKey;
  entries: number;
  maxEntries: number | null;
  hits: number;
  misses: number;
  staleRefreshes: number;
  stores: number;
  failures: number;
  evictions: number;
}

interface ProviderUsage {
  windows: { key: string; labelKey: AdminTextKey }[];
  metrics: { labelKey: AdminTextKey; counts: Record<string, number> }[];
  caches: Cache[];
}

function entriesText({ entries, maxEntries }: Cache): string {
  if (maxEntries === null) return formatInteger(entries);
  return lookupAdminText('usage.cacheEntriesOfMax', {
    entries: formatInteger(entries),
    max: formatInteger(maxEntries),
  });
}

const hitRate = ({ hits, misses }: Cache): string =>
  hits + misses <= 0 ? lookupAdminText('usage.notAvailable') : formatPercent(hits / (hits + misses));

export function ProviderUsageTables({ usage }: { usage: ProviderUsage }) {
  const count = (key: AdminTextKey, of: (cache: Cache) => number) => ({
    label: lookupAdminText(key),
    numeric: true,
    cell: (cache: Cache) => formatInteger(of(cache)),
  });
  return (
    <>
      <h3>{lookupAdminText('usage.requestsTitle')}</h3>
      <DataTable
        rows={usage.metrics}
        keyOf={({ labelKey }) => labelKey}
        columns={[
          { label: lookupAdminText('usage.colMetric'), cell: ({ labelKey }) => lookupAdminText(labelKey) },
          ...usage.windows.map(({ key, labelKey }) => ({
            label: lookupAdminText(labelKey),
            numeric: true,
            cell: ({ counts }: ProviderUsage['metrics'][number]) => formatInteger(counts[key] ?? 0),
          })),
        ]}
      />
      <h3>{lookupAdminText('usage.cacheTitle')}</h3>
      <DataTable
        rows={usage.caches}
        keyOf={({ labelKey }) => labelKey}
        columns={[
          { label: lookupAdminText('usage.cacheColCache'), cell: ({ labelKey }) => lookupAdminText(labelKey) },
          { label: lookupAdminText('usage.cacheColEntries'), numeric: true, cell: entriesText },
          { label: lookupAdminText('usage.cacheColHitRate'), numeric: true, cell: hitRate },
          count('usage.cacheColHits', ({ hits }) => hits),
          count('usage.cacheColMisses', ({ misses }) => misses),
          count('usage.cacheColStale', ({ staleRefreshes }) => staleRefreshes),
          count('usage.cacheColStores', ({ stores }) => stores),
          count('usage.cacheColFailures', ({ failures }) => failures),
          count('usage.cacheColEvictions', ({ evictions }) => evictions),
        ]}
      />
    </>
  );
}

export default function ProviderUsagePage() {
  const { data, failed } = useAdminData<{ usage: ProviderUsage }>('/admin/api/provider-usage', statsRefreshMs);
  return (
    <AdminSection title={lookupAdminText('usage.title')} hint={lookupAdminText('usage.refreshHint')}>
      {failed ? <p>{lookupAdminText('usage.loadFailed')}</p> : data && <ProviderUsageTables usage={data.usage} />}
    </AdminSection>
  );
}
