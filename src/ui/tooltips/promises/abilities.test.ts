// Every figure that an ability's tooltip prints at level 20 must be seen in a fight, and not in the same fight without it.
import { describe, expect, it } from 'vitest';
import { abilityList } from '../../../game/content/abilities/abilityDefs';
import { findEffect } from '../../../game/content/abilities/effect';
import { isTaught } from '../../../game/content/abilities/taught';
import { talentDefs } from '../../../game/content/classes/talentDefs';
import { PLAYER_CLASSES, type PlayerClass } from '../../../game/content/shared/constants';
import { removeAuras } from '../../../game/sim/auras/applyAura';
import { refreshKnownAbilities } from '../../../game/sim/casting/known';
import { Sparring, type SparringOptions } from '../../../game/sim/classes/testSparring';
import { resolveMeleeHit } from '../../../game/sim/combat/melee';
import { abilityCostLine, abilityDescriptionText } from '../abilityNumbers';
import { castFactorOf } from '../reader';
import { ABILITY_OCCASIONS, STAND_INS } from './testAbilityOccasions';
import { brokenPromises, type Subject } from './testPromises';
import { play } from './testScripts';

/** No talent grants these. */
const OUT_OF_REACH = ['aspect_of_the_wild', 'frost_trap', 'curse_of_exhaustion'];
/** They gain or lose a beast, and print no figure; see `pets/pets.test.ts`. */
const TAMING = ['tame_beast', 'dismiss_pet'];

function sparring(cls: PlayerClass, build: SparringOptions): Sparring {
  const fight = new Sparring(cls, build);
  for (const { requiresQuest } of abilityList) if (requiresQuest) fight.record.questsDone.add(requiresQuest);
  refreshKnownAbilities(fight.world.ctx, fight.record, false);
  return fight;
}

function subjectOf(cls: PlayerClass, build: SparringOptions, id: string): Subject {
  const reader = sparring(cls, build);
  const button = STAND_INS[id]?.button ?? id;
  const { passive, exclusiveGroup } = reader.known(button).def;
  const scripts = [ABILITY_OCCASIONS[id] ?? '!', ABILITY_OCCASIONS[`${id} ${build.spec}`] ?? []]
    .flatMap((occasion) => (typeof occasion === 'string' ? occasion.split(' | ') : []))
    .map((script) => script.replace(/!(?!\w)/g, passive ? '' : `!${button}`));
  const subject: Subject = {
    text: '',
    scripts,
    play(script, withIt) {
      const [steps, spec = build.spec] = script.split('> ').reverse();
      const fight = sparring(cls, { ...build, spec });
      // A warrior takes up his stance unasked.
      if (!withIt && (passive || exclusiveGroup === 'warrior_stance')) {
        fight.record.known = fight.record.known.filter(({ def }) => def.id !== id);
        removeAuras(fight.world.ctx, fight.player, (aura) => aura.id === id);
      }
      // Some rules ask for the passive itself, others for the specialisation that has it.
      if (!withIt && passive) fight.record.talentMods.spec = null;
      return play(fight, steps, withIt);
    },
  };
  const read = () => {
    const { world, player } = reader;
    const known = reader.known(button);
    const normalizedInstant = findEffect(known.effects, 'weaponStrike')?.normalized;
    expect(known.def.id).toBe(id);
    subject.text = `${abilityDescriptionText(known, player, build)} ${abilityCostLine(known, castFactorOf(player))}`;
    subject.plainBlow = resolveMeleeHit(world.ctx, player, reader.foe, 0, null, { normalizedInstant })?.damage;
  };
  // As it reads at the moment of the press: in the shape and with the weapon that it asks for.
  if (passive) read();
  else
    play(
      reader,
      scripts[0]
        .replace(/^\w+> /, '')
        .replace(/[#$]\d+/g, '6')
        .replace(/(!\S+).*/, '$1'),
      false,
      read,
    );
  return subject;
}

/** Each ability once for every way in which it reads. */
function subjectsOf(cls: PlayerClass): Map<string, Subject> {
  const { specs, rows } = talentDefs[cls];
  const granting = rows.flatMap(({ options }) => options.filter(({ effect }) => effect.grant));
  const builds: SparringOptions[] = [
    {},
    ...specs.map(({ id }) => ({ spec: id })),
    ...granting.map(({ id }) => ({ talents: [id] })),
  ];
  const subjects = new Map<string, Subject>();
  const texts = new Set<string>();
  for (const build of builds) {
    const { record } = sparring(cls, build);
    for (const known of record.known) {
      const text = known.def.id + abilityDescriptionText(known, undefined, build) + abilityCostLine(known);
      if (texts.has(text) || TAMING.includes(known.def.id)) continue;
      texts.add(text);
      subjects.set(`${known.def.id} ${build.spec ?? ''}`, subjectOf(cls, build, known.def.id));
    }
  }
  for (const { id } of abilityList.filter((def) => def.class === cls && def.id in STAND_INS)) {
    subjects.set(`${id} `, subjectOf(cls, STAND_INS[id], id));
  }
  return subjects;
}

describe.each(PLAYER_CLASSES)('the abilities of a %s', (cls) => {
  it('do what their tooltips say', () => {
    const subjects = subjectsOf(cls);
    const broken = [...subjects].flatMap(([name, subject]) => brokenPromises(name, subject));
    const tried = [...subjects.keys()].map((name) => name.split(' ')[0]);
    const untried = abilityList.filter(
      (def) => def.class === cls && isTaught(def) && ![...tried, ...OUT_OF_REACH, ...TAMING].includes(def.id),
    );
    expect(
      [...broken, ...untried.map(({ id }) => `${id} was not tried`)],
      'These figures made no difference in a fight. If one press is not enough, see testAbilityOccasions.ts',
    ).toEqual([]);
  });
});

it('a wrong amount, radius, duration, share or count would be noticed', () => {
  const misprints: [PlayerClass, string, RegExp][] = [
    ['mage', 'frostbolt', /\d+(?= \(\+)/],
    ['mage', 'frostbolt', /\d+(?=%)/],
    ['mage', 'frost_nova', /\d+(?= yards)/],
    ['warlock', 'corruption', /\d+(?= sec\.)/],
    ['shaman', 'lightning_shield', /^\d+/],
  ];
  for (const [cls, id, figure] of misprints) {
    const subject = subjectOf(cls, {}, id);
    const text = subject.text.replace(figure, (number) => String(Math.ceil(Number(number) * 1.2)));
    expect(brokenPromises(id, { ...subject, text }), text).toHaveLength(1);
  }
});
