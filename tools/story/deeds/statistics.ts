// How each statistic grows by one more.
import type { DeedStatKey } from '../../../src/game/content/shared/constants';
import { npcDefs } from '../../../src/game/content/zones/allZones';
import { counterScene } from '../../../src/game/sim/economy/testCounters';
import { stack } from '../../../src/game/sim/items/testGoods';
import { workshop } from '../../../src/game/sim/professions/testWorkshop';
import { addMob, run, teleport } from '../../../src/game/sim/world/testWorld';
import { layTable } from '../../realm/wire/testClients';
import { type Attempt, corpse, fall, hero, strike, strikeDown } from './attempt';
import { dungeonClear, riftClear } from './depths';

const HERB = 'silverleaf_herb';
const JERKY = 'recipe_tough_jerky';
const SWORD = 'recipe_ironedge_longsword';
const SWORD_GOODS: [string, number][] = [
  ['iron_ore', 5],
  ['rough_hide', 1],
  ['smithing_flux', 2],
];

/**
 * One scene serves for damage, critical hits and the dummy: the foe has to last, not die.
 */
function blow(mobId: string): Attempt {
  const { world, pid } = hero();
  const foe = addMob(world, mobId, { x: 0, z: 2 });
  return {
    world,
    pid,
    earn() {
      strike(world, pid, foe);
      // Set after the first strike, so that it replaces whatever health the foe had left and
      // carries it through the two minutes.
      foe.hp = foe.maxHp = 1e6;
      // Long enough for a critical one.
      run(world, 120);
    },
  };
}

function kill(mobId: string): Attempt {
  const { world, pid } = hero();
  const foe = addMob(world, mobId, { x: 0, z: 2 });
  return { world, pid, earn: () => strikeDown(world, pid, foe) };
}

function craft(recipeId: string, goods: [string, number][], luck = false): Attempt {
  const { world, me } = workshop(goods.map(([itemId, count]) => stack(itemId, count)));
  me.knownRecipes.add(recipeId);
  me.copper = 10_000;
  // From here on each call of `next` in this world yields 0, the lowest draw. This is what the
  // masterwork row relies on.
  if (luck) world.ctx.rng.next = () => 0;
  return { world, pid: world.playerId, earn: () => world.craftItem(recipeId) };
}

/** Two who stand beside each other at every counter. */
function pair() {
  // The first of the two holds five herbs and the second nothing. Statistics are read for the
  // first, whose id is returned as `pid`.
  const scene = counterScene([[stack(HERB, 5)], []]);
  const [me, bo] = scene.players.map(({ entityId }) => scene.world.seat(entityId));
  return { ...scene, me, bo, pid: me.playerId };
}

function duel(wins: boolean): Attempt {
  const { world, me, bo, pid, wait } = pair();
  me.duelRequest(bo.playerId);
  bo.duelAccept();
  // The duel must be active before `earn`, whose run stops as soon as the state is anything else.
  // Without this wait it could end at once.
  wait(3.1);
  // `pid` remains the first player either way: for a lost duel it is the other who strikes him.
  const [winner, loser] = wins ? [me, bo] : [bo, me];
  return {
    world,
    pid,
    earn() {
      strike(world, winner.playerId, loser.player);
      run(world, 30, () => world.duelInfo?.state !== 'active');
    },
  };
}

