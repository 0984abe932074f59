// What a specialisation is measured by. Each trial is one seeded fight, played by the rotation alone.

import { talentDefs } from '../../../src/game/content/classes/talentDefs';
import type { TalentRole } from '../../../src/game/content/classes/talents';
import { PLAYER_CLASSES, TICK_SECONDS } from '../../../src/game/content/shared/constants';
import { MAX_LEVEL } from '../../../src/game/content/shared/formulas';
import { applyAura } from '../../../src/game/sim/auras/applyAura';
import { makeAura } from '../../../src/game/sim/auras/makeAura';
import { dealDamage } from '../../../src/game/sim/combat/damage';
import { bandTogether } from '../../../src/game/sim/groups/testParty';
import type { Entity } from '../../../src/game/sim/world/entity';
import { addMob } from '../../../src/game/sim/world/testWorld';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { REACH } from '../rotations/rotation';
import { type Build, engage, type Trainee, TrainingGround } from './trainingGround';

export const TRIAL_SECONDS = 120;
/** Whoever lives this long against the elite would live for ever. */
export const LONGEST_STAND = 300; // seconds
/** Of the elites of the highest level, the one that hits hardest. */
const ELITE = 'deathstalker_voss';
/** It wears armour as real enemies do. On the bare one, blades would be a third ahead of what they do in a fight. */
const DUMMY = 'normal_boss_dummy';
const HEAD_START = 3; // seconds
const DUMMY_PLACES = [
  { x: 0, z: 0 },
  { x: 2, z: 0 },
  { x: -2, z: 0 },
  { x: 0, z: 2 },
];

/** Those whom a healer looks after, the tank first. */
const PATIENTS: Build[] = [
  { cls: 'warrior', spec: 'prot' },
  { cls: 'rogue', spec: 'combat' },
  { cls: 'hunter', spec: 'marksmanship' },
  { cls: 'mage', spec: 'frost' },
];
/** 240 a second in all: blows on the tank, a spell on one of the others in turn, and a wave over everybody. */
const WOUNDS = {
  tank: { every: 2, amount: 200 },
  stray: { every: 4, amount: 160 },
  wave: { every: 8, amount: 160 },
};
/** The script leaves everybody this share of his health: the dead would need no healing. */
const SPARED = 0.2;

export function buildsOf(role: TalentRole): Build[] {
  return PLAYER_CLASSES.flatMap((cls) =>
    talentDefs[cls].specs.filter((spec) => spec.role === role).map(({ id }) => ({ cls, spec: id })),
  );
}

/** Amounts by the name of their source. */
export type Tally = Map<string, number>;

export function addTo(tally: Tally, source: string, amount: number): void {
  if (amount > 0) tally.set(source, (tally.get(source) ?? 0) + amount);
}

export function totalOf(tally: Tally): number {
  return [...tally.values()].reduce((sum, amount) => sum + amount, 0);
}

/** Counts what he and all that he has summoned do to wild creatures. */
function damageCounter({ world }: TrainingGround, me: Entity, tally: Tally) {
  // A summon may be gone when its last blow is told.
  const summons = new Map<number, string>();
  return (event: WorldEvent) => {
    if (event.type !== 'damage' || !world.entities.get(event.targetId)?.hostile) return;
    const source = world.entities.get(event.sourceId);
    if (source?.ownerId === me.id) summons.set(source.id, source.name.replace(/ \d+$/, ''));
    const striker = event.sourceId === me.id ? 'Attack' : summons.get(event.sourceId);
    if (striker) addTo(tally, event.ability ?? striker, event.amount);
  };
}

/** At their backs, from where he wants to fight. */
function takeStand(ground: TrainingGround, trainee: Trainee): void {
  ground.place(trainee, { x: 0, z: 0.5 - trainee.fighter.reach });
}

function addDummies({ world }: TrainingGround, count: number): Entity[] {
  return DUMMY_PLACES.slice(0, count).map((at) => Object.assign(addMob(world, DUMMY, at), { facing: 0 }));
}

export interface DummyResult {
  damage: Tally;
  /** The share of the time in which he waited for mana. */
  waiting: number;
  events: WorldEvent[];
}

export function strikeDummies(build: Build, seed: number, count: number, seconds = TRIAL_SECONDS): DummyResult {
  const ground = new TrainingGround(seed);
  const trainee = ground.enlist(build, 'group');
  const { me, fighter } = trainee;
  takeStand(ground, trainee);
  const [dummy] = addDummies(ground, count);
  const result: DummyResult = { damage: new Map(), waiting: 0, events: [] };
  const countDamage = damageCounter(ground, me, result.damage);
  const act = () => {
    engage(trainee, dummy);
    // A caster has no cooldowns to wait for: if he stands idle, it is to save mana, whatever his rotation calls it.
    const isIdle = me.resourceType === 'mana' && me.gcdRemaining === 0 && !me.castingAbility;
    if (isIdle && (fighter.isDry || fighter.reach > REACH.melee)) result.waiting += TICK_SECONDS / seconds;
  };
  const watch = (event: WorldEvent) => {
    result.events.push(event);
    countDamage(event);
  };
  ground.run(seconds, { act, watch });
  return result;
}

