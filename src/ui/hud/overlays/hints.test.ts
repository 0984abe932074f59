// @vitest-environment happy-dom
import { describe, expect, test, vi } from 'vitest';
import { abilityDefs } from '../../../game/content/abilities/abilityDefs';
import { type PlayerClass, TICK_SECONDS } from '../../../game/content/shared/constants';
import { angleToward, distXZ } from '../../../game/content/shared/geometry';
import { npcDefs } from '../../../game/content/zones/allZones';
import { SettingsStore } from '../../../game/settings/settings';
import { applyAura } from '../../../game/sim/auras/applyAura';
import { makeAura } from '../../../game/sim/auras/makeAura';
import { queueQuestLetter } from '../../../game/sim/economy/postOffice';
import { addItem } from '../../../game/sim/items/bags';
import type { Entity } from '../../../game/sim/world/entity';
import { addMob, hold, run, testWorld } from '../../../game/sim/world/testWorld';
import type { World } from '../../../game/sim/world/world';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import { ActionBarState } from '../../bars/actionBarState';
import { BarStorage } from '../../bars/barStorage';
import { SlotUse } from '../../bars/slotUse';
import type { HudServices } from '../services';
import { Hints } from './hints';

vi.mock('../../../icons/images', () => ({ iconImageUrl: (_kind: string, id: string) => `icon:${id}` }));

const CLASSES: PlayerClass[] = [
  'warrior',
  'paladin',
  'hunter',
  'rogue',
  'priest',
  'shaman',
  'mage',
  'warlock',
  'druid',
];
const ARMS_LENGTH = 3; // yards
const QUARTER_TICKS = 0.25 / TICK_SECONDS;

const shownHint = () => document.querySelector('#hint.shown')?.textContent ?? '';

/** He has learnt to walk, and has clicked a wolf. */
function newcomer(playerClass: PlayerClass, wolfAt: number, seed: number, level = 1) {
  localStorage.clear();
  localStorage.setItem('qel_hints', '["move"]');
  document.body.innerHTML = '<div id="hud-overlay"></div>';
  const provisioner = { ...npcDefs.trader_wilkes, pos: { x: 0, z: -300 } };
  const world = testWorld({ playerClass, seed, level, npcs: [provisioner] });
  const { player } = world;
  const bars = new ActionBarState({
    playerClass,
    storage: new BarStorage(playerClass, player.name),
    knownAbilityIds: () => world.known.map(({ def }) => def.id),
    talentSpec: () => null,
    playerLevel: () => 1,
    hasAuraKind: () => false,
    isInSportMatch: () => false,
    isLevelLent: () => false,
    prefersFirstSeatAction: () => false,
  });
  bars.syncKnownAbilities();
  const use = new SlotUse({
    world: () => world,
    settings: new SettingsStore(),
    actionAt: (slot) => (slot === 0 ? 'attack' : bars.actionAt(slot)),
    hoveredUnitId: () => null,
    flashActionSlot() {},
    showReticle() {},
  });
  const shut = { isOpen: false };
  const bindings = { primaryLabel: (action: string) => action, areOutOfReach: false };
  const hints = new Hints({
    world: () => world,
    actionBars: { actions: bars.actionState },
    windows: { loot: shut, questDialog: shut, map: shut, bags: shut },
    loadedWindow: () => undefined,
    picture: { cameraYaw: () => 0 },
    bindings,
  } as unknown as HudServices);
  const wolf = addMob(world, 'forest_wolf', { x: 0, z: wolfAt });
  world.targetEntity(wolf.id);
  return { world, wolf, hints, use, bindings };
}

/** He reads each hint for a while, and then does just what it says, once. */
function followHints(playerClass: PlayerClass, wolfAt: number, readingSeconds: number, seed: number) {
  const { world, wolf, hints, use } = newcomer(playerClass, wolfAt, seed);
  const { player } = world;
  // Who mends himself has something to mend.
  player.hp = Math.round(0.75 * player.maxHp);
  const refusals: string[] = [];
  const pressed: string[] = [];
  let reading = { text: '', since: 0, done: false };
  for (let tick = 0; world.time < 60 && !wolf.dead && !player.dead; tick++) {
    if (tick % QUARTER_TICKS === 0) hints.everyQuarter(world.time * 1000);
    const text = shownHint();
    if (text !== reading.text) reading = { text, since: world.time, done: false };
    const heeds = !reading.done && world.time - reading.since >= readingSeconds;
    const walks = heeds && /^Walk (up to it|closer)/.test(text) && distXZ(player.pos, wolf.pos) > ARMS_LENGTH;
    hold(world, { forward: walks }, angleToward(player.pos, wolf.pos));
    const slot = /slot(\d)/.exec(text)?.[1];
    if (heeds && !walks && slot) {
      reading.done = true;
      pressed.push(text);
      use.castSlot(Number(slot));
    }
    for (const event of world.tick()) {
      hints.onEvent(event);
      if (event.type === 'error') refusals.push(`${event.text} after "${pressed.at(-1)}"`);
      if (event.type === 'castStart' && event.entityId === player.id) use.onOwnCastStart(event.ability);
      if (event.type === 'castStop' && event.entityId === player.id) use.onOwnCastStop(event.success);
    }
  }
  return { refusals, pressed, struck: wolf.hp < wolf.maxHp };
}

