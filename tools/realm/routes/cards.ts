// Publishing a player card, and how many have come by way of one.
import { CARD_HEIGHT, CARD_WIDTH } from '../../../src/game/content/community/cards';
import type { Referrals } from '../../../src/game/session/api/records';
import { refusals } from '../../../src/game/session/api/refusals';
import { ownCharacter } from './characters';
import { Refusal, route } from './route';

const CARDS_A_MINUTE = 10;
const LARGEST_CARD_BYTES = 2 * 1024 * 1024;
/** The signature, then the length and the name of the first chunk, in which width and height follow. */
const PNG_START = Buffer.from('89504e470d0a1a0a0000000d49484452', 'hex');

function isCard(bytes: Buffer): boolean {
  const at = PNG_START.length;
  if (bytes.length < at + 8 || !bytes.subarray(0, at).equals(PNG_START)) return false;
  return bytes.readUInt32BE(at) === CARD_WIDTH && bytes.readUInt32BE(at + 4) === CARD_HEIGHT;
}

export const cardRoutes = [
  route(
    'POST card',
    null,
    (call) => {
      const { query, bytes, store } = call;
      const character = ownCharacter(call, query.character);
      if (!bytes || !isCard(bytes)) throw new Refusal(400, refusals.notACard);
      const lang = /^[a-z]{2}(_[A-Z]{2})?$/.exec(query.lang ?? '')?.[0] ?? 'en';
      return store.files.keep(bytes, (stored) => ({ url: `/p/${store.cards.publish(character, stored, lang)}` }));
    },
    { takesBytes: true, maxBodyBytes: LARGEST_CARD_BYTES, ownLimit: CARDS_A_MINUTE },
  ),

  // The recruits are the account's; the slug is that of the character who is named, else of the newest card.
  route('GET referrals', null, (call): Referrals => {
    const { account, query, store } = call;
    const slug = query.character
      ? store.cards.slugOf(ownCharacter(call, query.character).id)
      : store.cards.ofAccount(account.id)[0]?.slug;
    return { slug: slug ?? null, count: store.cards.recruitsOf(account.id) };
  }),
];
