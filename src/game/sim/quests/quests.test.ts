import { describe, expect, it } from 'vitest';
import type { PlayerClass } from '../../content/shared/constants';
import { questDefs } from '../../content/zones/allQuests';
import type { QuestLogEntry } from '../../content/zones/quest';
import { dealDamage } from '../combat/damage';
import { type GoodsScene, goodsScene, stack } from '../items/testGoods';
import { createPlayerRecord } from '../world/population/createPlayerRecord';
import { addMob, eventsOf, teleport } from '../world/testWorld';
import { questAvailability } from './availability';
import { restoreCadenceMap, saveCadenceMap } from './cadence';
import { fillObjectives } from './objectives';

const finish = ({ world, me }: GoodsScene, questId: string) =>
  fillObjectives(world.ctx, me, questDefs[questId], me.questLog.get(questId) as QuestLogEntry);

describe('quests', () => {
  it.each<[string, PlayerClass, number, string[], string]>([
    ['q_wolves', 'mage', 1, ['q_wolves'], 'done'],
    ['q_greyjaw', 'mage', 9, [], 'unavailable'],
    ['q_greyjaw', 'mage', 1, ['q_wolves'], 'available'],
    ['q_mine', 'mage', 3, [], 'unavailable'],
    ['q_divine_tome', 'mage', 6, ['q_bones'], 'unavailable'],
    ['q_divine_tome', 'paladin', 6, ['q_bones'], 'available'],
    ['q_hollow', 'mage', 20, ['q_rite'], 'available'],
    ['q_prof_attune_smith', 'mage', 1, [], 'available'],
    ['q_prof_amends_smith', 'mage', 20, [], 'unavailable'],
    ['q_prof_workorder_forge', 'mage', 1, ['q_prof_workorder_forge'], 'available'],
    ['q_nowhere', 'mage', 1, [], 'unavailable'],
  ])('%s for a %s of level %i after %o is %s', (questId, cls, level, done, state) => {
    const seeker = { ...createPlayerRecord(1, cls, 'Seeker', 0), questsDone: new Set(done) };
    expect(questAvailability(questId, seeker, level, 0)).toBe(state);
  });

  it('count kills up to the mark and pay once', () => {
    const { world, me, errors } = goodsScene([], ['marshal_redbrook']);
    world.acceptQuest('q_wolves');
    world.turnInQuest('q_wolves');
    for (let kills = 0; kills < 9; kills++)
      dealDamage(world.ctx, world.player, addMob(world, 'forest_wolf', { x: 2, z: 0 }), 999, { school: 'physical' });
    expect(me.questLog.get('q_wolves')).toMatchObject({ counts: [8], state: 'ready' });
    const earned = me.lifetimeXp;
    teleport(world, world.player, { x: 0, z: 9.1 });
    world.turnInQuest('q_wolves');
    teleport(world, world.player, { x: 0, z: 9 });
    world.turnInQuest('q_wolves');
    world.turnInQuest('q_wolves');
    expect(errors()).toEqual(['That quest is not complete.', 'Too far away.', 'That quest is not in your log.']);
    expect([me.copper, me.lifetimeXp - earned]).toEqual([75, 250]);
  });

  it('follow the bags down as well as up', () => {
    const { world } = goodsScene([stack('boar_hide', 5)], ['trader_wilkes']);
    world.acceptQuest('q_boars');
    expect(world.questState('q_boars')).toBe('ready');
    world.discardItem('boar_hide', 2);
    const told = world
      .tick()
      .flatMap((event) =>
        event.type === 'questProgress' ? event.current : event.type === 'questAccepted' ? 'accepted' : [],
      );
    expect([told, world.questState('q_boars')]).toEqual([['accepted', 5, 3], 'active']);
  });

  it('refuse a reward that has no room, and count the cell that the hand-in frees', () => {
    const scene = goodsScene([], ['marshal_redbrook']);
    const { world, me } = scene;
    me.questsDone.add('q_wolves');
    for (const questId of ['q_greyjaw', 'q_bandits']) {
      world.acceptQuest(questId);
      finish(scene, questId);
    }
    scene.fillBags();
    world.tick();
    world.turnInQuest('q_bandits');
    world.turnInQuest('q_greyjaw');
    const events = world.tick();
    expect(eventsOf(events, 'error').map(({ text }) => text)).toEqual(['Your bags are full.']);
    expect(eventsOf(events, 'questProgress')).toEqual([]);
    expect([world.questState('q_bandits'), world.questState('q_greyjaw'), me.inventory.at(-1)]).toEqual([
      'ready',
      'done',
      stack('greyjaw_pelt_cloak'),
    ]);
  });

  it('take fine ore for plain only where it is short, and offer the order again after its wait', () => {
    const ORDER = 'q_prof_workorder_forge';
    const { world, me, carried } = goodsScene(
      [stack('copper_ore', 6), stack('fine_copper_ore', 5)],
      ['forgemistress_darva'],
    );
    world.acceptQuest(ORDER);
    world.turnInQuest(ORDER);
    expect(carried()).toEqual(['fine_copper_ore x3']);
    world.ctx.tickCount += 35_999;
    expect(world.questState(ORDER)).toBe('unavailable');
    world.ctx.tickCount++;
    expect([world.questState(ORDER), saveCadenceMap(me.questCadence, world.ctx.tickCount)]).toEqual([
      'available',
      undefined,
    ]);
    expect([...restoreCadenceMap({ far: 100_000, past: 4000, odd: 'soon' }, 5000, 36_000)]).toEqual([['far', 41_000]]);
  });

  it('hand out their tool once, even into full bags, and cannot be had through one’s own link', () => {
    const { world, me, fillBags, errors } = goodsScene([], ['foreman_odell']);
    fillBags();
    world.acceptQuest('q_prof_intro');
    world.abandonQuest('q_prof_intro');
    world.acceptQuest('q_prof_intro');
    world.acceptLinkedQuest('q_wolves', me.entityId);
    expect([me.inventory.length, errors()]).toEqual([17, ["You must be in Tester's party to accept that quest."]]);
  });

  it('are not over for who has thrown away what came with them: the giver has another', () => {
    const { world, me, npc, carried } = goodsScene([], ['warden_fenwick']);
    me.questsDone.add('q_idols');
    world.acceptQuest('q_deepfen_purge');
    world.discardItem('firebottle');
    for (const _ of 'twice') world.greetNpc(npc.id);
    expect(carried()).toEqual(['firebottle x1']);
  });
});
