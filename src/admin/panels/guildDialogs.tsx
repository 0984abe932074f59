import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { isGuildName } from '../../game/content/community/guilds';
import { AdminModal } from '../kit/AdminModal';
import { Field } from '../kit/parts';
import { type AdminTextKey, lookupAdminText } from '../language/adminText';
import { MAX_REASON } from '../records';
import { formatInteger } from '../session/format';

type Checked<Body> = { errorKey: AdminTextKey } | { body: Body };

export interface PurgeBody {
  slot: number;
  itemId: string;
  reason: string;
}

export interface RenameBody {
  name: string;
  reason: string;
}

export function validateGuildBankPurge(slot: number, item: string, typed: string): Checked<PurgeBody> {
  const itemId = item.trim();
  const reason = typed.trim();
  if (!Number.isInteger(slot) || slot < 0) return { errorKey: 'guilds.bankPurgeSlotRequired' };
  if (!itemId) return { errorKey: 'guilds.bankPurgeItemRequired' };
  if (!reason) return { errorKey: 'guilds.bankPurgeReasonRequired' };
  return reason.length > MAX_REASON
    ? { errorKey: 'guilds.bankPurgeReasonTooLong' }
    : { body: { slot, itemId, reason } };
}

export function validateGuildRename(newName: string, typed: string): Checked<RenameBody> {
  const name = newName.trim();
  const reason = typed.trim();
  if (!isGuildName(name)) return { errorKey: 'guilds.renameNameInvalid' };
  if (!reason) return { errorKey: 'guilds.bankPurgeReasonRequired' };
  return reason.length > MAX_REASON ? { errorKey: 'guilds.bankPurgeReasonTooLong' } : { body: { name, reason } };
}

interface GuildDialogProps<Body> {
  id: string;
  title: AdminTextKey;
  close: AdminTextKey;
  placeholder: AdminTextKey;
  confirmation: AdminTextKey;
  confirm: AdminTextKey;
  confirming: AdminTextKey;
  submitting: boolean;
  serverError?: string | null;
  check: (reason: string) => Checked<Body>;
  onConfirm: (body: Body) => unknown;
  onClose: () => void;
  children: ComponentChildren;
}

/** Both take something from a whole guild, so both want a reason and a tick. */
function GuildDialog<Body>(props: GuildDialogProps<Body>) {
  const { id, title, submitting, serverError, check, onConfirm, onClose, children } = props;
  const [reason, setReason] = useState('');
  const [agreed, setAgreed] = useState(false);
  const [errorKey, setErrorKey] = useState<AdminTextKey | null>(null);
  const close = lookupAdminText(props.close);

  async function submit(event: SubmitEvent): Promise<void> {
    event.preventDefault();
    if (submitting) return;
    const checked = check(reason);
    setErrorKey('errorKey' in checked ? checked.errorKey : null);
    if ('body' in checked) await onConfirm(checked.body);
  }
  return (
    <AdminModal width="620px" labelledBy={id} closeLabel={close} onClose={onClose}>
      <button type="button" class="close" aria-label={close} onClick={onClose}>
        ×
      </button>
      <form onSubmit={submit}>
        <h2 id={id}>{lookupAdminText(title)}</h2>
        {children}
        <Field label={lookupAdminText('dialog.reason')}>
          {(fieldId) => (
            <textarea
              id={fieldId}
              data-modal-focus
              maxLength={MAX_REASON}
              value={reason}
              placeholder={lookupAdminText(props.placeholder)}
              onInput={({ currentTarget }) => setReason(currentTarget.value)}
            />
          )}
        </Field>
        <label class="toggle">
          <input type="checkbox" checked={agreed} onChange={({ currentTarget }) => setAgreed(currentTarget.checked)} />
          {lookupAdminText(props.confirmation)}
        </label>
        <p class="error" role="alert">
          {errorKey ? lookupAdminText(errorKey) : serverError}
        </p>
        <div class="actions">
          <button type="button" disabled={submitting} onClick={onClose}>
            {lookupAdminText('dialog.cancel')}
          </button>
          <button type="submit" class="danger" disabled={submitting || !agreed}>
            {lookupAdminText(submitting ? props.confirming : props.confirm)}
          </button>
        </div>
      </form>
    </AdminModal>
  );
}

interface GuildBankPurgeDialogProps {
  slot: { index: number; itemId: string; count: number };
  submitting?: boolean;
  serverError: string | null;
  onConfirm: (body: PurgeBody) => unknown;
  onClose: () => void;
}

export function GuildBankPurgeDialog({ slot, submitting = false, ...rest }: GuildBankPurgeDialogProps) {
  return (
    <GuildDialog
      id="guild-bank-purge-title"
      title="guilds.bankPurgeTitle"
      close="guilds.bankPurgeClose"
      placeholder="guilds.bankPurgeReasonPlaceholder"
      confirmation="guilds.bankPurgeConfirmation"
      confirm="guilds.bankPurgeConfirm"
      confirming="guilds.bankPurging"
      submitting={submitting}
      check={(reason) => validateGuildBankPurge(slot.index, slot.itemId, reason)}
      {...rest}
    >
      <dl>
        {(
          [
            ['guilds.bankColSlot', formatInteger(slot.index)],
            ['guilds.bankColItem', slot.itemId],
            ['guilds.bankColCount', formatInteger(slot.count)],
          ] as const
        ).map(([label, value]) => (
          <div key={label}>
            <dt>{lookupAdminText(label)}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
      <p class="warning">{lookupAdminText('guilds.bankPurgeWarning')}</p>
      <p class="warning">{lookupAdminText('guilds.bankPurgeCarrierWarning')}</p>
    </GuildDialog>
  );
}

interface GuildRenameDialogProps {
  currentName: string;
  submitting?: boolean;
  onConfirm: (body: RenameBody) => unknown;
  onClose: () => void;
}

export function GuildRenameDialog({ currentName, submitting = false, ...rest }: GuildRenameDialogProps) {
  const [name, setName] = useState('');
  return (
    <GuildDialog
      id="guild-rename-title"
      title="guilds.renameTitle"
      close="guilds.renameClose"
      placeholder="guilds.renameReasonPlaceholder"
      confirmation="guilds.renameConfirmation"
      confirm="guilds.renameConfirm"
      confirming="guilds.renaming"
      submitting={submitting}
      check={(reason) => validateGuildRename(name, reason)}
      {...rest}
    >
      <dl>
        <div>
          <dt>{lookupAdminText('guilds.renameOldName')}</dt>
          <dd>{currentName}</dd>
        </div>
        <div>
          <dt>{lookupAdminText('guilds.renameNewName')}</dt>
          <dd>{name.trim() || lookupAdminText('common.emptyValue')}</dd>
        </div>
      </dl>
      <Field label={lookupAdminText('guilds.renameNameLabel')}>
        {(id) => (
          <input
            id={id}
            data-modal-focus
            value={name}
            placeholder={lookupAdminText('guilds.renameNamePlaceholder')}
            onInput={({ currentTarget }) => setName(currentTarget.value)}
          />
        )}
      </Field>
      <p class="hint">{lookupAdminText('guilds.renameHint')}</p>
    </GuildDialog>
  );
}
