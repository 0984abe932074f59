import { describe, expect, it, test } from 'vitest';
import type { InventoryEntry } from '../../content/items/item';
import { bagCapacity } from '../../content/items/stacks';
import { dealDamage } from '../combat/damage';
import { stack } from '../items/testGoods';
import type { GameWorld } from '../world/gameWorld';
import { teleport } from '../world/testWorld';
import { worldMessages } from '../world/worldMessages';
import { tradeMessages as text } from './messages';
import { type CounterScene, counterScene } from './testCounters';

const HERB = 'silverleaf_herb';
const KEEN = { enchant: 'enchant_a' };

interface TradeScene extends CounterScene {
  me: GameWorld;
  bo: GameWorld;
  /** Each accepts what he sees at that moment. */
  commitBoth(): boolean[];
}

function tradeScene(mine: InventoryEntry[], his: InventoryEntry[] = []): TradeScene {
  const scene = counterScene([mine, his]);
  const [me, bo] = scene.players.map(({ entityId }) => scene.world.seat(entityId));
  me.tradeRequest(bo.playerId);
  bo.tradeAccept();
  scene.wait();
  const commitBoth = () => [me, bo].map((side) => side.commitTrade(side.tradeInfo?.revision ?? 0));
  return { ...scene, me, bo, commitBoth };
}

describe('a request', () => {
  it('holds for thirty seconds, one at a time, within ten yards', () => {
    const scene = counterScene([[], [], []]);
    const { world, told, wait } = scene;
    const [me, bo, cy] = scene.players.map(({ entityId }) => world.seat(entityId));
    teleport(world, cy.player, { x: 11, z: 0 });
    expect([me.tradeRequest(cy.playerId), told()]).toEqual([false, [text.tooFar]]);
    teleport(world, cy.player, { x: 9, z: 0 });
    expect([me.tradeRequest(bo.playerId), cy.tradeRequest(bo.playerId), told()]).toEqual([
      true,
      false,
      ['You have requested to trade with Bo.', 'Bo already has a pending invitation.'],
    ]);
    wait(31);
    expect([bo.tradeAccept(), told()]).toEqual([false, [text.requestExpired]]);
    me.tradeRequest(bo.playerId);
    expect([bo.tradeAccept(), cy.tradeRequest(bo.playerId)]).toEqual([true, false]);
  });
});

describe('an offer', () => {
  it('shows the very copies, cut down to what may leave', () => {
    const bound = stack('worn_sword', 1, { boundTo: '9' });
    const { me, bo, told } = tradeScene([stack('worn_sword', 1, KEEN), bound, stack('worn_sword'), stack(HERB, 12)]);
    const herbs = { itemId: HERB, count: 5 };
    me.setTradeOffer([{ itemId: 'worn_sword', count: 3 }, herbs, herbs, { itemId: 'baked_bread', count: 1 }], 99_999.5);
    expect(told()).toEqual([text.boundItem]);
    expect(bo.tradeInfo?.theirs).toEqual({
      lines: [
        { itemId: 'worn_sword', count: 2, goods: [stack('worn_sword'), stack('worn_sword', 1, KEEN)] },
        { itemId: HERB, count: 10, goods: [stack(HERB, 10)] },
      ],
      copper: 10_000,
      accepted: false,
    });
  });

  it.each<[string, (scene: TradeScene) => void]>([
    ['is changed', ({ me }) => me.setTradeOffer([{ itemId: 'worn_sword', count: 1 }], 5)],
    ['stays, while the sword behind it is put into the bank', ({ me }) => void me.bankDeposit(1)],
    [
      'stays, while the sword behind it is posted',
      ({ me }) => {
        me.mailSend('Bo', '', '', 0, [stack('worn_sword', 1, KEEN)]);
      },
    ],
  ])('that %s withdraws both acceptances', (_, cheat) => {
    const scene = tradeScene([stack(HERB), stack('worn_sword', 1, KEEN), stack('worn_sword', 1, { signer: 'Tester' })]);
    const { me, bo } = scene;
    me.setTradeOffer([{ itemId: 'worn_sword', count: 1 }], 0);
    bo.setTradeOffer([], 500);
    const seen = bo.tradeInfo?.revision ?? 0;
    expect(bo.tradeInfo?.theirs.lines[0].goods).toEqual([stack('worn_sword', 1, KEEN)]);
    expect(me.commitTrade(seen)).toBe(true);
    scene.told();
    cheat(scene);
    expect([bo.commitTrade(seen), scene.told().at(-1)]).toEqual([false, text.offerChanged]);
    expect([bo.tradeInfo?.theirs.accepted, bo.copper]).toEqual([false, 10_000]);
  });
});

