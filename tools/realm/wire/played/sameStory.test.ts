import { expect, test } from 'vitest';
import { type Adventurer, least, levellingSpecs } from '../../../story/adventurer';
import { accept, fulfil, handIn } from '../../../story/errands';
import { restock } from '../../../story/shopping';
import { expectSameOnBothSides } from '../testReplay';

test('a new mage does his first quest and trades', async () => {
  const world = await expectSameOnBothSides('mage', (hero) => {
    accept(hero, 'q_wolves');
    fulfil(hero, 'q_wolves');
    handIn(hero, 'q_wolves');
    restock(hero);
    const { mainhand = '' } = hero.world.equipment;
    hero.world.unequipItem('mainhand');
    hero.world.sellItem(mainhand);
    hero.tick();
    hero.world.buyBackItem(mainhand);
    accept(hero, 'q_boars');
    fulfil(hero, 'q_boars');
  });
  expect([world.questState('q_wolves'), world.questState('q_boars')]).toEqual(['done', 'ready']);
});

// Between them: a pet and minions, charges, a gauge, effects on the ground, forms and stealth.
test.each(['warlock', 'paladin', 'mage', 'druid'] as const)(
  'a grown %s tries all that he knows on the wolves',
  async (cls) => {
    const play = (hero: Adventurer) => {
      const { world, me } = hero;
      world.applyTalents({ spec: levellingSpecs[cls], rows: {} });
      world.saveLoadout('Hunting', []);
      const wolves = [...world.entities.values()].filter((unit) => unit.templateId === 'forest_wolf');
      const wolf = () =>
        least(
          wolves.filter(({ dead }) => !dead),
          (unit) => hero.distanceTo(unit),
        ) ?? expect.unreachable();
      for (const { def } of world.known.filter(({ def }) => !def.passive)) {
        hero.until(
          'the way to a wolf',
          60,
          () => hero.distanceTo(wolf()) < 5,
          () => hero.approach(wolf().pos, 0),
        );
        hero.halt(wolf());
        world.targetEntity(wolf().id);
        if (def.targetMode === 'position') world.castAbilityAt(def.id, wolf().pos);
        else world.castAbility(def.id);
        hero.tick();
        hero.until(
          'the cast',
          20,
          () => !me.castingAbility && me.gcdRemaining === 0,
          () => {},
        );
      }
    };
    const world = await expectSameOnBothSides(cls, play, (each, pid) => each.setPlayerLevel(20, pid));
    expect(world.record.counters.kills).toBeGreaterThan(2);
  },
  120_000,
);
