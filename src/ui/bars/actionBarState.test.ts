// @vitest-environment happy-dom
import { beforeEach, describe, expect, test } from 'vitest';
import { resolveKnownAbilities } from '../../game/content/abilities/known';
import type { PlayerClass } from '../../game/content/shared/constants';
import { ActionBarState } from './actionBarState';
import { BarStorage, parseActionBarLayout, writeServerActionBarLayout } from './barStorage';

function character(playerClass: PlayerClass, level: number) {
  const facts = {
    level,
    lent: false,
    spec: null as string | null,
    auras: [] as string[],
    seat: false,
    loading: false,
    kit: [] as string[],
  };
  const storage = new BarStorage(playerClass, 'Tester');
  const known = () => {
    if (facts.loading || facts.kit.length > 0) return facts.kit;
    return resolveKnownAbilities(playerClass, facts.level).map(({ def }) => def.id);
  };
  const enter = (isNewcomer = false) =>
    new ActionBarState({
      playerClass,
      storage,
      isNewcomer,
      knownAbilityIds: known,
      talentSpec: () => facts.spec,
      playerLevel: () => facts.level,
      hasAuraKind: (kind) => facts.auras.includes(kind),
      isInSportMatch: () => facts.kit.length > 0,
      isLevelLent: () => facts.lent,
      prefersFirstSeatAction: () => facts.seat,
    });
  const become = (state: ActionBarState, change: Partial<typeof facts> = {}) => {
    Object.assign(facts, change);
    if (state.resolveActiveForm() !== state.activeFormState) state.reload();
    state.syncKnownAbilities();
    return state;
  };
  return { facts, storage, known, enter, become, state: become(enter()) };
}

const ids = (state: ActionBarState) => state.actionState.map((action) => action?.id ?? null);
const placed = (state: ActionBarState) => ids(state).filter((id) => id !== null);

beforeEach(() => localStorage.clear());

