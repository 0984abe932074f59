import { describe, expect, it } from 'vitest';
import { POST } from '../../content/economy/counters';
import { gameLetters, questLetters } from '../../content/economy/gameLetters';
import { houseStock } from '../../content/economy/houseStock';
import type { InventoryEntry, ItemInstance } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { bagCapacity } from '../../content/items/stacks';
import { questDefs } from '../../content/zones/allQuests';
import { stack } from '../items/testGoods';
import { eventsOf } from '../world/testWorld';
import { loadMail, purgeMailOwner, rekeyMailOwner, serializeMail } from './mailBook';
import { mailHeroicMarks, queueQuestLetter } from './postOffice';
import { counterScene, skip } from './testCounters';
import type { MailParcel } from './views';

const HERB = 'silverleaf_herb';
const KEEN: ItemInstance = { signer: 'Tester', enchant: 'enchant_a', rolled: { masterwork: true, stats: { agi: 2 } } };
const DAY = 86_400;

describe('sending', () => {
  const bags = (): InventoryEntry[] => [
    stack('worn_sword'),
    stack('worn_sword', 1, KEEN),
    stack('worn_sword', 1, { ...KEEN, boundTo: '9' }),
    { ...stack(HERB, 15), craftedRecipeId: 'a' },
    stack(HERB, 12),
    stack('heroic_mark', 3),
    stack('greyjaw_fang'),
  ];

  const copy = (instance: ItemInstance): MailParcel => ({ itemId: 'worn_sword', count: 1, instance });
  it.each<[string, string, number, MailParcel[]]>([
    ['needRecipient', '  ', 0, []],
    ['noRecipient', 'Nobody', 0, []],
    ['tooManyParcels', 'Bo', 0, [1, 2, 3, 4].map(() => stack(HERB))],
    ['noMailSoulbound', 'Bo', 0, [stack('heroic_mark')]],
    ['noMailQuestItems', 'Bo', 0, [stack('greyjaw_fang')]],
    ['noMailBound', 'Bo', 0, [copy({ ...KEEN, boundTo: '9' })]],
    ['notEnoughItems', 'Bo', 0, [stack(HERB, 20), stack(HERB, 8)]],
    ['notEnoughItems', 'Bo', 0, [copy(KEEN), copy(KEEN)]],
    ['notEnoughItems', 'Bo', 0, [copy({ ...KEEN, enchant: 'enchant_of_kings' })]],
    ['cantAffordPostage', 'Bo', 10_000 - POST.postage + 1, []],
  ])('is refused with %s', (code, to, copper, parcels) => {
    const scene = counterScene([bags(), []]);
    expect(scene.world.mailSend(to, '', '', copper, parcels)).toBe(false);
    expect(scene.told()).toEqual([code]);
    expect([scene.players[0].inventory, scene.players[0].copper]).toEqual([bags(), 10_000]);
  });

  it('takes the very copies that are named, and the last coin', () => {
    const scene = counterScene([bags(), []]);
    const { world, players } = scene;
    world.mailSend('bo', ` ${'s'.repeat(80)}`, 'b', 10_000 - POST.postage, [copy(KEEN), stack(HERB, 20)]);
    const [{ items, subject }] = world.ctx.postOffice.mail;
    expect([subject.length, players[0].copper]).toEqual([64, 0]);
    expect(items).toEqual([stack('worn_sword', 1, KEEN), stack(HERB, 12), { ...stack(HERB, 8), craftedRecipeId: 'a' }]);
    expect(players[0].inventory.map(({ itemId, count }) => `${itemId} ${count}`)).toEqual([
      'worn_sword 1',
      'worn_sword 1',
      `${HERB} 7`,
      'heroic_mark 3',
      'greyjaw_fang 1',
    ]);
  });

  it('stops at a full box, which never stops the game', () => {
    const scene = counterScene([[], []]);
    const { world, players } = scene;
    for (let letter = 0; letter < POST.capacity; letter++) world.mailSend('Bo', '', '', 0, []);
    expect(world.mailSend('Bo', '', '', 0, [])).toBe(false);
    mailHeroicMarks(world.ctx, players[1].entityId, 'heroic_mark', 2);
    expect(world.ctx.postOffice.index.bucketFor(String(players[1].entityId))).toHaveLength(POST.capacity + 1);
  });
});

