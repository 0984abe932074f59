// All that is known of an account, and all that can be done about it: for the dialog and for the queue.
import { AdminSection } from '../kit/parts';
import { submitTo } from '../kit/submit';
import { useAdminData } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { adminSession } from '../session/adminSession';
import { formatDateTime } from '../session/format';
import { AccountFlairPanel } from './AccountFlairPanel';
import { AccountIpBansSection } from './AccountIpBansSection';
import { AccountCharacters, AccountReports } from './AccountPeople';
import { AccountStandingPanel } from './AccountStandingPanel';
import { AddNotePanel } from './AddNotePanel';
import type { AccountDetail } from './accountRecords';
import { ChatIncidentsSection } from './ChatIncidentsSection';
import { CheaterMarkPanel } from './CheaterMarkPanel';
import { ModerationHistoryList } from './ModerationHistoryList';
import { RewardsLogPanel } from './RewardsLogPanel';

interface AccountPanelsProps {
  accountId: number;
  titleId: string;
  onChange?: () => unknown;
}

export function AccountPanels({ accountId, titleId, onChange }: AccountPanelsProps) {
  const { data: detail, failed, reload } = useAdminData<AccountDetail>(`/admin/api/accounts/${accountId}`);
  if (!detail) return <p id={titleId}>{lookupAdminText(failed ? 'detail.loadFailed' : 'detail.loading')}</p>;
  const submit = submitTo(async () => {
    await reload();
    await onChange?.();
  });
  const { account, chat } = detail;
  const mayAct = adminSession.can('moderation.act');
  return (
    <>
      <h2 id={titleId}>
        {account.username} <small>#{account.id}</small>
      </h2>
      <p class="hint">
        {lookupAdminText('detail.since', {
          created: formatDateTime(account.createdAt),
          login: formatDateTime(account.lastLogin),
        })}
      </p>
      <AccountStandingPanel account={account} onSubmit={submit} />
      <AccountReports detail={detail} onSubmit={submit} />
      <ChatIncidentsSection account={account} chat={chat} onSubmit={submit} />
      <AccountCharacters detail={detail} onSubmit={submit} />
      {adminSession.mayChange(account) && (
        <AdminSection title={lookupAdminText('detail.marks')}>
          <CheaterMarkPanel target={account} onSubmit={submit} />
          <AccountFlairPanel target={account} onSubmit={submit} />
        </AdminSection>
      )}
      {adminSession.can('ip.view') && (
        <AccountIpBansSection
          detail={detail}
          onBan={submit}
          onUnblock={(ip) => submit({ endpoint: '/admin/api/blocked-ips/remove', body: { ip } })}
        />
      )}
      <AdminSection title={lookupAdminText('accountRewards.title')}>
        <RewardsLogPanel key={accountId} accountId={accountId} />
      </AdminSection>
      {mayAct && <AddNotePanel accountId={accountId} onSubmit={submit} />}
      <ModerationHistoryList entries={detail.history} />
    </>
  );
}
