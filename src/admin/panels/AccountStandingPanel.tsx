// Shutting an account out and letting it in again.
import {
  banAction,
  customSuspendAction,
  dailyRewardsBanAction,
  dailyRewardsIpAction,
  liftDailyRewardsBanAction,
  liftSuspensionAction,
  resetPasswordAction,
  restoreAccountAction,
  suspendAccountAction,
  unbanAction,
} from '../actions/accountActions';
import { accountRow, addressRow, type Checked, row } from '../actions/pendingAction';
import { ConfirmActionDialog, type Confirmation } from '../kit/ConfirmActionDialog';
import { AccountBadges } from '../kit/parts';
import type { Submit } from '../kit/submit';
import { type AdminTextKey, lookupAdminText } from '../language/adminText';
import { adminSession } from '../session/adminSession';
import { formatDateTime } from '../session/format';
import type { AccountRecord } from './accountRecords';
import { carryOut, useChoice } from './useChoice';

interface Deed {
  label: AdminTextKey;
  effect: AdminTextKey;
  danger?: boolean;
  showExpiry?: boolean;
  showHours?: boolean;
  showPassword?: boolean;
  showIp?: boolean;
  /** Whether it makes sense now. */
  offered(account: AccountRecord): boolean;
  build(account: AccountRecord, given: Confirmation): Checked;
}

const hasRewards = (): boolean => adminSession.current.dailyRewards;
const isOpen = ({ isAdmin, bannedAt }: AccountRecord): boolean => !isAdmin && bannedAt === null;
const suspendFor = (hours: number, label: AdminTextKey): Deed => ({
  label,
  effect: 'effect.suspend',
  offered: isOpen,
  build: ({ id }, { reason }) => suspendAccountAction(id, hours, reason),
});

const DEEDS = {
  suspendDay: suspendFor(24, 'detail.suspend24h'),
  suspendWeek: suspendFor(7 * 24, 'detail.suspend7d'),
  suspendCustom: {
    label: 'detail.suspendCustom',
    effect: 'effect.suspend',
    showExpiry: true,
    offered: isOpen,
    build: ({ id }, { expiry, reason }) => customSuspendAction(id, expiry, reason),
  },
  liftSuspension: {
    label: 'dialog.actionLiftSuspension',
    effect: 'effect.letIn',
    offered: ({ suspendedUntil }) => suspendedUntil !== null,
    build: ({ id }, { reason }) => liftSuspensionAction(id, reason),
  },
  ban: {
    label: 'dialog.actionBan',
    effect: 'effect.ban',
    danger: true,
    offered: isOpen,
    build: ({ id }, { reason }) => banAction(id, reason),
  },
  unban: {
    label: 'dialog.actionUnban',
    effect: 'effect.letIn',
    offered: ({ bannedAt }) => bannedAt !== null,
    build: ({ id }, { reason }) => unbanAction(id, reason),
  },
  restore: {
    label: 'dialog.actionRestoreAccount',
    effect: 'effect.restoreAccount',
    offered: ({ deactivatedAt }) => deactivatedAt !== null,
    build: ({ id }, { reason }) => restoreAccountAction(id, reason),
  },
  resetPassword: {
    label: 'dialog.actionResetPassword',
    effect: 'effect.resetPassword',
    danger: true,
    showPassword: true,
    offered: () => adminSession.can('accounts.password'),
    build: ({ id }, { password, reason }) => resetPasswordAction(id, password, reason),
  },
  rewardsDay: {
    label: 'detail.rewardsBan24h',
    effect: 'effect.rewardsBan',
    danger: true,
    offered: ({ dailyRewardsBan }) => hasRewards() && !dailyRewardsBan,
    build: ({ id }, { reason }) => dailyRewardsBanAction(id, reason, 24),
  },
  rewardsBan: {
    label: 'detail.rewardsBanForever',
    effect: 'effect.rewardsBan',
    danger: true,
    showHours: true,
    offered: ({ dailyRewardsBan }) => hasRewards() && !dailyRewardsBan,
    build: ({ id }, { hours, reason }) => dailyRewardsBanAction(id, reason, hours === '' ? undefined : Number(hours)),
  },
  liftRewardsBan: {
    label: 'dialog.actionDailyRewardsUnban',
    effect: 'effect.rewardsAllow',
    offered: ({ dailyRewardsBan }) => dailyRewardsBan !== null,
    build: ({ id }, { reason }) => liftDailyRewardsBanAction(id, reason),
  },
  rewardsIpBan: {
    label: 'dialog.actionDailyRewardsIpBan',
    effect: 'effect.rewardsIpBan',
    showIp: true,
    danger: true,
    offered: ({ lastLoginIp }) => hasRewards() && lastLoginIp !== null,
    build: ({ id, lastLoginIp }, { reason }) => dailyRewardsIpAction(id, lastLoginIp ?? '', true, reason),
  },
  rewardsIpUnban: {
    label: 'dialog.actionDailyRewardsIpUnban',
    effect: 'effect.rewardsIpAllow',
    showIp: true,
    offered: ({ lastLoginIp }) => hasRewards() && lastLoginIp !== null,
    build: ({ id, lastLoginIp }, { reason }) => dailyRewardsIpAction(id, lastLoginIp ?? '', false, reason),
  },
} satisfies Record<string, Deed>;

export function AccountStandingPanel({ account, onSubmit }: { account: AccountRecord; onSubmit: Submit }) {
  const { choice, choose, clear } = useChoice<keyof typeof DEEDS>(account.id);
  const deeds = adminSession.mayChange(account) ? (Object.entries(DEEDS) as [keyof typeof DEEDS, Deed][]) : [];
  const chosen: Deed | null = choice && DEEDS[choice];
  const { dailyRewardsBan: rewards } = account;
  return (
    <section class="panel" aria-label={lookupAdminText('detail.standing')}>
      <p>
        <AccountBadges {...account} size="medium" />
      </p>
      {account.deactivatedAt && (
        <p>{lookupAdminText('detail.deactivated', { value: formatDateTime(account.deactivatedAt) })}</p>
      )}
      {rewards && (
        <p>
          {lookupAdminText('detail.rewardsBanned', {
            value: rewards.expiresAt
              ? formatDateTime(rewards.expiresAt)
              : lookupAdminText('detail.dailyRewardsPermanent'),
          })}
        </p>
      )}
      <div class="actions">
        {deeds.map(
          ([name, deed]) =>
            deed.offered(account) && (
              <button key={name} type="button" class={deed.danger ? 'danger' : ''} onClick={() => choose(name)}>
                {lookupAdminText(deed.label)}
              </button>
            ),
        )}
      </div>
      {chosen && (
        <ConfirmActionDialog
          key={`${account.id} ${choice}`}
          title={lookupAdminText(chosen.label)}
          rows={[
            accountRow(account.id),
            ...(chosen.showIp && account.lastLoginIp ? [addressRow(account.lastLoginIp)] : []),
            row('dialog.action', lookupAdminText(chosen.label)),
          ]}
          effect={chosen.effect}
          showExpiry={chosen.showExpiry}
          showHours={chosen.showHours}
          showPassword={chosen.showPassword}
          danger={chosen.danger}
          onConfirm={async (given) => {
            if (await carryOut(chosen.build(account, given), onSubmit)) clear();
          }}
          onCancel={clear}
        />
      )}
    </section>
  );
}
