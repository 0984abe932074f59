// Ready-made company for trying out what takes a group: healing it, and finding one.
import { talentDefs } from '../../content/classes/talentDefs';
import { SPECIALIZATION_LEVEL, type TalentRole } from '../../content/classes/talents';
import { dungeonFinderActivities, GROUP_ROLES, isInLevelRange } from '../../content/instances/finderActivities';
import type { Id, PlayerClass } from '../../content/shared/constants';
import { MAX_LEVEL } from '../../content/shared/formulas';
import { applyTalentBuild } from '../classes/talents';
import { applyToListing, createListing, listingOf } from '../finder/listings';
import { joinQueue } from '../finder/queue';
import { allowedRoles, setRoles } from '../finder/roles';
import { formDungeonFinderGroup } from '../groups/membership';
import { groupMemberIds, partyOf, RAID_SIZE } from '../groups/party';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { addBot, addDevMob, removeDevUnit } from './spawns';

const DUMMY = 'training_dummy';
const SANDBOX = { classes: ['warrior', 'priest', 'rogue', 'hunter', 'shaman'], health: 10_000, share: 0.15 } as const;
/** Yards. Some of the allies stand inside the spell's reach, and some beyond. */
const CASCADE = { dummy: 10, centre: 8, allies: [3, 6, 9, 12, 14, 18, 24], share: 0.3 };
const FINDER_BOTS: Record<TalentRole, [name: string, cls: PlayerClass]> = {
  tank: ['Tankbot', 'warrior'],
  healer: ['Healbot', 'priest'],
  dps: ['Dpsbot', 'mage'],
};

const offset = ({ pos }: Entity, x: number, z: number) => ({ x: pos.x + x, z: pos.z + z });

/** Who eats doesn't mend by himself, and this meal neither feeds nor ends. */
function keepWounded(bot: Entity, share: number): void {
  bot.hp = Math.max(1, Math.round(bot.maxHp * share));
  bot.eating = {
    itemId: 'dev_sandbox_freeze',
    kind: 'food',
    hpPer2s: 0,
    manaPer2s: 0,
    remaining: 1_000_000,
    ticksElapsed: 0,
  };
}

/** Whether he may bring in so many. */
function leadsWithRoomFor(ctx: WorldContext, { id }: Entity, bots: number): boolean {
  const party = partyOf(ctx, id);
  return !party || (party.leader === id && party.members.length + bots <= RAID_SIZE);
}

function raidWith(ctx: WorldContext, owner: Entity, bots: readonly Entity[]): void {
  const own = { partyId: partyOf(ctx, owner.id)?.id ?? null, leaderPid: owner.id };
  const others = bots.map(({ id }) => ({ partyId: null, leaderPid: id, members: [id] }));
  formDungeonFinderGroup(ctx, [{ ...own, members: [...groupMemberIds(ctx, owner.id)] }, ...others], { raid: true });
}

/** One scene a developer: a second takes the place of the first. */
function clearScene(ctx: WorldContext, owner: Entity): void {
  for (const id of owner.devSandboxIds ?? []) removeDevUnit(ctx, id);
  owner.cascadeDevStats = undefined;
}

/** Answers the number of bots: none, if his group can't take them. */
export function startDevSandbox(ctx: WorldContext, owner: Entity): number {
  clearScene(ctx, owner);
  if (!leadsWithRoomFor(ctx, owner, SANDBOX.classes.length)) return 0;
  const dummy = addDevMob(ctx, owner, DUMMY, MAX_LEVEL, offset(owner, -3, 4));
  const bots = SANDBOX.classes.map((cls, index) => {
    const name = `${cls[0].toUpperCase()}${cls.slice(1)}${index + 1}`;
    return addBot(ctx, owner, name, cls, offset(owner, 2 + 1.5 * index, 2));
  });
  raidWith(ctx, owner, bots);
  for (const bot of bots) {
    bot.maxHp = SANDBOX.health;
    keepWounded(bot, SANDBOX.share);
  }
  owner.devSandboxIds = [...dummy, ...bots.map(({ id }) => id)];
  return bots.length;
}

