// @vitest-environment happy-dom
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { PLAYER_CLASSES, type PlayerClass } from '../../game/content/shared/constants';
import { Sparring } from '../../game/sim/classes/testSparring';
import { dealDamage } from '../../game/sim/combat/damage';
import { mobSwing } from '../../game/sim/mobs/mobSwing';
import { run } from '../../game/sim/world/testWorld';
import type { AuraGroundRingState, HudPicture } from '../hud/services';
import { element, testHud } from '../kit/testPage';
import { AuraOverlayFrames } from './auraOverlayFrames';
import { AuraOverlayConfigStore } from './configStore';
import { everyProcOf } from './procDefs';

vi.mock('../../icons/images', () => ({ iconImageUrl: (_: string, id: string) => id }));
vi.mock('../../icons/warming', () => ({ warmIcon: () => null }));

beforeEach(() => localStorage.clear());

function watch({ world }: Sparring) {
  const ground = { rings: [] as readonly AuraGroundRingState[], sent: 0 };
  const setAuraRings = (rings: readonly AuraGroundRingState[]) =>
    Object.assign(ground, { rings, sent: ground.sent + 1 });
  const { hud, page } = testHud(world, { picture: { setAuraRings } as unknown as HudPicture });
  const alerts = new AuraOverlayFrames(hud);
  alerts.everyFrame();
  return { alerts, ground, page };
}

/** An ability to use, or something that happens to the player. */
type Step = string | ((bout: Sparring) => unknown);

const bigHit: Step = ({ world, foe, player }) =>
  dealDamage(world.ctx, foe, player, player.maxHp / 3, { school: 'fire' });
const attacked: Step = ({ world, foe, player }) => mobSwing(world.ctx, foe, player);
const killsAnother: Step = (bout) =>
  dealDamage(bout.world.ctx, bout.player, bout.addFoe(2, 2, 5), 999, { school: 'fire' });
const stays: Step = ({ world }) => run(world, 31);

const ROWS: [cls: PlayerClass, proc: string, spec: string | null, earn: Step[], spend: Step][] = [
  ['warrior', 'revenge_free', 'prot', [attacked], 'revenge'],
  ['warrior', 'battle_trance', 'arms', ['mortal_strike'], 'mortal_strike'],
  ['warrior', 'raised_guard', 'prot', ['raised_guard'], stays],
  ['warrior', 'iron_resolve', 'prot', ['iron_resolve'], bigHit],
  ['warrior', 'overpower_charge', 'arms', ['overpower'], 'mortal_strike'],
  ['warrior', 'sudden_death', 'arms', ['mortal_strike'], 'execute'],
  ['warrior', 'victory_rush', null, [killsAnother], 'victory_rush'],
  ['warrior', 'enrage', 'fury', ['red_harvest'], stays],
  ['mage', 'heating_up', 'fire', ['fire_blast'], 'fireball'],
  ['mage', 'hot_streak', 'fire', ['fire_blast'], 'pyroblast'],
  ['mage', 'fingers_of_frost', 'frost', ['frostbolt'], 'ice_lance'],
  ['mage', 'brain_freeze', 'frost', ['frostbolt'], 'flurry'],
  ['mage', 'arcane_charge', 'arcane', ['arcane_surge'], stays],
  ['mage', 'perfect_moment', 'arcane', ['perfect_moment'], stays],
  ['mage', 'mag_glassward_reflex', null, [bigHit], stays],
  ['hunter', 'hunter_predators_pace', null, ['serpent_sting'], stays],
  ['rogue', 'cold_blood', 'assassination', ['cold_blood'], 'sinister_strike'],
  ['priest', 'inner_focus', null, ['inner_focus'], 'smite'],
  ['priest', 'pri_resolve_unbroken', null, [bigHit], bigHit],
  ['priest', 'pri_warding_refrain', null, [(bout) => bout.press('power_word_shield'), bigHit], 'smite'],
  ['priest', 'pri_measured_faith', null, ['smite'], 'smite'],
  ['shaman', 'elemental_mastery', 'elemental', ['elemental_mastery'], 'lightning_bolt'],
  ['shaman', 'shaman_wayfarer_grace', null, ['earth_shock'], stays],
  ['shaman', 'shaman_ancestral_bulwark', null, [bigHit], stays],
  ['druid', 'dru_oakhide_reflex', null, [bigHit], 'healing_touch'],
  ['druid', 'dru_quickening', null, ['wrath'], 'wrath'],
  ['warlock', 'wlk_grave_rhythm', null, ['corruption'], 'shadow_bolt'],
  ['warlock', 'wlk_blood_credit', null, ['life_tap'], stays],
  ['warlock', 'wlk_hexstorm', null, ['corruption'], stays],
];
/** Procs of abilities that a talent teaches. */
const TAUGHT_BY: Record<string, string> = { victory_rush: 'war_row_victory_rush', inner_focus: 'pri_r14_stilled_mind' };

