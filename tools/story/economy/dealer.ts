// One who deals with whoever is there, in every way that goods can pass. He knows what a player sees.
import type { InventoryEntry } from '../../../src/game/content/items/item';
import type { SeededRandom } from '../../../src/game/content/shared/random';
import type { GameWorld } from '../../../src/game/sim/world/gameWorld';

/** Of which the house keeps one copper. */
export const PRICE = 20;

const fullLetter = ({ mailInfo }: GameWorld) =>
  mailInfo?.messages.find(({ copper, items }) => copper > 0 || items.length > 0);

/** Takes what he is sent, and gives nothing away. */
export function hoard(seat: GameWorld): void {
  const letter = fullLetter(seat);
  if (letter) seat.mailTake(letter.id);
}

/** One command. He writes to those of these names. */
export function deal(seat: GameWorld, random: SeededRandom, addressees: readonly string[]): void {
  const { inventory, marketInfo, tradeInfo, entities, playerId } = seat;
  const letter = fullLetter(seat);
  const index = random.int(0, Math.max(0, inventory.length - 1));
  const stack: InventoryEntry | undefined = inventory[index];
  const { itemId, instance } = stack ?? { itemId: '' };
  const count = instance ? 1 : random.int(1, stack?.count ?? 1);
  const offer = marketInfo?.listings.find(({ mine, house }) => !mine && !house);
  const others = [...entities.values()].filter(({ kind, id }) => kind === 'player' && id !== playerId);
  const send = () =>
    seat.mailSend(
      random.pick(addressees),
      '',
      '',
      random.int(0, 50),
      stack ? [{ itemId, count, ...(instance && { instance }) }] : [],
    );
  const deeds: (() => unknown)[] = [
    send,
    send,
    send,
    () => letter && seat.mailTake(letter.id),
    () => letter && seat.mailTake(letter.id),
    () => offer && seat.marketBuy(offer.id),
    () => offer && seat.marketBuy(offer.id),
    () => (instance ? seat.marketListInstance(itemId, PRICE, instance) : seat.marketList(itemId, count, PRICE)),
    () => seat.marketCollect(),
    () => seat.bankDeposit(index),
    () => seat.bankWithdraw(0),
    () => seat.guildBankDeposit(index),
    () => seat.guildBankWithdraw(0),
    () => seat.guildBankDepositGold(random.int(1, 90)),
    () => seat.guildBankWithdrawGold(random.int(1, 90)),
    () => others.length > 0 && seat.tradeRequest(random.pick(others).id),
    () => seat.tradeAccept(),
  ];
  const whim = random.next();
  if (!tradeInfo || whim < 0.3) random.pick(deeds)();
  else if (whim < 0.5) seat.setTradeOffer([{ itemId, count }], random.int(0, 50));
  else seat.commitTrade(tradeInfo.revision);
}
