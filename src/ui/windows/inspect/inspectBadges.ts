// What the inspected player is outside the world.
import '../../../game/language/en/communityWindows';
import { borderPalettes } from '../../../game/content/community/borders';
import { DAY_MS } from '../../../game/content/community/guilds';
import { TOP_CURATOR_RANK } from '../../../game/content/deeds/relics';
import { communityTierName, roleLabel } from '../../../game/language/communityText';
import { escapeHtml, formatNumber } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { safeAddress } from '../../../game/settings/outsideAddress';
import type { Entity } from '../../../game/sim/world/entity';
import { developerBadge, holderBadge } from '../../../icons/emblems/badges';
import { communityTierBadgeSvg } from '../../../icons/emblems/crests';
import { reliquarySigilIconSvg } from '../../../icons/emblems/singleEmblems';

const SIZE = 40; // pixels

function badgeHtml(image: string, name: string, lines: (string | false | undefined)[]): string {
  const subs = lines.map((line) => (line ? `<small class="muted">${escapeHtml(line)}</small>` : ''));
  return `<div class="inspect-badge">${image}<div><b>${escapeHtml(name)}</b>${subs.join('')}</div></div>`;
}

const imageHtml = (url: string, more: string) =>
  `<img src="${escapeHtml(url)}" ${more} alt="" draggable="false" referrerpolicy="no-referrer">`;

function holderHtml({ holderTier, holderBalance }: Entity): string {
  const badge = holderBadge(holderTier, SIZE);
  if (!badge) return '';
  const amount =
    holderBalance && translate('wallet.balanceAmount', { amount: formatNumber(Math.floor(holderBalance)) });
  return badgeHtml(imageHtml(badge.url, `style="--holder-glow:${badge.glow}"`), badge.label, [
    amount || translate('wallet.holder'),
  ]);
}

function discordHtml(
  { discordTier, discordName, discordAvatar, discordJoined, discordRole }: Entity,
  nowMs: number,
): string {
  const tier = communityTierName(discordTier);
  if (!discordTier || !tier) return '';
  const badge = communityTierBadgeSvg(discordTier, SIZE);
  const avatar = safeAddress(discordAvatar);
  const days = Math.max(0, Math.floor((nowMs - (discordJoined ?? 0)) / DAY_MS));
  return badgeHtml(
    imageHtml(avatar || badge, avatar && `class="is-avatar" data-fallback="${badge}"`),
    discordName || tier,
    [
      `${translate('hudChrome.discord.title')} · ${tier}`,
      discordJoined !== undefined &&
        `${translate('hudChrome.discord.memberSince')}: ${translate('hudChrome.discord.memberSinceDays', { days })}`,
      roleLabel(discordRole),
    ],
  );
}

function devHtml({ devTier, devMergedPrs: count, githubLogin }: Entity): string {
  const badge = developerBadge(devTier, SIZE);
  if (!badge) return '';
  const work = count
    ? translate('hudChrome.devBadge.prsLanded', { count })
    : translate('hudChrome.devBadge.contributor');
  return badgeHtml(imageHtml(badge.url, `style="--dev-glow:${badge.glow}"`), badge.label, [
    work,
    githubLogin && `@${githubLogin}`,
  ]);
}

export const curatorRankName = (rank: number): string => translate(`hudChrome.reliquary.rank.${rank}` as TextKey);

function curatorHtml({ curatorRank = 0 }: Entity): string {
  if (curatorRank < TOP_CURATOR_RANK) return '';
  const sigil = imageHtml(reliquarySigilIconSvg(SIZE), `style="--curator-glow:${borderPalettes.curator.glow}"`);
  return badgeHtml(sigil, curatorRankName(curatorRank), [translate('hudChrome.reliquary.sigilCaption')]);
}

export function inspectBadgesHtml(unit: Entity, showDevBadges: boolean, nowMs: number): string {
  const badges = holderHtml(unit) + discordHtml(unit, nowMs) + (showDevBadges ? devHtml(unit) : '') + curatorHtml(unit);
  return badges && `<div class="inspect-badges">${badges}</div>`;
}
