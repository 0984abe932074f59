import { useState } from 'preact/hooks';
import { type ConfirmRow, row } from '../actions/pendingAction';
import { type AdminTextKey, lookupAdminText, lookupAdminTexts } from '../language/adminText';
import { MAX_REASON } from '../records';
import { Field } from './parts';

export interface Confirmation {
  reason: string;
  /** A local date and time, as typed. */
  expiry: string;
  /** A number as typed, or nothing for good. */
  hours: string;
  password: string;
}

interface ConfirmActionDialogProps {
  title: string;
  rows?: readonly ConfirmRow[];
  /** What follows, for an operator who has never done it: one text, or several in a row. */
  effect: AdminTextKey | readonly AdminTextKey[];
  reasonRequired?: boolean;
  reasonPlaceholder?: string;
  showExpiry?: boolean;
  showHours?: boolean;
  showPassword?: boolean;
  danger?: boolean;
  onConfirm: (given: Confirmation) => unknown;
  onCancel: () => void;
}

/** Nothing is done to a player before somebody has said why. */
export function ConfirmActionDialog(props: ConfirmActionDialogProps) {
  const {
    title,
    rows = [],
    effect,
    reasonRequired = true,
    showExpiry,
    showHours,
    showPassword,
    danger,
    onConfirm,
    onCancel,
  } = props;
  const [given, setGiven] = useState<Confirmation>({ reason: '', expiry: '', hours: '', password: '' });
  const [busy, setBusy] = useState(false);
  const entry = (name: keyof Confirmation) => ({
    value: given[name],
    onInput: ({ currentTarget }: { currentTarget: HTMLInputElement | HTMLTextAreaElement }) => {
      const { value } = currentTarget;
      setGiven((before) => ({ ...before, [name]: value }));
    },
  });

  async function submit(event: SubmitEvent): Promise<void> {
    event.preventDefault();
    if (busy) return;
    setBusy(true);
    try {
      await onConfirm({ ...given, reason: given.reason.trim() });
    } finally {
      setBusy(false);
    }
  }

  return (
    <form class="confirm-action" onSubmit={submit}>
      <h3>{title}</h3>
      <dl>
        {[...rows, row('dialog.warning', lookupAdminTexts([effect].flat()))].map(({ label, value }) => (
          <div key={label}>
            <dt>{label}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
      <Field label={lookupAdminText('dialog.reason')}>
        {(id) => (
          <textarea
            id={id}
            maxLength={MAX_REASON}
            required={reasonRequired}
            placeholder={props.reasonPlaceholder ?? lookupAdminText('detail.notePlaceholder')}
            ref={(field) => {
              if (!field || field.dataset.met) return;
              field.dataset.met = 'yes';
              // Focus alone would leave the buttons below the edge, or carry off the line that tells the outcome.
              field.focus({ preventScroll: true });
              field.form?.scrollIntoView({ block: 'nearest' });
            }}
            {...entry('reason')}
          />
        )}
      </Field>
      {showExpiry && (
        <Field label={lookupAdminText('dialog.until')}>
          {(id) => <input id={id} type="datetime-local" {...entry('expiry')} />}
        </Field>
      )}
      {showHours && (
        <Field label={lookupAdminText('detail.cheaterMarkDuration')}>
          {(id) => (
            <input
              id={id}
              type="number"
              placeholder={lookupAdminText('detail.dailyRewardsPermanent')}
              {...entry('hours')}
            />
          )}
        </Field>
      )}
      {showPassword && (
        <Field label={lookupAdminText('dialog.newPassword')}>
          {(id) => <input id={id} type="password" autocomplete="new-password" {...entry('password')} />}
        </Field>
      )}
      <div class="actions">
        <button type="submit" class={danger ? 'danger' : 'primary'} disabled={busy}>
          {lookupAdminText('dialog.confirm')}
        </button>
        <button type="button" disabled={busy} onClick={onCancel}>
          {lookupAdminText('dialog.cancel')}
        </button>
      </div>
    </form>
  );
}