export function startCascadePlaytest(ctx: WorldContext, owner: Entity): boolean {
  clearScene(ctx, owner);
  if (!leadsWithRoomFor(ctx, owner, CASCADE.allies.length + 1)) return false;
  const dummy = addDevMob(ctx, owner, DUMMY, MAX_LEVEL, offset(owner, 0, CASCADE.dummy));
  const centre = addBot(ctx, owner, 'EchoCenter', 'warrior', offset(owner, CASCADE.centre, 0));
  const allies = CASCADE.allies.map((distance, index) => {
    const angle = (index * Math.PI) / 2;
    const at = offset(centre, Math.cos(angle) * distance, Math.sin(angle) * distance);
    return addBot(ctx, owner, `EchoAlly${distance}`, 'warrior', at);
  });
  const bots = [centre, ...allies];
  raidWith(ctx, owner, bots);
  for (const bot of bots) keepWounded(bot, CASCADE.share);
  owner.devSandboxIds = [...dummy, ...bots.map(({ id }) => id)];
  const counters = { arcaneDamage: 0, convertedHeal: 0, convertedOverheal: 0, initialHeal: 0 };
  owner.cascadeDevStats = { startTime: ctx.time, centerId: centre.id, ...counters };
  return true;
}

export interface FinderSeeding {
  spawned: number;
  note: 'ok' | 'noneEligible' | 'needRoles';
}

/** `board` fills the board; the others queue a group that lacks only the owner. */
export function seedDungeonFinderDev(
  ctx: WorldContext,
  owner: Entity,
  mode: 'board' | 'raid' | 'dungeon',
): FinderSeeding {
  let spawned = 0;
  const seeker = (name: string, cls: PlayerClass, role: TalentRole): Id => {
    const { id } = addBot(ctx, owner, name, cls, offset(owner, 2 + spawned, 2 + (spawned % 3)));
    spawned++;
    const spec = talentDefs[cls].specs.find((candidate) => candidate.role === role);
    if (spec && owner.level >= SPECIALIZATION_LEVEL) applyTalentBuild(ctx, id, { spec: spec.id, rows: {} });
    // Else no bot could ever wait for the raid.
    for (const { attunementQuestId } of dungeonFinderActivities)
      if (attunementQuestId) ctx.players.get(id)?.questsDone.add(attunementQuestId);
    setRoles(ctx, id, [role]);
    return id;
  };
  const eligible = dungeonFinderActivities.filter((activity) => isInLevelRange(activity, owner.level));

  if (mode === 'board') {
    const [first, second = first] = eligible;
    if (!first) return { spawned, note: 'noneEligible' };
    createListing(ctx, seeker('Listerbot', 'paladin', 'tank'), first.id, ['learning']);
    createListing(ctx, seeker('Callerbot', 'shaman', 'healer'), second.id, ['fast_run', 'full_clear']);
    const own = listingOf(ctx, owner.id);
    if (own) applyToListing(ctx, seeker('Seekerbot', 'rogue', 'dps'), own.id);
    return { spawned, note: 'ok' };
  }

  const activities = eligible.filter(({ autoQueue, size }) => autoQueue && size === (mode === 'raid' ? 10 : 5));
  const composition = activities[0]?.composition;
  if (!composition) return { spawned, note: 'noneEligible' };
  const [ownRole] = allowedRoles(ctx, owner.id);
  if (!ownRole) return { spawned, note: 'needRoles' };
  const ids = activities.map(({ id }) => id);
  for (const role of GROUP_ROLES) {
    for (let place = role === ownRole ? 1 : 0; place < composition[role]; place++)
      joinQueue(ctx, seeker(...FINDER_BOTS[role], role), ids);
  }
  return { spawned, note: 'ok' };
}