describe('an exchange', () => {
  it('moves both sides at once, binds what binds on trade, and leaves locks behind', () => {
    const scene = tradeScene([stack('keen_dirk', 1, { bindOnTrade: true })], [stack(HERB, 7, { locked: true })]);
    const { me, bo, commitBoth, told } = scene;
    me.setTradeOffer([{ itemId: 'keen_dirk', count: 1 }], 100);
    bo.setTradeOffer([{ itemId: HERB, count: 7 }], 350);
    expect(commitBoth()).toEqual([true, true]);
    expect([me.copper, bo.copper, me.inventory]).toEqual([10_250, 9750, [stack(HERB, 7)]]);
    expect(bo.inventory).toEqual([stack('keen_dirk', 1, { bindOnTrade: true, boundTo: String(bo.playerId) })]);
    expect(told()).toContain(text.complete);
    expect([me.tradeInfo, scene.players[0].deedStats.counters.tradesCompleted]).toEqual([null, 1]);
  });

  it('needs room, for which what he gives away counts', () => {
    const full = () => Array.from({ length: bagCapacity([]) }, () => stack('training_mace'));
    const scene = tradeScene([stack('worn_sword')], full());
    const { me, bo, commitBoth, told } = scene;
    me.setTradeOffer([{ itemId: 'worn_sword', count: 1 }], 0);
    expect([commitBoth(), told()]).toEqual([
      [true, false],
      [text.noBagSpace, text.noBagSpace],
    ]);
    me.tradeRequest(bo.playerId);
    bo.tradeAccept();
    me.setTradeOffer([{ itemId: 'worn_sword', count: 1 }], 0);
    bo.setTradeOffer([{ itemId: 'training_mace', count: 1 }], 0);
    expect([commitBoth(), me.inventory]).toEqual([[true, true], [stack('training_mace')]]);
  });

  it('fails when the money has gone elsewhere', () => {
    const { me, bo, world, players, commitBoth, told } = tradeScene([]);
    me.setTradeOffer([], 9990);
    players[0].copper = 9000;
    expect([commitBoth(), told(), bo.copper, world.ctx.trades.size]).toEqual([
      [true, false],
      [text.goodsGone, text.goodsGone],
      10_000,
      0,
    ]);
  });
});

test.each<[string, (scene: TradeScene) => void]>([
  ['one walks off', ({ world, bo }) => teleport(world, bo.player, { x: 16, z: 0 })],
  ['one dies', ({ world, bo }) => void dealDamage(world.ctx, null, bo.player, 1e6, { school: 'fire' })],
  ['one loses his connection', ({ players }) => void Object.assign(players[1], { connectionLost: true })],
  ['one leaves', ({ world, bo }) => world.removePlayer(bo.playerId)],
  ['both have had enough', ({ me, bo }) => void [me, bo].map((side) => side.tradeCancel())],
])('it is over when %s', (_, part) => {
  const scene = tradeScene([]);
  part(scene);
  const said = scene.told();
  expect(said).toContain(text.cancelled);
  expect(said).not.toContain(worldMessages.cannotDoThat);
  expect(scene.world.ctx.trades.size).toBe(0);
});