function shownDuring(world: World, hints: Hints, seconds: number): string {
  const shown = new Set<string>();
  for (const end = world.time + seconds; world.time < end; ) {
    for (const event of run(world, 1)) hints.onEvent(event);
    hints.everyQuarter(world.time * 1000);
    shown.add(shownHint());
  }
  return [...shown].filter(Boolean).join('\n');
}

describe('following the hints of a first fight to the letter', () => {
  test('a key is not named while the foe is behind the caster, nor once it is gone', () => {
    const { world, wolf, hints } = newcomer('mage', -15, 1);
    run(world, 4);
    const shownAt = (seconds: number) => {
      hints.everyQuarter(seconds * 1000);
      return shownHint();
    };
    expect(shownAt(4)).toMatch(/^Walk closer/);
    world.player.facing = angleToward(world.player.pos, wolf.pos);
    shownAt(7);
    expect(shownAt(9)).toMatch(/slot1 to cast/);
    world.targetEntity(null);
    expect(shownAt(9.25)).toBe('');
  });

  test('a marksman with a foe at his heels is told what gets him away, until he has done it', () => {
    const { world, wolf, hints, bindings } = newcomer('hunter', 6, 1, 4);
    run(world, 4);
    Object.assign(world.player, { inCombat: true });
    Object.assign(wolf.pos, { x: world.player.pos.x, z: world.player.pos.z + 6 });
    const shownFrom = (start: number) =>
      Array.from({ length: 10 }, (_, second) => {
        hints.everyQuarter((start + second) * 1000);
        return shownHint();
      });
    expect(shownFrom(4)).toContainEqual(expect.stringMatching(/^Too near to shoot: press slot\d+ for Trailbreak\.$/));
    // On a phone no button shows it: it lies behind that of his knife.
    bindings.areOutOfReach = true;
    hints.relocalize();
    expect(shownHint()).toBe('Now use Trailbreak: hold  and slide to it.');
    expect(document.querySelector<HTMLElement>('#hint i:last-of-type')?.style.backgroundImage).toMatch(/raptor_strike/);
  });

  test('a marksman who has only used his knife is still told to shoot', () => {
    const { world, wolf, hints } = newcomer('hunter', 3, 1);
    run(world, 4);
    const shownWithWolfAt = (yards: number, autoAttack: boolean) => {
      Object.assign(world.player, { autoAttack, inCombat: false });
      Object.assign(wolf.pos, { x: world.player.pos.x, z: world.player.pos.z + yards });
      return Array.from({ length: 20 }, () => {
        now += 1000;
        hints.everyQuarter(now);
        return shownHint();
      }).join();
    };
    let now = 4000;
    expect(shownWithWolfAt(3, true)).not.toMatch(/to shoot/);
    expect(shownWithWolfAt(20, false)).toMatch(/slot0 to shoot/);
  });

  test.each<[PlayerClass, string, number, boolean]>([
    ['warrior', 'out of reach', 20, true],
    ['hunter', 'out of reach', 45, true],
    ['hunter', 'within bowshot', 20, false],
    ['paladin', 'dead', 3, true],
    ['mage', 'none', 3, true],
  ])(
    'a %s whose target is %s (%i yd) while a wolf bites him hears how to turn on it: %s',
    (playerClass, state, yards, isTold) => {
      const { world, wolf, hints } = newcomer(playerClass, yards, 1);
      Object.assign(wolf, { dead: state === 'dead', corpseTimer: 60 });
      if (state === 'none') world.targetEntity(null);
      run(world, 4);
      const biter = addMob(world, 'forest_wolf', { x: 0, z: -2 });
      Object.assign(biter, { aggroTargetId: world.playerId, inCombat: true, hp: 1e4, maxHp: 1e4 });
      Object.assign(world.player, { inCombat: true, hp: 1e4, maxHp: 1e4 });
      expect(/press target to target your attacker/.test(shownDuring(world, hints, 8))).toBe(isTold);
      if (!isTold) return;
      world.tabTarget();
      expect(world.player.targetId).toBe(biter.id);
      hints.everyQuarter(world.time * 1000);
      expect(shownHint()).not.toMatch(/attacker/);
    },
  );

  test('a marksman at blows hears to begin the next fight from afar', () => {
    const { world, hints } = newcomer('hunter', 3, 1);
    run(world, 4);
    world.startAutoAttack();
    expect(shownDuring(world, hints, 6)).toMatch(/^Too near to shoot: press slot1 .*from farther away\.$/m);
  });

  test.each<[PlayerClass, number, string]>([
    ['warrior', 1, 'battle_shout'],
    ['paladin', 4, 'devotion_ward'],
    ['hunter', 2, 'trueshot_aura'],
    ['shaman', 1, 'rockbiter_weapon'],
  ])('a %s of level %i who has won a fight hears of his %s, until he has used it', (playerClass, level, blessing) => {
    const { world, hints } = newcomer(playerClass, 200, 1, level);
    world.targetEntity(null);
    run(world, 4);
    Object.assign(world.player, { resource: world.player.maxResource });
    expect(shownDuring(world, hints, 20)).not.toMatch(/for a long while/);
    hints.onEvent({ type: 'xp', amount: 50 } as WorldEvent);
    const { name } = abilityDefs[blessing];
    expect(shownDuring(world, hints, 60)).toContain(`${name} makes you stronger for a long while`);
    world.castAbility(blessing);
    shownDuring(world, hints, 5);
    expect(shownDuring(world, hints, 60)).not.toMatch(/for a long while/);
  });

  test('a paladin who knows his hammer still hears of his light when he is hurt', () => {
    const { world, hints } = newcomer('paladin', 3, 1, 2);
    world.startAutoAttack();
    run(world, 4);
    world.castAbility('hammer_of_justice');
    expect(shownDuring(world, hints, 3)).not.toMatch(/Mending Light/);
    world.player.hp = Math.round(world.player.maxHp / 2);
    expect(shownDuring(world, hints, 3)).toMatch(/^You are hurt: .* Mending Light\.$/m);
  });

  test('on a phone a shout lies behind the stances, which the button of the one that is on stands for', () => {
    const { world, hints, bindings } = newcomer('warrior', 200, 1);
    world.targetEntity(null);
    world.castAbility('battle_stance');
    run(world, 4);
    bindings.areOutOfReach = true;
    hints.onEvent({ type: 'xp', amount: 50 } as WorldEvent);
    hints.everyQuarter(4000);
    expect(shownHint()).toBe('Now use Iron Bellow: hold  and slide to it.');
    expect(document.querySelector<HTMLElement>('#hint i:last-of-type')?.style.backgroundImage).toMatch(/battle_stance/);
  });

  test('what one learns by levelling is pointed out when it would work, until it is tried', () => {
    const { world, wolf, hints } = newcomer('paladin', 15, 1, 3);
    world.startAutoAttack();
    run(world, 4);
    for (const unit of [wolf, world.player]) Object.assign(unit, { hp: 1e4, maxHp: 1e4 });
    for (const abilityId of ['hammer_of_justice', 'hammer_of_grace'])
      hints.onEvent({ type: 'learnAbility', abilityId, rank: 1 } as WorldEvent);
    expect(shownDuring(world, hints, 3)).toMatch(/^You have learned Hammer of Grace: press slot\d/m);
    world.castAbility('hammer_of_grace');
    // The wolf runs up, into the reach of the other, which does no damage.
    expect(shownDuring(world, hints, 8)).toMatch(/^You have learned Sundering Gavel/m);
    world.castAbility('hammer_of_justice');
    shownDuring(world, hints, 1);
    expect(shownDuring(world, hints, 60)).not.toMatch(/You have learned/);
  });

  test('who has spent his mana is told to drink, if he has water', () => {
    const { world, hints } = newcomer('mage', 200, 1);
    world.targetEntity(null);
    run(world, 4);
    let now = 4000;
    const shownWith = (mana: number) => {
      world.player.resource = mana * world.player.maxResource;
      return Array.from({ length: 60 }, () => {
        now += 1000;
        hints.everyQuarter(now);
        return shownHint();
      }).join();
    };
    expect(shownWith(0.4)).not.toMatch(/drink water/);
    const water = world.record.inventory.splice(0);
    expect(shownWith(0.2)).not.toMatch(/drink water/);
    world.record.inventory.push(...water);
    expect(shownWith(0.2)).toMatch(/drink water/);
  });

  test('who is hurt is told to eat, and where bread is sold once his own is gone', () => {
    const { world, hints } = newcomer('warrior', 200, 1);
    world.targetEntity(null);
    run(world, 4);
    const hintsWhenHurt = () => {
      world.player.hp = 0.3 * world.player.maxHp;
      return shownDuring(world, hints, 5);
    };
    expect(hintsWhenHurt()).toMatch(/over a meal/);
    world.record.inventory = [];
    expect(hintsWhenHurt()).toMatch(/^You have nothing left to eat\. Trader Wilkes sells bread/m);
  });

  test('who was set upon by two is told afterwards how to fight one alone', () => {
    const { world, wolf, hints } = newcomer('warrior', 4, 1);
    const other = addMob(world, 'forest_wolf', { x: 2, z: 4 });
    run(world, 4);
    const afterFight = (hunters: Entity[]) => {
      for (const unit of [wolf, other]) unit.aggroTargetId = hunters.includes(unit) ? world.playerId : null;
      world.player.inCombat = true;
      now += 2000;
      hints.everyQuarter(now);
      world.player.inCombat = false;
      return Array.from({ length: 8 }, () => {
        now += 1000;
        hints.everyQuarter(now);
        return shownHint();
      }).join();
    };
    let now = 4000;
    world.player.autoAttack = true;
    expect(afterFight([wolf])).not.toMatch(/fight it alone/);
    expect(afterFight([wolf, other])).toMatch(/step back and fight it alone/);
  });

  test('whose attack a hex has stopped is told to take it up again, once he is himself', () => {
    const { world, wolf, hints } = newcomer('warrior', 3, 1);
    world.startAutoAttack();
    run(world, 4);
    for (const unit of [wolf, world.player]) Object.assign(unit, { hp: 1e4, maxHp: 1e4 });
    applyAura(world.ctx, world.player, makeAura(wolf, 'hex', 'Hex', 'polymorph', 4, 0));
    expect(shownDuring(world, hints, 3)).not.toMatch(/hex/);
    expect(shownDuring(world, hints, 5)).toMatch(/^The hex has stopped your attack\. Press slot0/m);
    world.startAutoAttack();
    shownDuring(world, hints, 1);
    expect(shownHint()).not.toMatch(/hex/);
  });

  test('who passes over a hint is not told it after every fight', () => {
    const { world, hints } = newcomer('warrior', 200, 1);
    world.targetEntity(null);
    run(world, 4);
    let told = 0;
    for (let fight = 0; fight < 20; fight++) {
      world.player.inCombat = true;
      hints.everyQuarter(4000 + fight * 20_000);
      world.player.inCombat = false;
      for (let second = 5; second < 9; second++) hints.everyQuarter(4000 + fight * 20_000 + second * 1000);
      told += Number(/look around/.test(shownHint()));
    }
    expect([told > 0, told < 5]).toEqual([true, true]);
  });

  test('who puts things on by himself is told to wear only what serves him better', () => {
    const { world, hints } = newcomer('mage', 200, 1);
    world.targetEntity(null);
    world.setAutoEquip(false);
    run(world, 4);
    const hintsAfterFinding = (itemId: string) => {
      addItem(world.ctx, world.playerId, itemId);
      return shownDuring(world, hints, 60);
    };
    expect(hintsAfterFinding('hobnail_boots')).not.toMatch(/to wear/);
    expect(hintsAfterFinding('apprentice_robe')).not.toMatch(/to wear/);
    expect(hintsAfterFinding('eastbrook_wool_trousers')).toMatch(/to wear/);
  });

  test.each(CLASSES)(
    'leads a %s after his first quest to a letter, and shows him what it has brought',
    (playerClass) => {
      const { world, hints } = newcomer(playerClass, 200, 1);
      world.targetEntity(null);
      queueQuestLetter(world.ctx, world.playerId, 'q_wolves');
      expect(shownDuring(world, hints, 60)).toMatch(/letter from Weaver Ottilie waits/);
      const [letter] = world.ctx.postOffice.mail;
      for (const { itemId } of letter.items) addItem(world.ctx, world.playerId, itemId);
      expect(shownDuring(world, hints, 10)).toMatch(/^Equipped: Eastbrook Wool Trousers/);
    },
  );

  test.each(CLASSES)('earns a %s no refusal, and draws blood', (playerClass) => {
    let abilitiesPressed = 0;
    for (const wolfAt of [3, 7, 14, 22, 29, 45]) {
      for (const readingSeconds of [0.5, 1.5, 3]) {
        const { refusals, pressed, struck } = followHints(
          playerClass,
          wolfAt,
          readingSeconds,
          wolfAt + readingSeconds * 2,
        );
        abilitiesPressed += pressed.filter((hint) => hint.includes('slot1')).length;
        expect
          .soft({ refusals, struck }, `${wolfAt} yd, ${readingSeconds} s: ${pressed}`)
          .toEqual({ refusals: [], struck: true });
      }
    }
    expect(abilitiesPressed).toBeGreaterThan(0);
  });
});
