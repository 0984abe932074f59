// Which menu a unit or a name has. Fetched at the first right click.
import '../../game/language/en/groupWindows';
import { translate } from '../../game/language/translate';
import { canBeMarked } from '../../game/sim/groups/markers';
import { PARTY_SIZE } from '../../game/sim/groups/party';
import type { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { RAID_MARKERS, raidMarkerUrl } from '../../icons/raidMarkers';
import { unitName } from '../frames/unitWords';
import type { HudServices, MenuItem, MenuTitle, UnitMenuRequest } from '../hud/services';
import { lootSettingsItem, menuSubject, playerMenuItems, playerMenuTitle } from './playerMenu';

function convertItem(hud: HudServices, id: 'convert-raid' | 'convert-party'): MenuItem {
  const toRaid = id === 'convert-raid';
  return {
    id,
    label: translate(toRaid ? 'hud.chat.context.convertToRaid' : 'hud.chat.context.convertToParty'),
    run() {
      if (toRaid) hud.world().convertPartyToRaid();
      else hud.world().convertRaidToParty();
      hud.withWindow('social', (window) => window.selectRaidTab());
    },
  };
}

function dungeonItems(hud: HudServices): MenuItem[] {
  const world = hud.world();
  const heroic = world.dungeonDifficulty() === 'heroic';
  const askToReset = () =>
    hud.confirmDialog(
      translate('hudChrome.dungeonDifficulty.resetConfirmTitle'),
      translate('hudChrome.dungeonDifficulty.resetConfirmBody'),
      translate('hudChrome.dungeonDifficulty.resetConfirm'),
      translate('hud.chat.context.cancel'),
      () => world.chat('/dungeon reset'),
    );
  return [
    {
      id: 'dungeon-difficulty',
      label: translate(heroic ? 'hudChrome.dungeonDifficulty.setNormal' : 'hudChrome.dungeonDifficulty.setHeroic'),
      run: () => world.setDungeonDifficulty(heroic ? 'normal' : 'heroic'),
    },
    { id: 'reset-dungeons', label: translate('hudChrome.dungeonDifficulty.resetAll'), run: askToReset },
  ];
}

export function selfMenuItems(hud: HudServices): MenuItem[] {
  const world = hud.world();
  const party = world.partyInfo;
  if (!party) return dungeonItems(hud);
  const anyMember = [
    lootSettingsItem(hud),
    { id: 'leave-party', label: translate('hud.social.leaveParty'), run: () => world.partyLeave() },
  ];
  if (party.leader !== world.playerId) return anyMember;
  const convertible = party.raid ? party.members.length <= PARTY_SIZE : party.members.length >= PARTY_SIZE;
  return [
    ...(convertible ? [convertItem(hud, party.raid ? 'convert-party' : 'convert-raid')] : []),
    { id: 'ready-check', label: translate('hudChrome.party.readyCheck'), run: () => world.startReadyCheck() },
    ...anyMember,
    ...dungeonItems(hud),
  ];
}

function markerItems(world: GameWorld, { id }: Entity): MenuItem[] {
  const present = world.markerFor(id);
  const markers = RAID_MARKERS.map(({ name }, index): MenuItem => {
    const marker = translate(`hud.markers.name.${name}`);
    const selected = index === present;
    return {
      id: `m${index}`,
      label: marker,
      ariaLabel: translate(selected ? 'hud.markers.markerSelectedAria' : 'hud.markers.markerAria', { marker }),
      picture: raidMarkerUrl(index),
      selected,
      run: () => world.setMarker(id, index),
    };
  });
  return [...markers, { id: 'clear', label: translate('hud.markers.clear'), run: () => world.clearMarker(id) }];
}

function menuOf(hud: HudServices, { name, unit, byName }: UnitMenuRequest): [MenuTitle | string, MenuItem[]] {
  const world = hud.world();
  if (unit && unit.kind !== 'player')
    return [unitName(unit), world.partyInfo && canBeMarked(unit) ? markerItems(world, unit) : []];
  const subject = menuSubject(hud, name, byName);
  return [playerMenuTitle(subject), subject.isSelf && !byName ? selfMenuItems(hud) : playerMenuItems(subject)];
}

export function openUnitMenu(hud: HudServices, request: UnitMenuRequest): void {
  const [title, own] = menuOf(hud, request);
  const items = [...own, ...(request.more ?? [])];
  if (items.length > 0) hud.openMenu(title, items, request.x, request.y, request.opener);
}