describe('the bars of a character', () => {
  test('are lent out for a match, and come back as they were', () => {
    const { state, become } = character('warrior', 12);
    state.putAt(9, state.actionAt(1));
    const before = ids(state);
    become(state, { kit: ['sport_shoot', 'sport_pass', 'sport_dive', 'sport_second_wind'] });
    expect(placed(state)).toEqual(['sport_shoot', 'sport_pass', 'sport_dive', 'sport_second_wind']);
    become(state, { kit: ['sport_shoot', 'sport_pass', 'sport_second_wind'], level: 13 });
    expect(placed(state)).not.toContain('sport_dive');
    become(state, { kit: [], level: 12 });
    expect(ids(state)).toEqual(before);
  });

  test('are filled anew for a match by who had cleared them in the last one', () => {
    const { state, become } = character('warrior', 12);
    const kit = ['sport_shoot', 'sport_pass'];
    for (const id of placed(become(state, { kit }))) if (id) state.removeAbility(id);
    expect(placed(state)).toEqual([]);
    become(state, { kit: [] });
    expect(placed(become(state, { kit }))).toEqual(kit);
  });

  test('fill up with what a lent level teaches, and are afterwards as they were', () => {
    const { state, become, enter } = character('warrior', 10);
    become(state, { spec: 'arms' });
    const before = ids(state);
    become(state, { level: 20, lent: true });
    expect(placed(state).length).toBeGreaterThan(before.filter(Boolean).length);
    state.putAt(1, null);
    // Also for who reloads the page in mid-match.
    const reloaded = become(enter());
    for (const bars of [state, reloaded]) expect(ids(become(bars, { level: 10, lent: false }))).toEqual(before);
    become(state, { level: 20 });
    expect(placed(state).length).toBeGreaterThan(before.filter(Boolean).length);
  });

  test.each([
    ['rogue', 8, 'stealth'],
    ['druid', 12, 'form_bear'],
    ['priest', 12, null],
  ] as const)(
    'a %s of %i keeps every button in its place through a match, whatever shape he takes',
    (cls, level, shape) => {
      const { facts, state, become } = character(cls, level);
      state.putAt(20, state.actionAt(1));
      const own = ids(state);
      const spec = cls === 'priest' ? 'shadow' : null;
      become(state, { level: 20, lent: true, spec });
      const lent = ids(state);
      expect(lent).toEqual(own.map((id, slot) => id ?? lent[slot]));
      expect(placed(state).length).toBeGreaterThan(own.filter(Boolean).length);
      if (shape) become(state, { auras: [shape] });
      expect(ids(become(state, { auras: [] }))).toEqual(lent);
      expect(ids(become(state, { level, lent: false, spec: null }))).toEqual(own);
      expect(facts.auras).toEqual([]);
    },
  );

  test('keep their arrangement through a level-up and a reload; what is learnt appears once', () => {
    const { state, become, enter } = character('mage', 1);
    const first = state.actionAt(1);
    state.putAt(20, first);
    state.putAt(5, { type: 'item', id: 'baked_bread' });
    const before = placed(state);
    become(state, { level: 8 });
    const learnt = placed(state).filter((id) => !before.includes(id));
    expect(learnt.length).toBeGreaterThan(1);
    expect(new Set(placed(state)).size).toBe(placed(state).length);

    state.removeAbility(learnt[0]);
    const reloaded = become(become(enter()), { level: 9 });
    expect(reloaded.actionAt(20)).toEqual(first);
    expect(reloaded.actionAt(5)?.id).toBe('baked_bread');
    expect(reloaded.hasAbility(learnt[0])).toBe(false);
  });

  test('an action dropped on another changes places with it', () => {
    const { state } = character('mage', 8);
    const [a, b] = ids(state);
    state.putAt(2, state.actionAt(1));
    expect(ids(state).slice(0, 2)).toEqual([b, a]);
  });

  test('are not wiped while the world has not yet told what is known', () => {
    const { state, become, enter, storage } = character('mage', 8);
    const waiting = become(enter(), { loading: true });
    waiting.putAt(30, null);
    expect(storage.readBar('normal')).toEqual(state.actionState);
  });

  test('a druid has one for each form, and what he learns as a bear reaches the normal one', () => {
    const { state, become, known } = character('druid', 10);
    const normal = placed(state);
    expect(normal).not.toContain('maul');
    become(state, { auras: ['form_bear'] });
    expect(placed(state)[0]).toBe('maul');
    expect(placed(state)).toContain('bear_form');
    expect(placed(state)).not.toContain('wrath');
    state.putAt(9, { type: 'ability', id: 'maul' });

    become(state, { level: 19 });
    become(state, { auras: [] });
    expect(known()).toContain('regrowth');
    expect(placed(state)).toEqual(expect.arrayContaining([...normal, 'regrowth']));
    expect(become(state, { auras: ['form_bear'] }).actionAt(9)?.id).toBe('maul');
  });

  test('what a druid learns in a shape in which he leaves is on his bars when he is back', () => {
    const { state, become, enter } = character('druid', 10);
    become(state, { auras: ['form_bear'] });
    become(state, { level: 19 });
    const back = become(enter(), { auras: [] });
    expect(placed(back)).toContain('regrowth');
  });

  test('keep at 20, beside the bar of a specialisation, whatever was in use', () => {
    const { state, become } = character('hunter', 19);
    become(state, { spec: 'marksmanship' });
    const before = placed(state);
    become(state, { level: 20 });
    expect(placed(state)).toEqual(expect.arrayContaining(before));
  });

  test('take the bar of an old build, with what was learnt since, and leave that of another shape alone', () => {
    const { state, become } = character('druid', 10);
    state.putAt(25, state.actionAt(1));
    const saved = state.loadoutBar();
    become(state, { level: 20 });
    state.resetActiveBar();
    become(state, { auras: ['form_bear'] });
    const bear = ids(state);
    state.applyLoadoutBar(saved);
    expect(ids(state)).toEqual(bear);
    expect(become(state, { auras: [] }).loadoutBar()).toMatchObject(
      Object.fromEntries(saved.flatMap((id, slot) => (id ? [[slot, id]] : []))),
    );
    expect(placed(state)).toContain('hibernate');
    state.applyLoadoutBar(saved);
    expect(placed(state)).toContain('hibernate');
    expect(state.actionAt(25)?.id).toBe(saved[24]);
    state.removeAbility('hibernate');
    state.applyLoadoutBar(saved);
    expect(placed(state)).not.toContain('hibernate');
  });

  test('take from a build also what lay on the first seat', () => {
    const { state, become } = character('mage', 12);
    become(state, { seat: true }).putAt(1, state.actionAt(2));
    const looks = () => [state.actionAt(0), ...state.actionState];
    const builds = ['fireball', 'frostbolt'].map((id) => {
      state.putAt(0, { type: 'ability', id });
      return { bar: state.loadoutBar(), saved: looks() };
    });
    for (const { bar, saved } of builds) {
      state.applyLoadoutBar(bar);
      expect(looks()).toEqual(saved);
    }
  });

  test('a rogue in stealth finds his openers and the way out', () => {
    const { state, become } = character('rogue', 12);
    expect(placed(become(state, { auras: ['stealth'] }))).toEqual(expect.arrayContaining(['stealth', 'ambush']));
  });

  test('stances stay off them', () => {
    const { state, known } = character('warrior', 20);
    expect(known()).toContain('battle_stance');
    expect(state.hasAbility('battle_stance')).toBe(false);
  });

  test.each([
    ['an untouched bar', false, 'shadow_word_pain'],
    ['a rearranged bar', true, 'mine'],
  ])('a specialisation at level 20 meets %s', (_, touched, expected) => {
    const { state, become, enter } = character('priest', 1);
    if (touched) state.putAt(1, { type: 'item', id: 'baked_bread' });
    for (let level = 5; level < 20; level++) become(state, { level, spec: 'shadow' });
    const reloaded = become(become(enter()), { level: 20 });
    expect(reloaded.actionAt(1)?.id).toBe(expected === 'mine' ? 'baked_bread' : expected);
  });

  test('follow a specialisation also on another machine, where nobody has arranged them either', () => {
    const { state, become, enter, storage } = character('priest', 19);
    const holy = ids(become(state, { level: 20, spec: 'holy' }));
    const layout = storage.readLayout();
    const shadow = ids(become(state, { spec: 'shadow' }));
    localStorage.clear();
    writeServerActionBarLayout(storage, layout);
    const there = become(enter(), { spec: 'holy' });
    expect([ids(become(there, { spec: 'shadow' })), ids(become(there, { spec: 'holy' }))]).toEqual([shadow, holy]);
    there.putAt(30, { type: 'item', id: 'baked_bread' });
    expect(become(there, { spec: 'shadow' }).actionAt(30)?.id).toBe('baked_bread');
  });

  test('keep for the next of his name only what was arranged, and lack nothing that he knows', () => {
    const { state, become, enter, storage } = character('priest', 1);
    const fresh = ids(state);
    const [first] = placed(state);
    const next = () => {
      storage.forgetUntouched();
      return become(enter(true), { level: 1, spec: null });
    };
    become(state, { level: 20, spec: 'shadow' });
    expect(ids(next())).toEqual(fresh);
    state.putAt(9, { type: 'ability', id: first });
    expect(next().actionAt(9)?.id).toBe(first);
    state.putAt(9, null);
    expect(placed(next())).toContain(first);
  });

  test('offer the next of his name in a later session what the one before had taken off a shape', () => {
    const { state, become, enter, storage } = character('druid', 12);
    become(state, { auras: ['form_bear'] }).removeAbility('growl');
    storage.forgetUntouched();
    become(enter(true), { level: 1, auras: [] });
    const later = become(enter(), { level: 12 });
    expect(placed(become(later, { auras: ['form_bear'] }))).toContain('growl');
  });

  test('are laid out anew by a reset, with nothing behind the default', () => {
    const { state, become, known } = character('druid', 19);
    become(state, { level: 20, spec: 'balance' });
    state.resetActiveBar();
    const laidOut = ids(state);
    state.putAt(1, { type: 'item', id: 'baked_bread' });
    state.resetActiveBar();
    expect(ids(state)).toEqual(laidOut);
    expect(placed(state).length).toBeLessThan(known().length);
  });

  test('the first seat takes an action when Attack leaves, and gives it back', () => {
    const { state, become } = character('mage', 1);
    const first = state.actionAt(1);
    expect(become(state, { seat: true }).actionAt(0)).toEqual(first);
    expect(become(state, { seat: false }).actionAt(0)).toBeNull();
    expect(state.actionAt(1)).toEqual(first);
  });

  test('keep the first seat’s action there through a while with Attack on another machine', () => {
    const { state, become, enter, storage } = character('mage', 8);
    become(state, { seat: true }).putAt(1, state.actionAt(2));
    const before = [state.actionAt(0), ...state.actionState];
    const kept = { ...localStorage };
    const visit = (seat: boolean) => {
      writeServerActionBarLayout(storage, layout);
      const there = become(enter(), { seat });
      layout = storage.readLayout();
      return [there.actionAt(0), ...there.actionState];
    };
    let layout = storage.readLayout();
    localStorage.clear();
    expect(visit(false)).toEqual(expect.arrayContaining(before));
    Object.assign(localStorage, kept);
    expect(visit(true)).toEqual(before);
  });

  test('survive stored nonsense, and take from a server only a layout that holds something', () => {
    const { enter, become, storage } = character('mage', 1);
    localStorage.setItem('qel_bar:mage:Tester:normal', '[{"type":"ability","id":"constructor"},7,{"type":"item"}]');
    expect(placed(become(enter()))).toEqual([]);

    for (const bad of [
      null,
      { forms: [] },
      { forms: { normal: { bar: 3 } } },
      { forms: { normal: { bar: [null] } } },
    ]) {
      expect(parseActionBarLayout(bad)).toBeNull();
    }
    const layout = parseActionBarLayout({ forms: { normal: { bar: [null, { type: 'ability', id: 'fireball' }] } } });
    if (layout) writeServerActionBarLayout(storage, layout);
    expect(ids(become(enter())).slice(0, 3)).toEqual([null, 'fireball', null]);
  });
});
