import { useEffect, useState } from 'preact/hooks';
import { aiMarkAction, type StreamerLinkEntries, streamerAction } from '../actions/accountActions';
import { accountRow, actionRow } from '../actions/pendingAction';
import { ConfirmActionDialog } from '../kit/ConfirmActionDialog';
import { Field, StatusBadge } from '../kit/parts';
import type { Submit } from '../kit/submit';
import { type AdminTextKey, lookupAdminText } from '../language/adminText';
import type { AccountRecord } from './accountRecords';
import { carryOut, useChoice } from './useChoice';

const PLATFORMS: [id: string, label: AdminTextKey][] = [
  ['twitch', 'detail.streamerLinkTwitch'],
  ['x', 'detail.streamerLinkX'],
  ['kick', 'detail.streamerLinkKick'],
  ['youtube', 'detail.streamerLinkYoutube'],
];

interface AccountFlairPanelProps {
  target: AccountRecord;
  onSubmit: Submit;
}

export function AccountFlairPanel({ target, onSubmit }: AccountFlairPanelProps) {
  const { id, isAi, isStreamer, streamerLinks } = target;
  const stored = JSON.stringify(streamerLinks);
  const { choice, choose, clear } = useChoice<'ai' | 'streamer' | 'links'>(`${id} ${stored}`);
  const [links, setLinks] = useState<StreamerLinkEntries>({});
  useEffect(
    () => setLinks(Object.fromEntries(PLATFORMS.map(([name]) => [name, streamerLinks[name] ?? '']))),
    [id, stored],
  );

  const [title, action, effect]: [AdminTextKey, AdminTextKey, AdminTextKey] =
    choice === 'ai'
      ? isAi
        ? ['dialog.confirmUnmarkAi', 'dialog.actionUnmarkAi', 'effect.unmark']
        : ['dialog.confirmMarkAi', 'dialog.actionMarkAi', 'effect.markAi']
      : choice === 'links'
        ? ['dialog.confirmStreamerLinks', 'dialog.actionStreamerLinks', 'effect.streamerLinks']
        : isStreamer
          ? ['dialog.confirmUnmarkStreamer', 'dialog.actionUnmarkStreamer', 'effect.unmarkStreamer']
          : ['dialog.confirmMarkStreamer', 'dialog.actionMarkStreamer', 'effect.markStreamer'];

  return (
    <section class="panel" aria-label={lookupAdminText('detail.accountFlair')}>
      <p>
        {lookupAdminText('detail.aiLabel')}{' '}
        <StatusBadge variant={isAi ? 'neutral' : undefined}>
          {lookupAdminText(isAi ? 'detail.aiMarked' : 'detail.aiNotMarked')}
        </StatusBadge>{' '}
        <button type="button" onClick={() => choose('ai')}>
          {lookupAdminText(isAi ? 'detail.unmarkAi' : 'detail.markAi')}
        </button>
      </p>
      <p>
        {lookupAdminText('detail.streamerLabel')}{' '}
        <StatusBadge variant={isStreamer ? 'success' : undefined}>
          {lookupAdminText(isStreamer ? 'detail.streamerMarked' : 'detail.streamerNotMarked')}
        </StatusBadge>{' '}
        <button type="button" onClick={() => choose('streamer')}>
          {lookupAdminText(isStreamer ? 'detail.unmarkStreamer' : 'detail.markStreamer')}
        </button>
      </p>
      <h3>{lookupAdminText('detail.streamerLinks')}</h3>
      <p class="hint">{lookupAdminText('detail.streamerLinksHint')}</p>
      <div class="inline-form">
        {PLATFORMS.map(([name, label]) => (
          <Field key={name} label={lookupAdminText(label)}>
            {(fieldId) => (
              <input
                id={fieldId}
                maxLength={200}
                value={links[name] ?? ''}
                onInput={({ currentTarget }) => {
                  const { value } = currentTarget;
                  setLinks((before) => ({ ...before, [name]: value }));
                }}
              />
            )}
          </Field>
        ))}
      </div>
      <button type="button" onClick={() => choose('links')}>
        {lookupAdminText('detail.saveStreamerLinks')}
      </button>
      {choice && (
        <ConfirmActionDialog
          key={`${id} ${choice}`}
          title={lookupAdminText(title)}
          rows={[accountRow(id), actionRow(action)]}
          effect={effect}
          reasonRequired={false}
          reasonPlaceholder={lookupAdminText('detail.flairNotePlaceholder')}
          onConfirm={async ({ reason }) => {
            const checked =
              choice === 'ai'
                ? aiMarkAction(id, !isAi, reason)
                : streamerAction(id, choice === 'links' ? isStreamer : !isStreamer, links, reason);
            if (await carryOut(checked, onSubmit)) clear();
          }}
          onCancel={clear}
        />
      )}
    </section>
  );
}
