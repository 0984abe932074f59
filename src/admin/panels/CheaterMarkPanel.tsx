import { useEffect, useState } from 'preact/hooks';
import { cheaterMarkAction, liftCheaterMarkAction } from '../actions/accountActions';
import { accountRow, actionRow, lengthRow } from '../actions/pendingAction';
import { ConfirmActionDialog } from '../kit/ConfirmActionDialog';
import { Field } from '../kit/parts';
import type { Submit } from '../kit/submit';
import { type AdminTextKey, lookupAdminText } from '../language/adminText';
import { MAX_BRAND_HOURS } from '../records';
import { formatDateTime, formatDurationShort, formatInteger } from '../session/format';
import type { AccountRecord } from './accountRecords';
import { carryOut, useChoice } from './useChoice';

/** Each with its dialog's title, action and what follows. */
const CHOICES = {
  apply: ['dialog.confirmCheaterMark', 'dialog.actionCheaterMark', 'effect.cheaterMark'],
  relength: ['dialog.confirmCheaterMarkRelength', 'dialog.actionCheaterMarkRelength', 'effect.cheaterMark'],
  lift: ['dialog.confirmCheaterMarkLift', 'dialog.actionCheaterMarkLift', 'effect.unmark'],
} satisfies Record<string, [AdminTextKey, AdminTextKey, AdminTextKey]>;

export function CheaterMarkPanel({ target, onSubmit }: { target: AccountRecord; onSubmit: Submit }) {
  const { id, isAdmin, cheaterMark } = target;
  const { choice, choose, clear } = useChoice<keyof typeof CHOICES>(id);
  const [entry, setEntry] = useState('');
  useEffect(() => setEntry(''), [id]);
  if (isAdmin) return null;
  const max = formatInteger(MAX_BRAND_HOURS);
  const hours = entry === '' ? undefined : Number(entry);
  const button = (offered: keyof typeof CHOICES, label: AdminTextKey) => (
    <button type="button" onClick={() => choose(offered)}>
      {lookupAdminText(label)}
    </button>
  );
  return (
    <section class="panel" aria-label={lookupAdminText('detail.cheaterMarkActions')}>
      <h3>{lookupAdminText('detail.cheaterMarkModeration')}</h3>
      {cheaterMark && (
        <>
          <p>{lookupAdminText('detail.cheaterMarkReason', { value: cheaterMark.reason })}</p>
          <p>
            {lookupAdminText('detail.cheaterMarkRemaining', {
              value: formatDurationShort(cheaterMark.secondsRemaining),
            })}
          </p>
          {cheaterMark.setAt && (
            <p>{lookupAdminText('detail.cheaterMarkSetAt', { value: formatDateTime(cheaterMark.setAt) })}</p>
          )}
        </>
      )}
      <Field label={lookupAdminText('detail.cheaterMarkDuration')}>
        {(fieldId) => (
          <>
            <input
              id={fieldId}
              type="number"
              min={1}
              max={MAX_BRAND_HOURS}
              value={entry}
              placeholder={lookupAdminText('detail.cheaterMarkDurationPlaceholder', { max })}
              onInput={({ currentTarget }) => setEntry(currentTarget.value)}
            />
            <small>
              {lookupAdminText(cheaterMark ? 'detail.cheaterMarkRelengthHint' : 'detail.cheaterMarkDurationHint')}
            </small>
          </>
        )}
      </Field>
      <div class="actions">
        {cheaterMark ? (
          <>
            {button('relength', 'detail.cheaterMarkRelength')}
            {button('lift', 'detail.cheaterMarkLift')}
          </>
        ) : (
          button('apply', 'detail.cheaterMarkApply')
        )}
      </div>
      {choice && (
        <ConfirmActionDialog
          key={`${id} ${choice}`}
          title={lookupAdminText(CHOICES[choice][0])}
          rows={[
            accountRow(id),
            actionRow(CHOICES[choice][1]),
            ...(choice !== 'lift' && hours !== undefined ? [lengthRow(hours)] : []),
          ]}
          effect={CHOICES[choice][2]}
          danger={choice !== 'lift'}
          onConfirm={async ({ reason }) => {
            const checked =
              choice === 'lift' ? liftCheaterMarkAction(id, reason) : cheaterMarkAction(id, hours, reason);
            if (await carryOut(checked, onSubmit, { max })) clear();
          }}
          onCancel={clear}
        />
      )}
    </section>
  );
}
