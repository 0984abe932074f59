import { useEffect, useState } from 'preact/hooks';
import {
  chatMuteAction,
  chatRateLimitAction,
  customChatMuteAction,
  liftChatMuteAction,
  liftChatRateLimitAction,
  type RateLimitErrors,
  resetChatStrikesAction,
} from '../actions/accountActions';
import { accountRow, row } from '../actions/pendingAction';
import { ConfirmActionDialog, type Confirmation } from '../kit/ConfirmActionDialog';
import { Field, StatusBadge } from '../kit/parts';
import type { Submit } from '../kit/submit';
import { type AdminTextKey, lookupAdminText } from '../language/adminText';
import { adminSession } from '../session/adminSession';
import { formatDateTime, formatInteger } from '../session/format';
import type { AccountRecord, ChatRecord } from './accountRecords';
import { carryOut, useChoice } from './useChoice';

export type ChatTarget = Pick<AccountRecord, 'id' | 'isAdmin' | 'bannedAt' | 'generalChatRateLimit'> &
  Pick<ChatRecord, 'chatMutedUntil' | 'chatMuteReason' | 'chatStrikes'>;

/** Each with its button's text, its dialog's title and what follows. */
const CHOICES = {
  hour: ['detail.chatMute1h', 'dialog.confirmChatMute', 'effect.mute'],
  custom: ['detail.chatMuteCustom', 'dialog.confirmCustomChatMute', 'effect.mute'],
  lift: ['chatMod.liftChatMute', 'dialog.confirmChatUnmute', 'effect.unmute'],
  reset: ['chatMod.resetChatStrikes', 'dialog.confirmResetChatStrikes', 'effect.resetStrikes'],
  liftLimit: ['generalChatRateLimit.lift', 'generalChatRateLimit.confirmLift', 'effect.liftLimit'],
} satisfies Record<string, [AdminTextKey, AdminTextKey, AdminTextKey]>;
type ChatChoice = keyof typeof CHOICES;

interface ChatModerationPanelProps {
  target: ChatTarget;
  onSubmit: Submit;
}

export function ChatModerationPanel({ target, onSubmit }: ChatModerationPanelProps) {
  const { id, isAdmin, bannedAt, chatMutedUntil, chatMuteReason, chatStrikes } = target;
  const { choice, choose, clear } = useChoice<ChatChoice>(id);
  const isMuted = chatMutedUntil !== null && Date.parse(chatMutedUntil) > Date.now();
  const mayAct = adminSession.can('moderation.act');
  const mayMute = !isAdmin && bannedAt === null && !isMuted;

  async function confirm({ reason, expiry }: Confirmation): Promise<void> {
    const checked = {
      hour: () => chatMuteAction(id, 1, reason),
      custom: () => customChatMuteAction(id, expiry, reason),
      lift: () => liftChatMuteAction(id, reason),
      reset: () => resetChatStrikesAction(id, reason),
      liftLimit: () => liftChatRateLimitAction(id, reason),
    }[choice as ChatChoice]();
    if (await carryOut(checked, onSubmit)) clear();
  }
  const button = (offered: ChatChoice) => (
    <button type="button" onClick={() => choose(offered)}>
      {lookupAdminText(CHOICES[offered][0])}
    </button>
  );

  return (
    <section class="panel" aria-label={lookupAdminText('chatMod.title')}>
      <p>
        {lookupAdminText('chatMod.chatLabel')}{' '}
        {isMuted ? (
          <StatusBadge variant="warn">
            {lookupAdminText('chatMod.mutedUntil', { value: formatDateTime(chatMutedUntil) })}
          </StatusBadge>
        ) : (
          <StatusBadge>{lookupAdminText('chatMod.notMuted')}</StatusBadge>
        )}
        {' · '}
        {lookupAdminText('chatMod.strikesInline')} {formatInteger(chatStrikes)}
      </p>
      {isMuted && chatMuteReason && <p>{lookupAdminText('chatMod.muteReason', { value: chatMuteReason })}</p>}
      {mayAct && (
        <>
          <div class="actions">
            {mayMute && button('hour')}
            {mayMute && button('custom')}
            {isMuted && button('lift')}
            {chatStrikes > 0 && button('reset')}
          </div>
          <GeneralChatRateLimit key={id} target={target} onSubmit={onSubmit} onLift={() => choose('liftLimit')} />
        </>
      )}
      {choice && (
        <ConfirmActionDialog
          key={`${id} ${choice}`}
          title={lookupAdminText(CHOICES[choice][1])}
          rows={[accountRow(id), row('dialog.action', lookupAdminText(CHOICES[choice][0]))]}
          effect={CHOICES[choice][2]}
          showExpiry={choice === 'custom'}
          onConfirm={confirm}
          onCancel={clear}
        />
      )}
    </section>
  );
}

function GeneralChatRateLimit({ target, onSubmit, onLift }: ChatModerationPanelProps & { onLift: () => void }) {
  const { id, isAdmin, generalChatRateLimit: limit } = target;
  const [entries, setEntries] = useState({ messages: '', windowMinutes: '', reason: '' });
  const [errors, setErrors] = useState<RateLimitErrors>({});
  const [busy, setBusy] = useState(false);
  useEffect(() => {
    const { messages = '', windowMinutes = '' } = limit ?? {};
    setEntries({ messages: String(messages), windowMinutes: String(windowMinutes), reason: '' });
  }, [limit?.messages, limit?.windowMinutes]);
  if (isAdmin) return null;

  async function submit(event: SubmitEvent): Promise<void> {
    event.preventDefault();
    const checked = chatRateLimitAction(id, entries.messages, entries.windowMinutes, entries.reason);
    setErrors('errors' in checked ? checked.errors : {});
    if (!('pending' in checked) || busy) return;
    setBusy(true);
    if (await onSubmit(checked.pending)) setEntries((before) => ({ ...before, reason: '' }));
    setBusy(false);
  }
  const field = (name: keyof typeof entries, label: AdminTextKey, isNumber = false) => (
    <Field label={lookupAdminText(label)}>
      {(fieldId) => (
        <>
          <input
            id={fieldId}
            inputMode={isNumber ? 'numeric' : 'text'}
            value={entries[name]}
            aria-invalid={errors[name] !== undefined}
            onInput={({ currentTarget }) => {
              const { value } = currentTarget;
              setEntries((before) => ({ ...before, [name]: value }));
            }}
          />
          {errors[name] && <small class="error">{lookupAdminText(errors[name])}</small>}
        </>
      )}
    </Field>
  );
  return (
    <form class="inline-form" onSubmit={submit} noValidate>
      <h3>{lookupAdminText('generalChatRateLimit.title')}</h3>
      <p class="hint">
        {limit ? lookupAdminText('generalChatRateLimit.current', limit) : lookupAdminText('generalChatRateLimit.none')}{' '}
        {lookupAdminText('generalChatRateLimit.hint')}
      </p>
      {field('messages', 'generalChatRateLimit.messages', true)}
      {field('windowMinutes', 'generalChatRateLimit.windowMinutes', true)}
      {field('reason', 'dialog.reason')}
      <div class="actions">
        <button type="submit" disabled={busy}>
          {lookupAdminText('generalChatRateLimit.set')}
        </button>
        {limit && (
          <button type="button" onClick={onLift}>
            {lookupAdminText('generalChatRateLimit.lift')}
          </button>
        )}
      </div>
    </form>
  );
}