export const statistics: Record<DeedStatKey, () => Attempt | Promise<Attempt>> = {
  kills: () => kill('forest_wolf'),
  deaths() {
    const { world, pid } = hero();
    return { world, pid, earn: () => fall(world, pid) };
  },
  damageDealt: () => blow('forest_wolf'),
  crits: () => blow('forest_wolf'),
  dummyDamage: () => blow('normal_boss_dummy'),
  lootCopper() {
    const { world, pid } = hero();
    const { id } = corpse(world, pid, [], 5);
    return { world, pid, earn: () => world.lootCorpse(id) };
  },
  duelsWon: () => duel(true),
  duelsLost: () => duel(false),
  cardDuelsWon() {
    const { world, pid } = hero({ npcs: [{ ...npcDefs.card_master, pos: { x: 0, z: 3 } }] });
    const foe = world.addPlayer('mage', 'Foe');
    for (const each of [pid, foe]) world.joinCardDuelQueue(each);
    run(world, 0.1);
    const match = world.ctx.cardDuels.get(pid);
    if (!match) throw new Error('nobody sat down');
    // The hands are overwritten so that chance has no say: he holds only nines and his foe only
    // ones.
    Object.assign(match.handA, { hand: [9, 9, 9, 9] });
    Object.assign(match.handB, { hand: [1, 1, 1, 1] });
    return {
      world,
      pid,
      earn() {
        // Each round is nine against one, and winning two of them decides the match. The foe's
        // card is played with his id, the hero's without one.
        for (let round = 0; round < 2; round++) {
          world.playCardInDuel(1, foe);
          world.playCardInDuel(9);
        }
      },
    };
  },
  tradesCompleted() {
    const { world, me, bo, pid, wait } = pair();
    me.tradeRequest(bo.playerId);
    bo.tradeAccept();
    wait();
    me.setTradeOffer([{ itemId: HERB, count: 1 }], 0);
    // Each side commits the revision it sees at that moment. `map` goes through them in order, so
    // the second reads his after the first has committed.
    const earn = () => [me, bo].map((side) => side.commitTrade(side.tradeInfo?.revision ?? 0));
    return { world, pid, earn };
  },
  mailAttachmentsSent() {
    const { world, pid } = pair();
    return { world, pid, earn: () => world.mailSend('Bo', 'For you', '', 0, [stack(HERB)]) };
  },
  craftsPerformed: () => craft(JERKY, [['spider_leg', 3]]),
  partiesJoined() {
    const { world, me, bo, pid } = pair();
    bo.partyInvite(me.playerId);
    return { world, pid, earn: () => me.partyAccept() };
  },
  fullPartyDungeonClears: () => dungeonClear('hollow_crypt', 'normal', 5),
  async guildsFounded() {
    // Guilds need more than a bare world, so a whole table is laid and he joins it through a
    // session.
    const table = await layTable();
    const { session } = await table.join('Ann');
    return {
      world: table.world,
      pid: session.playerId,
      async earn() {
        session.guildCreate('Night Watch');
        // The request has to be carried through by a step of the table, so `earn` is async and
        // must be awaited.
        await table.step();
      },
    };
  },
  marketSaleCopper() {
    const { world, me, bo, pid, wait } = pair();
    me.marketList(HERB, 1, 50);
    // The market's own wares are listed as well; leaving them out finds the herb he has just put
    // up.
    const [listing] = world.ctx.market.marketListings.filter(({ house }) => !house);
    wait();
    bo.marketBuy(listing.id);
    wait();
    // The sale itself belongs to the preparation. The statistic grows only when he collects the
    // money.
    return { world, pid, earn: () => me.marketCollect() };
  },
  groundObjectsLooted() {
    const { world, pid } = hero({ objects: [{ itemId: HERB, name: 'Herb', positions: [{ x: 0, z: 2 }] }] });
    const [object] = [...world.ctx.entities.values()].filter(({ objectItemId }) => objectItemId === HERB);
    return { world, pid, earn: () => world.pickUpObject(object.id) };
  },
  dungeonFinalBossKills: () => dungeonClear('hollow_crypt', 'normal'),
  thunzharrKills: () => kill('thunzharr_waking_peak'),
  bloatCleanKills() {
    const { world, pid, unit } = hero({ playerClass: 'mage' });
    const bloat = addMob(world, 'bog_bloat', { x: 0, z: 25 });
    return {
      world,
      pid,
      earn() {
        // With one point of health left, the first fireball that hits is enough.
        bloat.hp = 1;
        world.targetEntity(bloat.id);
        unit.facing = 0;
        // The condition also does the work: each time it is asked, it puts the bloat back at 25
        // yards, so that it never comes close, and starts a new fireball if none is being cast.
        // The run ends with its death, or after 30 seconds.
        run(world, 30, () => {
          teleport(world, bloat, { x: 0, z: 25 });
          if (!unit.castingAbility) world.castAbility('fireball');
          return bloat.dead;
        });
      },
    };
  },
  hubCraftsPerformed: () => craft(SWORD, SWORD_GOODS),
  attunementsCompleted() {
    const { world, me } = workshop([], ['forgemistress_darva']);
    // The introduction counts as done before the attunement is asked for, so that the smith will
    // give it.
    me.questsDone.add('q_prof_intro');
    world.acceptQuest('q_prof_attune_smith', 'weaponcrafting+armorcrafting');
    const entry = me.questLog.get('q_prof_attune_smith');
    if (!entry) throw new Error('she asks nothing of him');
    // The work she asks for is skipped by marking the quest ready. The counts are those resolved
    // for him, or 4 if there are none.
    Object.assign(entry, { state: 'ready', counts: entry.resolvedCounts ?? [4] });
    return { world, pid: world.playerId, earn: () => world.turnInQuest('q_prof_attune_smith') };
  },
  masterworksCrafted: () => craft(SWORD, SWORD_GOODS, true),
  salvagesPerformed() {
    const { world } = workshop([stack('thorium_warblade')]);
    return { world, pid: world.playerId, earn: () => world.salvageItem('thorium_warblade') };
  },
  riftClears: () => riftClear('C'),
  riftSRankClears: () => riftClear('S'),
};
