// A build is chosen by what its tooltips promise. Here the promise is read from their text, and held against a fight.
import { describe, expect, it } from 'vitest';
import { abilityPrimaryEffect } from '../../game/content/abilities/power';
import { talentDefs } from '../../game/content/classes/talentDefs';
import { PLAYER_CLASSES, type PlayerClass } from '../../game/content/shared/constants';
import { cooldownKey } from '../../game/sim/casting/cooldowns';
import { Sparring, type SparringOptions } from '../../game/sim/classes/testSparring';
import { eventsOf, run } from '../../game/sim/world/testWorld';
import { abilityDamageText, abilityDescriptionText, castTimeText, cooldownTexts, costTexts } from './abilityNumbers';
import { castFactorOf } from './reader';

const FIGURES = ['cost', 'castTime', 'cooldown', 'charges', 'amount'] as const;
type Figures = Record<(typeof FIGURES)[number], number> & { others: number[] };
/** Texts are rounded: times to tenths, and both ends of a range. */
const TOLERANCE = { cost: 0, castTime: 0.1, cooldown: 0.1, charges: 0, amount: 1 };
/** A weapon's blow is only partly in the text. */
const WEAPON_EFFECTS = ['weaponStrike', 'weaponDamage'];

const numbersIn = (text = '') => (text.replaceAll(',', '').match(/\d+(\.\d+)?/g) ?? []).map(Number);

function told(fight: Sparring, id: string): Figures {
  const known = fight.known(id);
  const amountText = abilityDamageText(known, fight.player);
  const [first = 0, second = first] = numbersIn(amountText.split('(')[0]);
  const [bonus = 0] = numbersIn(amountText.split('(')[1]);
  const [cooldown = 0, charges = 1] = numbersIn(cooldownTexts(known).join(' ')).reverse();
  const kind = abilityPrimaryEffect(known)?.type ?? '';
  const isBlow = WEAPON_EFFECTS.includes(kind);
  const amount = (kind === 'finisherDamage' ? first + 5 * second : (first + second) / 2) + bonus;
  return {
    cost: known.cost > 0 ? numbersIn(costTexts(known)[0])[0] : 0,
    castTime: numbersIn(castTimeText(known, castFactorOf(fight.player)))[0] ?? 0,
    cooldown,
    charges,
    amount: isBlow ? 0 : amount,
    others: isBlow ? [] : numbersIn(abilityDescriptionText(known, fight.player).replace(amountText, '')),
  };
}

function seen(fight: Sparring, id: string): Figures {
  const { world, player, foe } = fight;
  const known = fight.known(id);
  const { def, effects } = known;
  fight.prepare(known);
  player.hp = Math.ceil(player.maxHp * 0.6);
  // Read where it is paid: by the end of the tick the ability may have given some of it back.
  let resource = player.resource - (effects.some(({ type }) => type === 'lifeTap') ? 300 : 0);
  const changes: number[] = [];
  Object.defineProperty(player, 'resource', {
    get: () => resource,
    set(value: number) {
      if (value !== resource) changes.push(value - resource);
      resource = value;
    },
  });
  const began = world.time;
  const events = fight.press(id);
  const castTime = eventsOf(events, 'castStart')[0]?.time ?? 0;
  const stock = player.abilityCharges?.get(id);
  const waited = world.time - began - (def.channel ? 0 : castTime);
  const left = player.cooldowns.get(cooldownKey(known));
  const cooldown = stock?.rechargeLength ?? (left === undefined ? 0 : left + waited);
  const auras = [...player.auras, ...foe.auras].filter(({ name }) => name === def.name);
  const lasting = auras.map(
    ({ value, duration, tickInterval }) => value * (tickInterval ? duration / tickInterval : 1),
  );
  const others = auras.flatMap(({ value, duration }, index) => [value * 100, duration, lasting[index]]);

  if (effects.some(({ type }) => type === 'groundAoE')) events.push(...run(world, 3));
  const lines = [...eventsOf(events, 'damage'), ...eventsOf(events, 'heal2')]
    .filter((line) => line.ability === def.name && line.amount > 0 && !('hot' in line))
    .sort((a, b) => events.indexOf(a) - events.indexOf(b))
    .map((line) => line.amount + (('overheal' in line && line.overheal) || 0));
  const total = (type: 'damage' | 'heal2') =>
    eventsOf(events, type).reduce((sum, line) => sum + (line.ability === def.name ? line.amount : 0), 0);
  const percentHealed = (100 * total('heal2')) / (total('damage') || Infinity);
  return {
    cost: -(changes.find((change) => change < 0) ?? 0),
    castTime,
    cooldown,
    charges: stock?.maxCharges ?? 1,
    amount: lines[0] ?? lasting[0] ?? 0,
    others: [...others, ...lines, changes[0] ?? 0, percentHealed],
  };
}

/** Every number that reads differently with the build, and what became of it in the fight. */
function changesBetween(cls: PlayerClass, plain: SparringOptions, build: SparringOptions) {
  const before = new Sparring(cls, plain);
  const after = new Sparring(cls, build);
  return after.record.known.flatMap((known) => {
    const { id, passive } = known.def;
    if (passive || !before.world.resolvedAbility(id)) return [];
    const [was, is] = [told(before, id), told(after, id)];
    if (JSON.stringify(was) === JSON.stringify(is)) return [];
    const [did, does] = [seen(new Sparring(cls, plain), id), seen(new Sparring(cls, build), id)];
    const name = `${id} with ${build.talents ?? build.spec}`;
    const named = FIGURES.filter((figure) => was[figure] !== is[figure]).map((figure) => ({
      what: `${name} ${figure}: told ${was[figure]} to ${is[figure]}, seen ${did[figure]} to ${does[figure]}`,
      kept: Math.abs(is[figure] - was[figure] - (does[figure] - did[figure])) <= TOLERANCE[figure],
    }));
    const moved = does.others.map((value, index) => Math.abs(value - did.others[index]));
    const unnamed = is.others.flatMap((value, index) => {
      const by = Math.abs(value - was.others[index]);
      const what = `${name}: told ${was.others} to ${is.others}, seen ${did.others} to ${does.others}`;
      return by > 0 ? [{ what, kept: moved.some((amount) => Math.abs(amount - by) <= 1) }] : [];
    });
    return [...named, ...unnamed];
  });
}

describe('what a tooltip says of a build', () => {
  it('holds in the fight, for every option and specialisation that changes a number', () => {
    const changes = PLAYER_CLASSES.flatMap((cls) => {
      const specs = talentDefs[cls].specs.map(({ id }) => id);
      const options = talentDefs[cls].rows.flatMap((row) => row.options);
      return [null, ...specs].flatMap((spec) => [
        ...changesBetween(cls, {}, { spec }),
        ...options.flatMap(({ id }) => changesBetween(cls, { spec }, { spec, talents: [id] })),
      ]);
    });
    expect(changes.filter(({ kept }) => !kept).map(({ what }) => what)).toEqual([]);
    expect(changes.length).toBeGreaterThan(150);
  });
});
