// What may be done with another player. A feature that knows something more adds a row to the table.

import '../../game/language/en/groupWindows';
import '../../game/language/en/counterWindows';
import { type Id, isPlayerClass } from '../../game/content/shared/constants';
import { translate } from '../../game/language/translate';
import type { PartyMemberView } from '../../game/sim/groups/partyView';
import type { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { socialMenuRows, streamRow } from '../community/socialMenuRows';
import { portraitChipElement } from '../frames/portraitChip';
import type { HudServices, MenuItem, MenuTitle } from '../hud/services';

/** The player whom a menu is about. Out of sight and in no party with us, he is known by his name only. */
export interface MenuSubject {
  hud: HudServices;
  world: GameWorld;
  name: string;
  pid: Id | null;
  unit: Entity | undefined;
  /** His row, when he is in the player's own party. */
  member: PartyMemberView | undefined;
  isSelf: boolean;
  /** Opened from a name in a text, whose owner may be gone before one has answered him. */
  byName: boolean;
}

/** Answers its item or items, or anything false where it doesn't apply. */
export type MenuRow = (subject: MenuSubject) => MenuItem | MenuItem[] | false | null | undefined;

export function menuSubject(hud: HudServices, name: string, byName = false): MenuSubject {
  const world = hud.world();
  const isNamed = (other: { name: string }) => other.name.toLowerCase() === name.toLowerCase();
  const unit = [...world.entities.values()].find((other) => other.kind === 'player' && isNamed(other));
  const member = world.partyInfo?.members.find(isNamed);
  const pid = unit?.id ?? member?.pid ?? null;
  return { hud, world, name, pid, unit, member, isSelf: isNamed(world.player), byName };
}

const leads = (world: GameWorld) => world.partyInfo?.leader === world.playerId;

export const lootSettingsItem = (hud: HudServices): MenuItem => ({
  id: 'loot-settings',
  label: translate('hudChrome.lootSettings.menuItem'),
  run: () => hud.withWindow('lootSettings', (window) => window.open()),
});

const infoRow: MenuRow = ({ hud, name }) => ({
  id: 'info',
  label: translate('hudChrome.playerMenu.info'),
  // Looked up again: he may have come or gone while the menu stood open.
  run: () => hud.withWindow('inspect', (window) => window.openFor(name, menuSubject(hud, name).unit)),
});

/** In the menu's order. The player's own name gets the first two alone. */
const playerMenuRows: MenuRow[] = [
  streamRow,
  infoRow,
  ({ hud, name }) => ({
    id: 'whisper',
    label: translate('hud.chat.context.whisper'),
    run: () => hud.chat.openInput(`/w ${name} `),
  }),
  ({ world, name, pid, member }) =>
    !member && {
      id: 'invite',
      label: translate('hud.chat.context.invite'),
      run: () => (pid === null ? world.chat(`/invite ${name}`) : world.partyInvite(pid)),
    },
  ({ world, pid }) =>
    pid !== null && [
      { id: 'trade', label: translate('hud.chat.context.trade'), run: () => world.tradeRequest(pid) },
      { id: 'duel', label: translate('hud.chat.context.challengeDuel'), run: () => world.duelRequest(pid) },
    ],
  ...socialMenuRows,
  ({ hud, name, pid, byName }) =>
    hud.optionsHooks?.reports && {
      id: 'report',
      label: translate('hud.chat.context.report'),
      run: () => hud.withWindow('report', (window) => window.open({ name, pid: byName ? null : pid })),
    },
  ({ world, member }) => {
    if (!member || !leads(world)) return false;
    const { pid } = member;
    const group = member.group === 1 ? 2 : 1;
    const move = { id: 'move-group', label: translate('hudChrome.party.moveToGroup', { group }) };
    return [
      { id: 'promote', label: translate('hudChrome.party.promoteLeader'), run: () => world.partyPromote(pid) },
      ...(world.partyInfo?.raid ? [{ ...move, run: () => world.moveRaidMember(pid, group) }] : []),
      { id: 'kick', label: translate('hud.chat.context.removeParty'), run: () => world.partyKick(pid) },
    ];
  },
  ({ hud, member }) => member && lootSettingsItem(hud),
];

export function playerMenuItems(subject: MenuSubject): MenuItem[] {
  return (subject.isSelf ? [streamRow, infoRow] : playerMenuRows).flatMap((row) => row(subject) || []);
}

export function playerMenuTitle({ hud, name, unit, member }: MenuSubject): MenuTitle {
  const cls = unit?.templateId ?? member?.cls ?? '';
  const tag = { text: translate('hudChrome.playerMenu.aiTag'), title: translate('hudChrome.playerMenu.aiTagTitle') };
  const portrait = isPlayerClass(cls) ? portraitChipElement(hud, { cls, name, unit, skin: unit?.skin }) : undefined;
  return { name, portrait, tag: unit?.aiAccount ? tag : undefined };
}
