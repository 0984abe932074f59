import { useState } from 'preact/hooks';
import { AdminModal } from '../kit/AdminModal';
import { Field } from '../kit/parts';
import { type AdminTextKey, lookupAdminText } from '../language/adminText';
import { MAX_REASON } from '../records';
import { useAccountsAt } from './useAccountsAt';

const EXPIRIES: [code: string, label: AdminTextKey][] = [
  ['', 'blockedIps.expiresForever'],
  ['1d', 'blockedIps.expires1d'],
  ['7d', 'blockedIps.expires1w'],
  ['30d', 'blockedIps.expires1m'],
];

interface IpBlockDialogProps {
  ip: string;
  submitting?: boolean;
  onConfirm: (reason: string, expiry: string) => void;
  onCancel: () => void;
}

export function IpBlockDialog({ ip, submitting = false, onConfirm, onCancel }: IpBlockDialogProps) {
  const [reason, setReason] = useState('');
  const [expiry, setExpiry] = useState('');
  const accounts = useAccountsAt(ip);
  return (
    <AdminModal
      width="520px"
      labelledBy="ip-block-dialog-title"
      closeLabel={lookupAdminText('dialog.cancel')}
      onClose={onCancel}
    >
      <form
        onSubmit={(event) => {
          event.preventDefault();
          if (!submitting) onConfirm(reason.trim(), expiry);
        }}
      >
        <h2 id="ip-block-dialog-title">{lookupAdminText('blockedIps.confirmBanTitle')}</h2>
        <p>
          <b>{ip}</b>
        </p>
        <dl>
          <div>
            <dt>{accounts.label}</dt>
            <dd>{accounts.value}</dd>
          </div>
        </dl>
        <p class="hint">
          {lookupAdminText('blockedIps.sharedIpWarning')} {lookupAdminText('blockedIps.expiryHint')}
        </p>
        <Field label={lookupAdminText('dialog.reason')}>
          {(id) => (
            <textarea
              id={id}
              data-modal-focus
              maxLength={MAX_REASON}
              value={reason}
              placeholder={lookupAdminText('blockedIps.reasonPlaceholder')}
              onInput={({ currentTarget }) => setReason(currentTarget.value)}
            />
          )}
        </Field>
        <Field label={lookupAdminText('blockedIps.expiresLabel')}>
          {(id) => (
            <select id={id} value={expiry} onChange={({ currentTarget }) => setExpiry(currentTarget.value)}>
              {EXPIRIES.map(([code, label]) => (
                <option key={code} value={code}>
                  {lookupAdminText(label)}
                </option>
              ))}
            </select>
          )}
        </Field>
        <div class="actions">
          <button type="button" disabled={submitting} onClick={onCancel}>
            {lookupAdminText('dialog.cancel')}
          </button>
          <button type="submit" class="danger" disabled={submitting}>
            {lookupAdminText('blockedIps.add')}
          </button>
        </div>
      </form>
    </AdminModal>
  );
}
