// How each kind of match is played, tick by tick.
import {
  battlegroundOrigin,
  battlegroundSlotAt,
  type FieldTeam,
  FLAG_REACH,
  FLAG_TEMPLATE,
  fieldTeams,
  otherTeam,
} from '../../../src/game/content/contests/battleground';
import { bgFieldTeams } from '../../../src/game/content/contests/field/places';
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import type { BattlegroundMatchView } from '../../../src/game/sim/world/views';
import type { Contestant } from './contestant';

/**
 * Called once a tick for each fighter. A mind remembers nothing itself: it reads the match anew
 * from the seat, and leaves on the fighter what has to last, such as his mates.
 */
export type Mind = (me: Contestant) => void;

// yards
const AT_HAND = 16;
const GUARDS = 30;
const HUNTS = 60;
const GUARDED = 18;
const CAT_IN_SIGHT = 24;

/**
 * Drops the dead and those whom the seat doesn't have, and keeps the order of the pids. escort
 * relies on that order when it picks whom to follow.
 */
const livingMates = ({ seat }: Contestant, pids: readonly number[]) =>
  pids.flatMap((pid) => {
    const unit = seat.entities.get(pid);
    return unit && !unit.dead ? unit : [];
  });

/** In an arena there is nothing to do but to win. */
export const arenaMind: Mind = (me) => {
  const match = me.seat.arenaInfo?.match;
  if (me.me.dead || match?.state !== 'active') return;
  // Set before brawl and nurse, which both work with the mates. His own pid is added because the
  // allies are listed apart from him.
  me.mates = livingMates(me, [me.seat.playerId, ...match.allies.map(({ pid }) => pid)]);
  if (me.brawl(HUNTS) || me.nurse()) return;
  // Nobody shows himself: he looks behind the pillars.
  const foe = match.enemies.map(({ pid }) => me.seat.entities.get(pid)).find((unit) => unit && !unit.dead);
  if (foe) me.walk(foe.pos, 3);
};

export const fiestaMind: Mind = (me) => {
  const fiesta = me.seat.arenaInfo?.match?.fiesta;
  if (fiesta?.offer) me.seat.arenaAugmentPick(fiesta.offer.choices[0]);
  const ring = fiesta && { x: fiesta.ring.cx, z: fiesta.ring.cz };
  const gem = fiesta?.powerups.find((powerup) => powerup.state === 'ready' && distXZ(powerup, me.me.pos) < AT_HAND);
  // He turns back 2 yards before the edge: in a ring of radius 20 he does so beyond 18. The ring
  // goes before the gem, and the gem before the fight.
  if (ring && fiesta && distXZ(me.me.pos, ring) > fiesta.ring.radius - 2) me.walk(ring, 1);
  else if (gem) me.walk(gem, 0.5);
  else arenaMind(me);
};

/** They hunt together, and turn back when somebody is at their own cat. */
export const devuMind: Mind = (me) => {
  const match = me.seat.arenaInfo?.match;
  const devu = match?.devu;
  if (!devu || match.state !== 'active' || me.me.dead) return;
  // Seen from his own side, so that nothing below has to ask for the team again.
  const [own, theirs] = devu.team === 'A' ? [devu.devuA, devu.devuB] : [devu.devuB, devu.devuA];
  const team = devu.team === 'A' ? devu.teamA : devu.teamB;
  me.mates = livingMates(
    me,
    team.map(({ pid }) => pid),
  );
  // Measured from his own cat and not from himself, so a raider there calls him back from wherever
  // he is. The one with the least health comes first.
  const [raider] = me.opponentsWithin(GUARDED, own).sort((a, b) => a.hp - b.hp);
  const cat = me.seat.entities.get(theirs.entityId);
  // A healer with somebody to tend does so first, even when a raider is near the cat.
  if (me.nurse()) return;
  if (raider) me.strike(raider, me.mates);
  else if (cat && !cat.dead && me.distanceTo(cat) < CAT_IN_SIGHT) me.strike(cat, me.mates);
  else me.walk(theirs, 3);
};

/**
 * Places are given relative to the field's origin, while each match has a slot of its own in the
 * world. The slot is read from his own z, so this holds only while he stands on his field.
 */
const onField = (me: Contestant, { x, z }: Point): Point => {
  const origin = battlegroundOrigin(battlegroundSlotAt(me.me.pos.z));
  return { x: origin.x + x, z: origin.z + z };
};

