import { chatActionLabel } from '../kit/labels';
import { AdminSection, DataTable } from '../kit/parts';
import type { Submit } from '../kit/submit';
import { lookupAdminText } from '../language/adminText';
import { formatDateTime, formatDurationShort } from '../session/format';
import type { AccountRecord, ChatRecord } from './accountRecords';
import { ChatModerationPanel } from './ChatModerationPanel';

interface ChatIncidentsSectionProps {
  account: AccountRecord;
  chat: ChatRecord;
  onSubmit: Submit;
}

export function ChatIncidentsSection({ account, chat, onSubmit }: ChatIncidentsSectionProps) {
  return (
    <AdminSection title={lookupAdminText('chatMod.title')}>
      <ChatModerationPanel target={{ ...account, ...chat }} onSubmit={onSubmit} />
      <h3>{lookupAdminText('chatMod.recentIncidents')}</h3>
      {chat.violations.length === 0 ? (
        <p class="hint">{lookupAdminText('chatMod.noIncidents')}</p>
      ) : (
        <DataTable
          rows={chat.violations}
          keyOf={({ id }) => id}
          columns={[
            { label: lookupAdminText('report.colTime'), cell: ({ createdAt }) => formatDateTime(createdAt) },
            { label: lookupAdminText('report.colChannel'), cell: ({ channel }) => channel },
            { label: lookupAdminText('chatMod.colWord'), cell: ({ term }) => term },
            {
              label: lookupAdminText('dialog.action'),
              cell: ({ action, muteSeconds }) =>
                chatActionLabel(action) + (muteSeconds > 0 ? ` (${formatDurationShort(muteSeconds)})` : ''),
            },
            { label: lookupAdminText('report.colMessage'), cell: ({ message }) => message },
          ]}
        />
      )}
    </AdminSection>
  );
}