describe('a letter', () => {
  it('arrives after 45 seconds, gives what fits, and can be deleted once it is empty', () => {
    const scene = counterScene([[stack('worn_sword'), stack('rusty_dagger')], []]);
    const { world, players } = scene;
    const [, bo] = players;
    const seat = world.seat(bo.entityId);
    world.mailSend('Bo', 'Two blades', '', 50, [stack('worn_sword'), stack('rusty_dagger')]);
    expect(eventsOf(scene.wait(44), 'mailArrived')).toEqual([]);
    expect([seat.mailInfo?.totalCount, seat.mailTake(1)]).toEqual([0, false]);
    expect(eventsOf(scene.wait(2), 'mailArrived')).toMatchObject([{ senderName: 'Tester', pid: bo.entityId }]);
    expect(seat.mailUnread).toBe(1);

    bo.inventory = Array.from({ length: bagCapacity(bo.bags) - 1 }, () => stack('training_mace'));
    scene.told();
    seat.mailTake(1);
    expect(scene.told()).toEqual(['collected', 'You receive: Pitted Shortsword.', 'Your bags are full.']);
    expect([seat.mailUnread, seat.mailInfo?.messages[0].items]).toEqual([0, [stack('rusty_dagger')]]);
    expect([seat.mailDelete(1), scene.told()]).toEqual([false, ['takeParcelsFirst']]);
    bo.inventory = [];
    expect([seat.mailTake(1), seat.mailDelete(1), seat.mailDelete(1)]).toEqual([true, true, false]);
    expect(bo.copper).toBe(10_050);
  });

  it('passes on as it is what binds in a trade, and so does the market', () => {
    const work = stack('worn_sword', 1, { bindOnTrade: true });
    const scene = counterScene([[work, work], []]);
    const { world, players } = scene;
    const [, bo] = players;
    const seat = world.seat(bo.entityId);
    world.mailSend('Bo', '', '', 0, [{ ...work }]);
    world.marketListInstance('worn_sword', 100, { bindOnTrade: true });
    scene.wait(46);
    seat.mailTake(1);
    seat.marketBuy(world.ctx.market.marketListings.find(({ house }) => !house)?.id ?? 0);
    expect(bo.inventory).toEqual([work, work]);
  });

  it('goes home once when nobody takes its parcel, and then to dust; the game keeps its own for ever', () => {
    const scene = counterScene([[stack(HERB, 5)], []]);
    const { world, players } = scene;
    world.mailSend('Bo', '', '', 0, [stack(HERB, 5)]);
    queueQuestLetter(world.ctx, players[1].entityId, 'q_greyjaw');
    skip(scene, 30 * DAY);
    const [letter] = world.ctx.postOffice.mail;
    expect(letter).toMatchObject({
      recipientName: 'Tester',
      senderName: 'Bo',
      returned: true,
      items: [stack(HERB, 5)],
    });
    scene.wait(46);
    expect(world.mailUnread).toBe(1);
    skip(scene, 31 * DAY);
    expect(world.ctx.postOffice.mail.map(({ letterId }) => letterId)).toEqual(['q_greyjaw']);
  });
});

describe('the book', () => {
  it('is the same after a save, with what is left of every time', () => {
    const scene = counterScene([[stack('worn_sword', 1, KEEN)], []]);
    scene.world.mailSend('Bo', 'A', 'B', 7, [{ itemId: 'worn_sword', count: 1, instance: KEEN }]);
    scene.world.sendWelcome();
    scene.wait(5);
    const saved = serializeMail(scene.world.ctx);
    expect(saved.mail.map(({ deliverIn }) => deliverIn)).toEqual([40, 0]);
    const other = counterScene([[]]);
    expect(loadMail(other.world.ctx, JSON.parse(JSON.stringify(saved)))).toEqual([]);
    expect(serializeMail(other.world.ctx)).toEqual(saved);
  });

  it('mends ids that are there twice or are none, and sends home what may not be sent any more', () => {
    const { world } = counterScene([[]]);
    const letter = { recipientKey: '5', senderKey: '6', senderName: 'Bo', kind: 'player', copper: 0, items: [] };
    const mail = [3, 3, '4', 0.5, -1, undefined].map((id) => ({ ...letter, id }));
    const marks = { ...letter, id: 8, items: [stack('heroic_mark', 2), stack(HERB, 70)] };
    expect(loadMail(world.ctx, { mail: [...mail, marks, { ...letter, recipientKey: 5 }], nextMailId: 7 })).toHaveLength(
      1,
    );
    const { mail: loaded, nextMailId } = world.ctx.postOffice;
    expect(loaded.map(({ id }) => id)).toEqual([3, 9, 10, 11, 12, 13, 8, 14]);
    expect(nextMailId).toBe(15);
    expect(loaded.slice(-2).map(({ recipientKey, items }) => [recipientKey, items])).toEqual([
      ['5', [stack(HERB, 70)]],
      ['6', [stack('heroic_mark', 2)]],
    ]);
  });

  it('follows a character who is renamed, and sends his parcels home when he is deleted', () => {
    const scene = counterScene([[stack('worn_sword', 1, { signer: 'Bo' }), stack(HERB, 5)], []]);
    const { ctx } = scene.world;
    const bo = scene.players[1].entityId;
    scene.world.mailSend('Bo', '', '', 0, [{ itemId: 'worn_sword', count: 1, instance: { signer: 'Bo' } }]);
    scene.world.mailSend('Bo', '', '', 0, []);
    expect(rekeyMailOwner(ctx, bo, 'Bo', 'Bobo')).toBe(true);
    expect(ctx.postOffice.mail[0]).toMatchObject({ recipientName: 'Bobo', items: [{ instance: { signer: 'Bobo' } }] });
    expect([purgeMailOwner(ctx, bo, 'Bobo'), purgeMailOwner(ctx, bo, 'Bobo')]).toEqual([true, false]);
    expect(ctx.postOffice.mail).toMatchObject([{ recipientName: 'Tester', returned: true }]);
  });
});

it('has every letter and ware that it speaks of', () => {
  expect(Object.keys(gameLetters)).toHaveLength(10);
  const goods = [...Object.values(gameLetters).flatMap(({ items = [] }) => items), ...houseStock];
  expect(goods.filter(({ itemId }) => !itemDefs[itemId])).toEqual([]);
  expect(houseStock.filter(({ price }) => price < 20)).toEqual([]);
  for (const [questId, { copper = 0 }] of Object.entries(questLetters)) {
    expect([0, questDefs[questId].copperReward / 10], questId).toContain(copper);
  }
});
