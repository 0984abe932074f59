import { useEffect, useRef, useState } from 'preact/hooks';
import { DataTable, Field } from '../kit/parts';
import { useAdminData, withQuery } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { formatDateTime, formatInteger } from '../session/format';
import { describeRewardEvent, type RewardEvent } from './rewardEvents';

interface RewardsAnswer {
  day: string;
  rows: RewardEvent[];
  total: number;
  truncated: boolean;
}

const EVENTS = 100;
const DAY_MS = 86_400_000;

const shiftDay = (day: string, days: number): string =>
  new Date(Date.parse(day) + days * DAY_MS).toISOString().slice(0, 10);

export function RewardsLogPanel({ accountId }: { accountId: number }) {
  const [day, setDay] = useState('');
  /** The realm's own today, whatever the browser thinks. */
  const today = useRef('');
  const path = withQuery(`/admin/api/accounts/${accountId}/daily-rewards-events`, {
    limit: EVENTS,
    day: day || undefined,
  });
  const { data, failed, loading, reload } = useAdminData<RewardsAnswer>(path);
  useEffect(() => {
    if (data) today.current ||= data.day;
  }, [data]);
  const goTo = (days: number) => {
    const base = today.current || data?.day;
    if (!base) return;
    const wanted = shiftDay(base, days);
    if (wanted === day) void reload();
    else setDay(wanted);
  };

  return (
    <>
      <div class="toolbar">
        <Field label={lookupAdminText('accountRewards.date')}>
          {(id) => (
            <input
              id={id}
              type="date"
              value={day || data?.day || ''}
              onChange={({ currentTarget }) => setDay(currentTarget.value)}
            />
          )}
        </Field>
        <button type="button" disabled={loading} onClick={() => goTo(0)}>
          {lookupAdminText('accountRewards.today')}
        </button>
        <button type="button" disabled={loading} onClick={() => goTo(-1)}>
          {lookupAdminText('accountRewards.yesterday')}
        </button>
      </div>
      {loading && !data ? (
        <p>{lookupAdminText('accountRewards.loading')}</p>
      ) : failed || !data ? (
        <p>{lookupAdminText('accountRewards.loadFailed')}</p>
      ) : data.rows.length === 0 ? (
        <p class="hint">{lookupAdminText('accountRewards.empty')}</p>
      ) : (
        <>
          <p>
            {lookupAdminText('accountRewards.summary', {
              events: formatInteger(data.total),
              points: formatInteger(data.rows[0].totalPoints),
            })}
          </p>
          {data.truncated && (
            <p>{lookupAdminText('accountRewards.truncated', { shown: data.rows.length, total: data.total })}</p>
          )}
          {loading && <p>{lookupAdminText('accountRewards.loading')}</p>}
          <DataTable
            rows={data.rows}
            keyOf={({ id }) => id}
            columns={[
              {
                label: lookupAdminText('accountRewards.colTimestamp'),
                cell: ({ createdAt }) => <time dateTime={createdAt}>{formatDateTime(createdAt)}</time>,
              },
              {
                label: lookupAdminText('accountRewards.colPoints'),
                numeric: true,
                cell: ({ points }) => `+${formatInteger(points)}`,
              },
              {
                label: lookupAdminText('accountRewards.colTotal'),
                numeric: true,
                cell: ({ totalPoints }) => formatInteger(totalPoints),
              },
              {
                label: lookupAdminText('accountRewards.colAction'),
                cell: (event) => {
                  const { action, details } = describeRewardEvent(event);
                  return (
                    <>
                      {action}
                      {details.length > 0 && <small>{details.join(' · ')}</small>}
                    </>
                  );
                },
              },
            ]}
          />
        </>
      )}
    </>
  );
}
