import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { AccountLink, AdminSection, type BadgeVariant, StatusBadge } from '../kit/parts';
import { withQuery } from '../kit/useAdminData';
import { type AdminTextKey, adminFormatLocale, lookupAdminText } from '../language/adminText';
import { adminGet } from '../session/adminApi';
import { adminSession } from '../session/adminSession';
import { formatDateTime, formatInteger } from '../session/format';

const DAYS = 30;
const LIMIT = 50;

interface UnstuckArea {
  id: string;
  kind: string;
  instanceId: string;
  slot: number | null;
}

interface Place {
  localX: number;
  localY: number;
  localZ: number;
  x: number;
  y: number;
  z: number;
}

interface UnstuckAnswer {
  days: number;
  reports: {
    id: number;
    createdAt: string;
    accountId: number;
    name: string;
    outcome: string;
    reason: string;
    area: UnstuckArea;
    place: Place;
  }[];
  hotspots: { count: number; lastAt: string; area: UnstuckArea; place: Place }[];
}

function outcomeBadge(outcome: string): [BadgeVariant, AdminTextKey] {
  if (outcome === 'completed') return ['success', 'unstuckReports.outcome.completed'];
  return outcome === 'cancelled'
    ? ['warn', 'unstuckReports.outcome.cancelled']
    : ['bad', 'unstuckReports.outcome.failed'];
}

const kindText = (kind: string): string =>
  lookupAdminText(
    kind === 'overworld' || kind === 'dungeon' || kind === 'delve' ? `location.kind.${kind}` : 'location.kind.rift',
  );

function areaText({ id, kind, instanceId, slot }: UnstuckArea): string {
  return [
    lookupAdminText('unstuckReports.areaId', { value: id }),
    lookupAdminText('location.type', { value: kindText(kind) }),
    ...(instanceId ? [lookupAdminText('location.instance', { value: instanceId })] : []),
    ...(slot === null ? [] : [lookupAdminText('location.slot', { value: formatInteger(slot) })]),
  ].join(' · ');
}

function placeText({ localX, localY, localZ, x, y, z }: Place): string {
  const form = { maximumFractionDigits: 1, useGrouping: false };
  const at = (value: number) => value.toLocaleString(adminFormatLocale(), form);
  const local = lookupAdminText('unstuckReports.localCoordinates', { x: at(localX), y: at(localY), z: at(localZ) });
  return `${local} · ${lookupAdminText('unstuckReports.worldCoordinates', { x: at(x), y: at(y), z: at(z) })}`;
}

export default function UnstuckReportsPage() {
  const [answer, setAnswer] = useState<UnstuckAnswer | null>(null);
  const [state, setState] = useState({ failed: false, loadingMore: false, moreFailed: false });
  const [mayHaveMore, setMayHaveMore] = useState(false);
  const requests = useRef(0);

  const load = useCallback(async (beforeId?: number) => {
    const request = ++requests.current;
    if (beforeId === undefined) setAnswer(null);
    setState((before) =>
      beforeId === undefined ? { ...before, failed: false } : { ...before, loadingMore: true, moreFailed: false },
    );
    try {
      const got = await adminGet<UnstuckAnswer>(
        withQuery('/admin/api/unstuck-reports', { days: DAYS, limit: LIMIT, beforeId }),
      );
      if (request !== requests.current) return;
      setAnswer((before) =>
        before && beforeId !== undefined
          ? { ...got, reports: [...before.reports, ...got.reports], hotspots: before.hotspots }
          : got,
      );
      setMayHaveMore(got.reports.length === LIMIT);
      setState({ failed: false, loadingMore: false, moreFailed: false });
    } catch (error) {
      if (request !== requests.current || adminSession.handleAuthFailure(error)) return;
      setState((before) => ({
        loadingMore: false,
        failed: beforeId === undefined || before.failed,
        moreFailed: beforeId !== undefined,
      }));
    }
  }, []);
  useEffect(() => {
    void load();
    return () => {
      requests.current++;
    };
  }, [load]);

  const last = answer?.reports.at(-1);
  return (
    <>
      <p class="hint">{lookupAdminText('unstuckReports.description', { days: formatInteger(answer?.days ?? DAYS) })}</p>
      {state.failed ? (
        <AdminSection>
          <p>{lookupAdminText('unstuckReports.loadFailed')}</p>
          <button type="button" onClick={() => load()}>
            {lookupAdminText('unstuckReports.retry')}
          </button>
        </AdminSection>
      ) : !answer ? (
        <AdminSection>{lookupAdminText('unstuckReports.loading')}</AdminSection>
      ) : (
        <>
          <AdminSection title={lookupAdminText('unstuckReports.hotspots')}>
            {answer.hotspots.length === 0 && <p class="hint">{lookupAdminText('unstuckReports.empty')}</p>}
            <ol class="history">
              {answer.hotspots.map(({ count, lastAt, area, place }) => (
                <li key={`${area.id} ${place.localX} ${place.localZ}`}>
                  <StatusBadge variant="warn">{formatInteger(count)}</StatusBadge> {areaText(area)}
                  <p>{placeText(place)}</p>
                  <time dateTime={lastAt}>{formatDateTime(lastAt)}</time>
                </li>
              ))}
            </ol>
          </AdminSection>
          <AdminSection title={lookupAdminText('unstuckReports.reports')}>
            <ul class="history">
              {answer.reports.map(({ id, createdAt, accountId, name, outcome, reason, area, place }) => {
                const [variant, key] = outcomeBadge(outcome);
                return (
                  <li key={id}>
                    <StatusBadge variant={variant}>{lookupAdminText(key)}</StatusBadge>{' '}
                    <AccountLink accountId={accountId}>{name}</AccountLink>{' '}
                    <time dateTime={createdAt}>{formatDateTime(createdAt)}</time> {reason && <small>{reason}</small>}
                    <p>{areaText(area)}</p>
                    <p>{placeText(place)}</p>
                  </li>
                );
              })}
            </ul>
            {state.moreFailed && <p>{lookupAdminText('unstuckReports.moreFailed')}</p>}
            {last && mayHaveMore && (
              <button type="button" disabled={state.loadingMore} onClick={() => load(last.id)}>
                {lookupAdminText('unstuckReports.more')}
              </button>
            )}
          </AdminSection>
        </>
      )}
    </>
  );
}
