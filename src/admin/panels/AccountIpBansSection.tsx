import type { ComponentProps } from 'preact';
import { blockIpAction } from '../actions/accountActions';
import { addressRow, type PendingAdminAction, row } from '../actions/pendingAction';
import { ConfirmActionDialog } from '../kit/ConfirmActionDialog';
import { AdminSection, IpLink, StatusBadge } from '../kit/parts';
import { type AdminTextKey, lookupAdminText } from '../language/adminText';
import { type AccountDetail, knownIpRows } from './accountRecords';
import { useAccountsAt } from './useAccountsAt';
import { useChoice } from './useChoice';

interface BanChoice {
  ip: string;
  duration: string;
  label: string;
}

const DURATIONS: [duration: string, label: AdminTextKey][] = [
  ['1d', 'blockedIps.ban24h'],
  ['30d', 'blockedIps.ban30d'],
  ['', 'blockedIps.banForever'],
];

interface AccountIpBansSectionProps {
  detail: AccountDetail;
  onBan: (action: PendingAdminAction) => Promise<boolean>;
  onUnblock: (ip: string) => void;
}

export function AccountIpBansSection({ detail, onBan, onUnblock }: AccountIpBansSectionProps) {
  const { id, isAdmin } = detail.account;
  const { choice, choose, clear } = useChoice<BanChoice>(id);
  const rows = knownIpRows(detail);
  return (
    <AdminSection title={lookupAdminText('blockedIps.accountSectionTitle')}>
      {rows.length === 0 && <p class="hint">{lookupAdminText('blockedIps.noKnownIps')}</p>}
      {rows.some(({ blocked }) => blocked) && <p class="hint">{lookupAdminText('effect.unblock')}</p>}
      <ul class="rows">
        {rows.map(({ ip, isLast, blocked }) => (
          <li key={ip}>
            <IpLink ip={ip} />
            {isLast && <small>{lookupAdminText('blockedIps.lastIp')}</small>}
            {blocked && <StatusBadge variant="bad">{lookupAdminText('blockedIps.blockedBadge')}</StatusBadge>}
            {blocked ? (
              <button type="button" onClick={() => onUnblock(ip)}>
                {lookupAdminText('blockedIps.unblock')}
              </button>
            ) : isAdmin ? (
              <small>{lookupAdminText('blockedIps.adminProtected')}</small>
            ) : (
              DURATIONS.map(([duration, key]) => (
                <button key={key} type="button" onClick={() => choose({ ip, duration, label: lookupAdminText(key) })}>
                  {lookupAdminText(key)}
                </button>
              ))
            )}
          </li>
        ))}
      </ul>
      {choice && (
        <IpBanDialog
          key={`${choice.ip} ${choice.duration}`}
          {...choice}
          onConfirm={async ({ reason }) => {
            if (await onBan(blockIpAction(choice.ip, choice.label, choice.duration, reason))) clear();
          }}
          onCancel={clear}
        />
      )}
    </AdminSection>
  );
}

type IpBanDialogProps = Pick<BanChoice, 'ip' | 'label'> &
  Pick<ComponentProps<typeof ConfirmActionDialog>, 'onConfirm' | 'onCancel'>;

function IpBanDialog({ ip, label, ...rest }: IpBanDialogProps) {
  const accounts = useAccountsAt(ip);
  return (
    <ConfirmActionDialog
      title={lookupAdminText('blockedIps.confirmBanTitle')}
      rows={[addressRow(ip), accounts, row('dialog.action', label)]}
      effect="blockedIps.sharedIpWarning"
      reasonRequired={false}
      reasonPlaceholder={lookupAdminText('blockedIps.reasonPlaceholder')}
      danger
      {...rest}
    />
  );
}