/** No healing reaches him, not even his own; shields and all other defences count. The elite can't die, and ignores pets. */
export function standAlone(build: Build, seed: number): { seconds: number; spared: Tally } {
  const ground = new TrainingGround(seed);
  const trainee = ground.enlist(build, 'group');
  const { me } = trainee;
  ground.place(trainee, { x: 0, z: -3 });
  const elite = addMob(ground.world, ELITE, { x: 0, z: 0 }, MAX_LEVEL);
  applyAura(ground.world.ctx, me, makeAura(elite, 'trial', 'Trial', 'mortal_wound', LONGEST_STAND, 1, 'physical'));
  const spared: Tally = new Map();
  const act = () => {
    elite.hp = elite.maxHp;
    for (const id of elite.threat.keys()) if (id !== me.id) elite.threat.delete(id);
    engage(trainee, elite);
  };
  const meanBlow = (elite.weapon.min + elite.weapon.max) / 2;
  const watch = (event: WorldEvent) => {
    if (event.type !== 'damage' || event.sourceId !== elite.id || event.targetId !== me.id) return;
    const { kind, amount, absorbed = 0 } = event;
    const landed = kind === 'hit' || kind === 'block';
    addTo(spared, landed ? 'armour and guards' : kind, meanBlow - amount - absorbed);
    addTo(spared, 'shields', absorbed);
  };
  return { seconds: ground.run(LONGEST_STAND, { act, until: () => me.dead, watch }), spared };
}

/** The share of the fight, to the death of one of them, in which the elite is after the tank. */
export function holdElite(tankBuild: Build, dealerBuild: Build, seed: number): { held: number; damage: Tally } {
  const ground = new TrainingGround(seed);
  const dealer = ground.enlist(dealerBuild, 'group');
  const tank = ground.enlist(tankBuild, 'group');
  const party = [tank.me, dealer.me];
  ground.place(tank, { x: 0, z: 3 });
  takeStand(ground, dealer);
  const elite = addMob(ground.world, ELITE, { x: 0, z: 0 }, MAX_LEVEL, { aggroRadius: 0 });
  const damage: Tally = new Map();
  const ticks = { all: 0, held: 0 };
  const act = (time: number) => {
    engage(tank, elite, party);
    if (time >= HEAD_START) engage(dealer, elite, party);
    if (elite.aggroTargetId !== null) ticks.all++;
    if (elite.aggroTargetId === tank.me.id) ticks.held++;
  };
  ground.run(TRIAL_SECONDS, {
    act,
    until: () => elite.dead || tank.me.dead,
    watch: damageCounter(ground, tank.me, damage),
  });
  return { held: ticks.held / ticks.all, damage };
}

export interface HealingResult {
  /** Health restored, and damage that his shields took. */
  healing: Tally;
  /** All that the script dealt. */
  wounds: number;
  events: WorldEvent[];
}

export function healParty(build: Build, seed: number, seconds = TRIAL_SECONDS): HealingResult {
  const ground = new TrainingGround(seed);
  const { ctx } = ground.world;
  const healer = ground.enlist(build, 'group');
  const party = [...PATIENTS.map((patient) => ground.addPlayer(patient)), healer.me];
  bandTogether(ctx);
  for (const [index, me] of party.entries()) ground.place({ me }, { x: 2 * index - 4, z: -12 });
  const [dummy] = addDummies(ground, 1);
  const result: HealingResult = { healing: new Map(), wounds: 0, events: [] };

  const wound = (unit: Entity, amount: number) => {
    const shields = unit.auras.filter(({ kind }) => kind === 'absorb').map((aura) => ({ aura, held: aura.value }));
    // Not a blow, which would delay the healer's casts.
    const bearable = shields.reduce((sum, { held }) => sum + held, unit.hp - 1);
    dealDamage(ctx, dummy, unit, Math.min(amount, bearable), { school: 'shadow', indirect: true });
    for (const { aura, held } of shields) addTo(result.healing, aura.name, held - aura.value);
    unit.hp = Math.max(unit.hp, Math.round(unit.maxHp * SPARED));
    result.wounds += amount;
  };
  const act = (time: number) => {
    const isDue = ({ every }: { every: number }) =>
      Math.round(time / TICK_SECONDS) % Math.round(every / TICK_SECONDS) === 0;
    const [tank, ...others] = party;
    if (isDue(WOUNDS.tank)) wound(tank, WOUNDS.tank.amount);
    if (isDue(WOUNDS.stray)) wound(others[Math.round(time / WOUNDS.stray.every) % others.length], WOUNDS.stray.amount);
    if (isDue(WOUNDS.wave)) for (const unit of party) wound(unit, WOUNDS.wave.amount);
    // Or they would mend by themselves between two waves.
    for (const unit of party) unit.combatTimer = 0;
    engage(healer, dummy, party);
  };
  const watch = (event: WorldEvent) => {
    result.events.push(event);
    if (event.type === 'heal2' && event.sourceId === healer.me.id) addTo(result.healing, event.ability, event.amount);
  };
  ground.run(seconds, { act, watch });
  return result;
}

/** The share of the fight, from the pet's first blow on, in which a creature of their level is after the pet. */
export function holdWithPet(
  build: Build,
  seed: number,
  level: number,
  taunts: boolean,
  toughness = 1,
): { held: number; cameForHim: boolean } {
  const ground = new TrainingGround(seed, level);
  const owner = ground.enlist(build, 'alone');
  const { seat, me } = owner;
  seat.setPetAutoTaunt(taunts);
  const foe = addMob(ground.world, 'wild_boar', { x: 0, z: owner.fighter.reach }, level, { aggroRadius: 0 });
  foe.hp = foe.maxHp *= toughness;
  seat.targetEntity(foe.id);
  seat.petAttack();
  ground.run(TRIAL_SECONDS, { until: () => foe.hp < foe.maxHp });
  const ticks = { all: 0, pet: 0, owner: 0 };
  const act = () => {
    ticks.all++;
    if (foe.aggroTargetId === me.petId) ticks.pet++;
    if (foe.aggroTargetId === me.id) ticks.owner++;
    engage(owner, foe);
  };
  ground.run(TRIAL_SECONDS, { act, until: () => foe.dead || me.dead });
  return { held: ticks.pet / ticks.all, cameForHim: ticks.owner > 0 };
}
