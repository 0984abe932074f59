import { historyBadge } from '../kit/labels';
import { AdminSection, StatusBadge } from '../kit/parts';
import { lookupAdminText } from '../language/adminText';
import { formatDateTime } from '../session/format';
import type { HistoryEntry } from './accountRecords';

export function HistoryItem({ entry }: { entry: HistoryEntry }) {
  const { action, adminUsername, createdAt, reason, expiresAt, subject } = entry;
  const { variant, text } = historyBadge(action);
  const name = adminUsername ?? lookupAdminText('common.unknown');
  return (
    <>
      <StatusBadge variant={variant} size="medium">
        {text}
      </StatusBadge>{' '}
      {lookupAdminText('moderationHistory.by', { name })} <time dateTime={createdAt}>{formatDateTime(createdAt)}</time>
      {subject && <b> {subject}</b>}
      <p>{reason || lookupAdminText('moderationHistory.noReason')}</p>
      {expiresAt && <small>{lookupAdminText('moderationHistory.expires', { value: formatDateTime(expiresAt) })}</small>}
    </>
  );
}

export function ModerationHistoryList({ entries }: { entries: readonly HistoryEntry[] }) {
  return (
    <AdminSection
      title={lookupAdminText('moderationHistory.title')}
      hint={lookupAdminText('moderationHistory.latestHint')}
    >
      {entries.length === 0 && <p class="hint">{lookupAdminText('moderationHistory.empty')}</p>}
      <ul class="history">
        {entries.map((entry) => (
          <li key={entry.id}>
            <HistoryItem entry={entry} />
          </li>
        ))}
      </ul>
    </AdminSection>
  );
}
