// Which members the frames show, and in what order.
import type { TalentRole } from '../../game/content/classes/talents';
import type { Id } from '../../game/content/shared/constants';
import { distXZ, type Point } from '../../game/content/shared/geometry';
import type { SettingsRecord } from '../../game/settings/settings';
import type { PartyInfoView, PartyMemberView } from '../../game/sim/groups/partyView';

/** As far as a heal reaches. */
const IN_RANGE = 40; // yards
const ROLE_RANKS: Record<TalentRole, number> = { tank: 0, healer: 1, dps: 2 };

// The choices of the options window, by their stored numbers.
const PRESENTATIONS = ['automatic', 'classic', 'raid'] as const;
const HEALTH_TEXTS = ['none', 'percent', 'current', 'both'] as const;
const SORTS = ['group', 'role', 'name'] as const;

export type PartyFrameOptions = ReturnType<typeof partyFrameOptions>;

export function partyFrameOptions(settings: SettingsRecord) {
  return {
    showSelf: settings.partyFrameShowSelf,
    showResource: settings.partyFrameShowResource,
    showAbsorbs: settings.partyFrameShowAbsorbs,
    showAuras: settings.partyFrameShowAuras,
    showPets: settings.partyFrameShowPets,
    presentation: PRESENTATIONS[Math.round(settings.partyFrameStyle)],
    healthText: HEALTH_TEXTS[Math.round(settings.partyFrameHealthText)],
    sort: SORTS[Math.round(settings.partyFrameSort)],
  };
}

type Order = (a: PartyMemberView, b: PartyMemberView) => number;
const byName: Order = (a, b) => a.name.localeCompare(b.name) || a.pid - b.pid;
const ORDERS: Record<PartyFrameOptions['sort'], Order> = {
  group: (a, b) => a.group - b.group,
  role: (a, b) => ROLE_RANKS[a.role ?? 'dps'] - ROLE_RANKS[b.role ?? 'dps'] || byName(a, b),
  name: byName,
};

export function partyMemberOrder(
  { members, raid }: PartyInfoView,
  ownId: Id,
  { sort, showSelf }: Pick<PartyFrameOptions, 'sort' | 'showSelf'>,
): PartyMemberView[] {
  const shown = members.filter(({ pid }) => showSelf || pid !== ownId);
  return sort === 'group' && !raid ? shown : shown.sort(ORDERS[sort]);
}

/** Never the dead: their frames say something else. */
export function isOutOfRange(member: PartyMemberView, ownId: Id, from: Point): boolean {
  return member.pid !== ownId && !member.dead && distXZ(member, from) > IN_RANGE;
}
