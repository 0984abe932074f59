// Letters arriving, going home and falling to dust.
import { TICK_SECONDS } from '../../content/shared/constants';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { holdsGoods, type MailRecord, mailKeys, removeLetter, returnToSender } from './postOffice';

const WALK_EVERY_TICKS = 1 / TICK_SECONDS;

function recipientOf(ctx: WorldContext, { recipientKey }: MailRecord): PlayerRecord | undefined {
  for (const player of ctx.players.values()) if (mailKeys(player).includes(recipientKey)) return player;
  return undefined;
}

function announce(ctx: WorldContext, letter: MailRecord): void {
  letter.announced = true;
  const pid = recipientOf(ctx, letter)?.entityId;
  const { senderName, letterId } = letter;
  if (pid !== undefined) ctx.emit({ type: 'mailArrived', senderName, ...(letterId && { letterId }), pid });
}

function expire(ctx: WorldContext, letter: MailRecord): void {
  if (!holdsGoods(letter)) removeLetter(ctx, letter);
  else if (letter.kind !== 'player') return;
  else if (letter.returned) removeLetter(ctx, letter);
  else returnToSender(ctx, letter);
}

/** Once a tick; the walk through all the post only once a second. */
export function updatePostOffice(ctx: WorldContext): void {
  const { postOffice, time, tickCount } = ctx;
  if (postOffice.index.undelivered.size > 0 && postOffice.index.deliverDue(time) > 0) postOffice.rev++;
  if (tickCount % WALK_EVERY_TICKS !== 0) return;
  const { mail } = postOffice;
  for (let index = mail.length - 1; index >= 0; index--) {
    const letter = mail[index];
    if (!letter.announced && letter.deliverAt <= time) announce(ctx, letter);
    if (letter.expiresAt <= time) expire(ctx, letter);
  }
}
