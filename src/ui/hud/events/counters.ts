import { soundEffects } from '../../../game/audio/soundEffects';
import { localizeContentName } from '../../../game/language/contentNames';
import { contentTextOptional } from '../../../game/language/contentText';
import { translate } from '../../../game/language/translate';
import type { WorldEventOf } from '../../../game/sim/world/worldEvent';
import { type MailAnswer, mailResultText } from '../../windows/mailbox/mailResults';
import type { Reactions } from './reaction';

const POST_COLOR = 'var(--chat-system)';

export function senderOf({ senderName, letterId: id }: WorldEventOf<'mailArrived'>): string {
  return (id && contentTextOptional({ kind: 'letter', id, field: 'sender' })) || localizeContentName(senderName);
}

export const counterReactions = {
  bank: (_, { hud }) => hud.withWindow('bank', (window) => window.open()),
  mailbox: (_, { hud }) => hud.withWindow('mailbox', (window) => window.open()),
  mailArrived(event, { hud }) {
    soundEffects.whisper();
    hud.log(translate('hudChrome.mailbox.arrived', { name: senderOf(event) }), POST_COLOR);
  },
  mailResult(answer, { hud }) {
    const text = mailResultText(answer as MailAnswer);
    if (answer.code === 'sent' || answer.code === 'collected') hud.log(text, POST_COLOR);
    else hud.showError(text);
  },
  tradeRequest: () => {},
  tradeDone: () => soundEffects.coin(),
} satisfies Partial<Reactions>;