describe('an alert', () => {
  it('has a row here for every proc that a rule rewards', () => {
    const rewarded = PLAYER_CLASSES.flatMap((cls) => everyProcOf(cls).flatMap(({ id, idle }) => (idle ? [] : id)));
    expect(ROWS.map(([, proc]) => proc).sort()).toEqual(rewarded.sort());
  });

  it.each(ROWS)('%s: %s is earned by playing, counts down and goes out', (cls, proc, spec, earn, spend) => {
    const talent = everyProcOf(cls).find(({ id }) => id === proc)?.talentChoice?.id ?? TAUGHT_BY[proc];
    const bout = new Sparring(cls, { spec, talents: talent ? [talent] : [], roll: null });
    const { alerts, ground } = watch(bout);
    const take = (step: Step) => {
      bout.player.hp = bout.player.maxHp;
      if (typeof step === 'string') bout.use(step);
      else step(bout);
      alerts.everyFrame();
    };
    const isLit = () => element(`[data-proc=${proc}]`).classList.contains('active');
    const seconds = () => Number(element(`[data-proc=${proc}] .aura-overlay-timer`).textContent);
    expect(isLit()).toBe(false);

    for (let tries = 0; tries < 200 && !isLit(); tries++) for (const step of earn) take(step);
    expect(isLit()).toBe(true);
    expect(ground.rings.find(({ id }) => id === proc)?.visible).toBe(true);
    const atFirst = seconds();
    bout.world.stopAutoAttack();
    take(({ world }) => run(world, 1.05));
    expect(seconds()).toBeLessThan(atFirst);
    expect(isLit()).toBe(true);

    bout.fixRolls(0.5);
    take(spend);
    expect(isLit()).toBe(false);
    expect(ground.rings.find(({ id }) => id === proc)?.visible).toBe(false);
  });

  it('comes and goes with its talent, and a quiet frame writes nothing', () => {
    const bout = new Sparring('priest');
    const { alerts, ground, page } = watch(bout);
    const talent = everyProcOf('priest').find(({ id }) => id === 'pri_resolve_unbroken')?.talentChoice?.id;
    const chosen = new Sparring('priest', { talents: [talent ?? ''] }).world.talents;
    expect(alerts.frames).toEqual([]);
    bout.alone().world.applyTalents(chosen);
    alerts.everyFrame();
    expect(ground.rings.map(({ id }) => id)).toEqual(['pri_resolve_unbroken']);

    const before = { writes: page.writes, sent: ground.sent };
    alerts.everyFrame();
    expect({ writes: page.writes, sent: ground.sent }).toEqual(before);
    bout.world.applyTalents({ spec: null, rows: {} });
    alerts.everyFrame();
    expect(element('#aura-overlays').children).toHaveLength(0);
  });

  it('changes ring and crescents with its neighbour, stays so for this character alone, and can go home', () => {
    const bout = new Sparring('warrior', { spec: 'arms' });
    const { alerts, ground } = watch(bout);
    const order = () => alerts.frames.map(({ def }) => def.id);
    const [first, second, ...rest] = order();
    const moved = alerts.frames[1];
    alerts.reorder(alerts.frames[0], -1);
    alerts.reorder(moved, -1);
    alerts.patch(moved, { color: '#123456', iconPosX: 7 });
    alerts.everyFrame();
    expect(ground.rings.map(({ id }) => id)).toEqual([second, first, ...rest]);
    expect(moved.config).toMatchObject({ color: '#123456', iconPosX: 1 });
    expect(moved.config.arcsScale).toBeLessThan(alerts.frames[1].config.arcsScale);
    expect(watch(bout).ground.rings).toEqual(ground.rings);
    expect(new AuraOverlayConfigStore('warrior', 'Another').get(second).color).not.toBe('#123456');

    alerts.reset(moved);
    expect(order()).toEqual([first, second, ...rest]);
    expect(moved.config).toEqual({ ...new AuraOverlayConfigStore('warrior', 'Another').get(second), color: '#123456' });
  });
});

describe('the stored looks', () => {
  it.each(PLAYER_CLASSES)('of a %s share no colour, icon place or crescent size at first', (cls) => {
    const store = new AuraOverlayConfigStore(cls, 'New');
    const configs = everyProcOf(cls).map(({ id }) => store.get(id));
    const places = configs.map(({ iconPosX, iconPosY }) => `${iconPosX} ${iconPosY}`);
    for (const values of [places, configs.map(({ color }) => color), configs.map(({ arcsScale }) => arcsScale)]) {
      expect(new Set<unknown>(values).size).toBe(configs.length);
    }
  });

  it.each([
    '{not json',
    '[1]',
    '{"__layoutVersion":0,"enrage":{"color":"#000000"}}',
    '{"__layoutVersion":1,"__layout":3,"enrage":{"color":"url(x)","opacity":"1","enabled":0}}',
  ])('are the defaults after %s', (stored) => {
    localStorage.setItem('qel_aura_overlays:warrior:Odd', stored);
    const [odd, fresh] = ['Odd', 'New'].map((name) => new AuraOverlayConfigStore('warrior', name));
    expect([odd.get('enrage'), odd.getLayout()]).toEqual([fresh.get('enrage'), fresh.getLayout()]);
  });
});
