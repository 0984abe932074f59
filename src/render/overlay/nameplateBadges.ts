// What a player wears beside his name.
import { borderPaletteOf } from '../../game/content/community/borders';
import { communityRoleColors } from '../../game/content/community/tiers';
import { own } from '../../game/content/shared/records';
import { titleName } from '../../game/language/communityText';
import { safeAddress } from '../../game/settings/outsideAddress';
import type { Entity } from '../../game/sim/world/entity';
import { developerBadge, holderBadge } from '../../icons/emblems/badges';
import type { NameplateRecord } from './nameplateRecord';

const EMBLEM_SIZE = 22; // pixels
const AVATAR_SIZE = 18;

export function fillNameplateHonours(plate: NameplateRecord, player: Entity, showDevBadges: boolean): void {
  const { badges } = plate;
  const holder = holderBadge(player.holderTier, EMBLEM_SIZE);
  const developer = showDevBadges ? developerBadge(player.devTier, EMBLEM_SIZE) : null;
  const avatar = safeAddress(player.discordAvatar);
  plate.title = titleName(player.title);
  plate.border = borderPaletteOf(player.border);
  plate.devOutline = developer?.ring ?? null;
  badges.length = 0;
  if (holder) badges.push({ url: holder.url, size: EMBLEM_SIZE, glow: holder.glow });
  if (developer) badges.push({ url: developer.url, size: EMBLEM_SIZE, glow: developer.glow });
  if (avatar)
    badges.push({
      url: avatar,
      size: AVATAR_SIZE,
      circular: true,
      border: own(communityRoleColors, player.discordRole ?? ''),
    });
}