/** Two go for the flag, a healer keeps them on their feet, and the others hold what is theirs. */
export const fieldMind: Mind = (me) => {
  const match = me.seat.bgInfo?.match;
  if (match?.state !== 'active') return;
  if (me.me.dead) {
    // Released once; as a ghost he has nothing more to do than wait.
    if (!me.me.ghost) me.seat.releaseSpirit();
    return;
  }
  const { myTeam, players, flags } = match;
  const team = players.filter((player) => player.team === myTeam);
  me.mates = livingMates(
    me,
    team.map(({ pid }) => pid),
  );
  // His index in the team's roster gives him his part: 0 and 1 go for the flag, 2 follows the
  // carrier, and from 3 on they stay near home, except healers. Number 0 never turns back for the
  // own flag, so one always stays on the attack.
  const place = team.findIndex(({ pid }) => pid === me.seat.playerId);
  const [mine, theirs] = [flags[myTeam], flags[otherTeam(myTeam)]];
  const home = onField(me, bgFieldTeams[myTeam].flag);

  // The order is the priority. When fetchBack gives up, he falls through to the later branches as
  // if his own flag were at home.
  if (theirs.carrierPid === me.seat.playerId) carry(me, match, home);
  else if (mine.state !== 'home' && place !== 0 && fetchBack(me, match)) return;
  else if (place < 2 && theirs.state !== 'carried') steal(me, match);
  else if (me.brawl(GUARDS) || me.nurse()) return;
  else escort(me, match, home, place);
};

/** Home, and there he waits for his own flag. */
function carry(me: Contestant, match: BattlegroundMatchView, home: Point): void {
  // walk tells whether he has arrived. He fights there only while his own flag is away; until he
  // is home he doesn't stop for anybody.
  const isHome = me.walk(home, 1.5);
  if (isHome && match.flags[match.myTeam].state !== 'home') me.brawl(AT_HAND);
}

/**
 * Both flags share one template and differ by colour. Undefined when the seat has no such entity.
 */
function flagAt({ seat }: Contestant, team: FieldTeam): Point | undefined {
  const { color } = fieldTeams[team];
  return [...seat.entities.values()].find((unit) => unit.templateId === FLAG_TEMPLATE && unit.color === color)?.pos;
}

/** After whoever has taken it, or to the spot where it lies. */
function fetchBack(me: Contestant, { flags, myTeam }: BattlegroundMatchView): boolean {
  const { state, carrierPid } = flags[myTeam];
  const thief = carrierPid === null ? undefined : me.seat.entities.get(carrierPid);
  const at = flagAt(me, myTeam);
  // A thief within 30 yards is attacked at once; otherwise he goes by the place of the flag
  // itself.
  if (thief && !thief.dead && me.distanceTo(thief) < GUARDS) {
    me.strike(thief, me.mates);
    return true;
  }
  // Without a flag to be seen, or with more than 120 yards to go, he leaves it, and the caller
  // finds him other work.
  if (!at || me.distanceTo({ pos: at }) > HUNTS * 2) return false;
  // To a flag on the ground he walks straight, without stopping to fight, and near enough to reach
  // it. If it is being carried, he first deals with whoever is at hand.
  if (state === 'dropped' || !me.brawl(AT_HAND)) me.walk(at, state === 'dropped' ? FLAG_REACH - 1 : 3);
  return true;
}

function steal(me: Contestant, { myTeam }: BattlegroundMatchView): void {
  const at = flagAt(me, otherTeam(myTeam));
  if (!at) return;
  // The walk aims at a yard less than the reach and the grab begins at half a yard less, so he is
  // sure to be near enough when he stops.
  if (me.distanceTo({ pos: at }) <= FLAG_REACH - 0.5) me.seat.bgFlagAction();
  else if (me.me.inCombat && me.distanceTo({ pos: at }) > AT_HAND && me.brawl(AT_HAND)) return;
  else me.walk(at, FLAG_REACH - 1);
}

function escort(me: Contestant, { flags, myTeam }: BattlegroundMatchView, home: Point, place: number): void {
  const { carrierPid } = flags[otherTeam(myTeam)];
  const carrier = carrierPid === null ? undefined : me.seat.entities.get(carrierPid);
  // The first living mate in roster order who isn't himself; he stands in when nobody carries the
  // flag.
  const leader = me.mates.find(({ id }) => id !== me.me.id);
  const follows = me.role === 'healer' || place < 3;
  const goal = follows ? (carrier ?? leader)?.pos : undefined;
  // Keeps 8 yards from the one he follows; with nobody to follow he goes to within 5 yards of his
  // own flag's place.
  me.walk(goal ?? home, goal ? 8 : 5);
}
