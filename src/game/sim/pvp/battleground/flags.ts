// The two flags: stolen, carried, dropped, brought home.
import {
  CAPTURE_REACH,
  CAPTURES_TO_WIN,
  CARRIED_FLAG_AURA,
  FATIGUE,
  FIELD_TIMES,
  FLAG_REACH,
  fatigueStacks,
  otherTeam,
} from '../../../content/contests/battleground';
import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import { distXZ, type Pos } from '../../../content/shared/geometry';
import { applyAura, removeAuras } from '../../auras/applyAura';
import { findAura } from '../../auras/find';
import { breakStealth } from '../../auras/stealth';
import { isBlocked } from '../../movement/colliders';
import { markDeedsDirty } from '../../quests/deeds';
import { forceDismount } from '../../riding/mounts';
import type { Entity } from '../../world/entity';
import { refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import type { WorldEventFields } from '../../world/worldEvent';
import { battlegroundMessages as text } from '../messages';
import { hideObject } from './entering';
import { type BattlegroundFlag, type BattlegroundMatch, fieldTeamOf, fightersOf } from './match';
import { finishBattleground } from './result';

const FATIGUE_AURA = 'bg_carrier_vulnerability';
/** Yards, a little less than a body: he may lean on a wall. */
const FOOTHOLD = 0.4;

/** The flag key: taken up in the next tick. */
export function pressFlagKey(ctx: WorldContext, pid: Id): boolean {
  const match = ctx.bgMatches.get(pid);
  if (!match) return refuse(ctx, pid, text.errNotInBattleground);
  const unit = ctx.entities.get(pid);
  const team = fieldTeamOf(match, pid);
  const isInReach = (flag: BattlegroundFlag) =>
    flag.team !== team && flag.state !== 'carried' && !!unit && distXZ(unit.pos, flag.pos) <= FLAG_REACH;
  if (match.state !== 'active' || unit?.dead || !match.flags.some(isInReach)) return refuse(ctx, pid, text.errNoFlag);
  match.pendingFlagPress.add(pid);
  return true;
}

function tellAll(
  ctx: WorldContext,
  match: BattlegroundMatch,
  action: WorldEventFields['bgFlag']['action'],
  { team }: BattlegroundFlag,
  byName: string,
): void {
  const [scoreCrimson, scoreAzure] = match.scores;
  for (const pid of fightersOf(match))
    ctx.emit({ type: 'bgFlag', action, team, byName, scoreCrimson, scoreAzure, pid });
}

const nameOf = (ctx: WorldContext, pid: Id): string => ctx.players.get(pid)?.name ?? '?';

function moveFlag(ctx: WorldContext, flag: BattlegroundFlag, to: Pos): void {
  Object.assign(flag.pos, to);
  const object = ctx.entities.get(flag.entityId);
  if (!object) return;
  Object.assign(object.prevPos, object.pos);
  Object.assign(object.pos, to);
}

function bringAlong(ctx: WorldContext, flag: BattlegroundFlag, { pos, onGround }: Entity): void {
  moveFlag(ctx, flag, pos);
  if (onGround && !isBlocked(ctx.cfg.seed, pos.x, pos.z, FOOTHOLD)) Object.assign(flag.footing, pos);
}

/** Out of whoever's hands it is in. */
export function takeFromCarrier(ctx: WorldContext, flag: BattlegroundFlag): void {
  const carrier = flag.carrier === null ? undefined : ctx.entities.get(flag.carrier);
  flag.carrier = null;
  flag.carrySeconds = flag.vulnStacks = 0;
  if (carrier) removeAuras(ctx, carrier, ({ id }) => id === CARRIED_FLAG_AURA || id === FATIGUE_AURA);
}

function sendHome(ctx: WorldContext, flag: BattlegroundFlag): void {
  takeFromCarrier(ctx, flag);
  flag.state = 'home';
  flag.dropTimer = 0;
  moveFlag(ctx, flag, flag.home);
}

export function dropFlag(ctx: WorldContext, match: BattlegroundMatch, flag: BattlegroundFlag): void {
  const byName = flag.carrier === null ? '' : nameOf(ctx, flag.carrier);
  takeFromCarrier(ctx, flag);
  flag.state = 'dropped';
  flag.dropTimer = FIELD_TIMES.flagLies;
  moveFlag(ctx, flag, flag.footing);
  tellAll(ctx, match, 'dropped', flag, byName);
}

export function dropFlagsOf(ctx: WorldContext, match: BattlegroundMatch, pid: Id): void {
  const unit = ctx.entities.get(pid);
  for (const flag of match.flags) {
    if (flag.carrier !== pid) continue;
    if (unit) bringAlong(ctx, flag, unit);
    dropFlag(ctx, match, flag);
  }
}

/** True when the aura is a carried flag: to lay it off is to drop the flag. */
export function bgCancelFlagAura(ctx: WorldContext, unit: Entity, auraId: string): boolean {
  const match = auraId === CARRIED_FLAG_AURA ? ctx.bgMatches.get(unit.id) : undefined;
  if (match) dropFlagsOf(ctx, match, unit.id);
  return match !== undefined;
}

function* livingFighters(ctx: WorldContext, match: BattlegroundMatch): Generator<Entity> {
  for (const pid of fightersOf(match)) {
    const unit = ctx.entities.get(pid);
    if (unit && !unit.dead) yield unit;
  }
}

function findFighter(ctx: WorldContext, match: BattlegroundMatch, test: (unit: Entity) => boolean): Entity | undefined {
  for (const unit of livingFighters(ctx, match)) if (test(unit)) return unit;
  return undefined;
}

/** Once a tick of the fight. */
export function updateFlags(ctx: WorldContext, match: BattlegroundMatch): void {
  for (const flag of match.flags) {
    if (flag.state !== 'dropped') continue;
    const isOwner = ({ id, pos }: Entity) =>
      fieldTeamOf(match, id) === flag.team && distXZ(pos, flag.pos) <= FLAG_REACH;
    const owner = findFighter(ctx, match, isOwner);
    if (owner) returnFlag(ctx, match, flag, nameOf(ctx, owner.id));
  }
  for (const flag of match.flags) {
    if (match.state !== 'active') return;
    if (flag.state === 'carried') carryOn(ctx, match, flag);
    else if (!takeFlag(ctx, match, flag) && flag.state === 'dropped') {
      flag.dropTimer -= TICK_SECONDS;
      if (flag.dropTimer <= 0) returnFlag(ctx, match, flag, '');
    }
  }
}

function returnFlag(ctx: WorldContext, match: BattlegroundMatch, flag: BattlegroundFlag, byName: string): void {
  sendHome(ctx, flag);
  tellAll(ctx, match, 'returned', flag, byName);
}

function takeFlag(ctx: WorldContext, match: BattlegroundMatch, flag: BattlegroundFlag): boolean {
  const { pendingFlagPress, flags } = match;
  if (pendingFlagPress.size === 0) return false;
  const mayTake = ({ id, pos }: Entity) =>
    pendingFlagPress.has(id) &&
    fieldTeamOf(match, id) !== flag.team &&
    distXZ(pos, flag.pos) <= FLAG_REACH &&
    !flags.some(({ carrier }) => carrier === id);
  const taker = findFighter(ctx, match, mayTake);
  if (!taker) return false;
  flag.state = 'carried';
  flag.carrier = taker.id;
  Object.assign(flag.footing, flag.pos);
  flag.carrySeconds = 0;
  forceDismount(taker);
  breakStealth(ctx, taker);
  wear(ctx, taker, {
    id: CARRIED_FLAG_AURA,
    name: 'Carrying the Flag',
    kind: 'flag_carried',
    value: 0,
    school: 'physical',
  });
  tellAll(ctx, match, 'taken', flag, nameOf(ctx, taker.id));
  return true;
}

type Mark = Pick<Parameters<typeof applyAura>[2], 'id' | 'name' | 'kind' | 'value' | 'school' | 'stacks'>;

/** It stays on him until the flag goes, whatever anybody dispels. */
function wear(ctx: WorldContext, unit: Entity, mark: Mark): void {
  const duration = FIELD_TIMES.match;
  applyAura(ctx, unit, { ...mark, duration, remaining: duration, sourceId: unit.id, undispellable: true });
}

function carryOn(ctx: WorldContext, match: BattlegroundMatch, flag: BattlegroundFlag): void {
  const carrier = flag.carrier === null ? undefined : ctx.entities.get(flag.carrier);
  const isLost = !carrier || carrier.dead || ctx.bgMatches.get(carrier.id) !== match;
  if (carrier && !isLost) bringAlong(ctx, flag, carrier);
  // Nobody sneaks off with it.
  if (!carrier || isLost || carrier.stealthed) {
    dropFlag(ctx, match, flag);
    return;
  }
  flag.carrySeconds += TICK_SECONDS;
  const stacks = fatigueStacks(flag.carrySeconds + 1e-6);
  if (stacks !== flag.vulnStacks) tire(ctx, carrier, flag, stacks);
  const own = match.flags[otherTeam(flag.team)];
  if (own.state === 'home' && distXZ(carrier.pos, own.home) <= CAPTURE_REACH) captureFlag(ctx, match, flag, carrier);
}

function tire(ctx: WorldContext, carrier: Entity, flag: BattlegroundFlag, stacks: number): void {
  flag.vulnStacks = stacks;
  const value = stacks * FATIGUE.value;
  const worn = findAura(carrier, FATIGUE_AURA);
  if (worn) Object.assign(worn, { value, stacks });
  else
    wear(ctx, carrier, {
      id: FATIGUE_AURA,
      name: 'Carrier Fatigue',
      kind: 'vulnerability',
      value,
      stacks,
      school: 'shadow',
    });
}

function captureFlag(ctx: WorldContext, match: BattlegroundMatch, flag: BattlegroundFlag, carrier: Entity): void {
  const team = otherTeam(flag.team);
  match.scores[team] += 1;
  const record = ctx.players.get(carrier.id);
  if (record) record.bgCaptures += 1;
  markDeedsDirty(ctx, carrier.id);
  const stats = match.stats.get(carrier.id);
  if (stats) stats.captures += 1;
  sendHome(ctx, flag);
  tellAll(ctx, match, 'captured', flag, nameOf(ctx, carrier.id));
  if (match.scores[team] >= CAPTURES_TO_WIN) finishBattleground(ctx, match, team, 'caps');
}

/** At the end. */
export function clearFlag(ctx: WorldContext, flag: BattlegroundFlag): void {
  takeFromCarrier(ctx, flag);
  hideObject(ctx, flag);
}
