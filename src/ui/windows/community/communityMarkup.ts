import '../../../game/language/en/communityWindows';
import { communityTiers, tierAt } from '../../../game/content/community/tiers';
import { communityTierName } from '../../../game/language/communityText';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import type { TextKey } from '../../../game/language/translate';
import type { VoiceMember } from '../../../game/session/api/records';
import { safeAddress } from '../../../game/settings/outsideAddress';
import { communityTierBadgeSvg } from '../../../icons/emblems/crests';
import type { CommunityPanelView as View } from './communityPanelModel';

const heading = (key: TextKey) => `<h3 class="section">${textHtml(key)}</h3>`;
const cost = (points: number) => textHtml('hudChrome.discord.swag.cost', { points: formatNumber(points) });
const badgeHtml = (index: number, size: number) =>
  `<img class="dc-tier-badge" src="${communityTierBadgeSvg(index, size)}" alt="" draggable="false">`;

export const noteHtml = (key: TextKey) => `<p class="dc-note muted" role="status">${textHtml(key)}</p>`;

function linkHtml(address: string | null, className: string, labelHtml: string): string {
  const href = escapeHtml(safeAddress(address));
  return href && `<a class="${className}" href="${href}" target="_blank" rel="noopener noreferrer">${labelHtml}</a>`;
}

export function communityVoiceRowHtml({ name, speaking, selfMute }: VoiceMember): string {
  const state = speaking ? 'speaking' : selfMute ? 'muted' : null;
  return `<li class="dc-voice-row"><span class="dc-voice-dot${state ? ` is-${state}` : ''}" aria-hidden="true"></span>
    <span class="dc-voice-name">${escapeHtml(name || '...')}</span>
    ${state ? `<span class="dc-voice-state">${textHtml(`hudChrome.discord.voice.${state}`)}</span>` : ''}</li>`;
}

export function communityTierRowHtml({ index, threshold, reached, current }: View['tiers'][number]): string {
  const chip = (state: 'current' | 'locked', key: TextKey) =>
    `<span class="dc-tier-chip is-${state}">${textHtml(key)}</span>`;
  return `<li class="dc-tier-row${current ? ' is-current' : ''} ${reached ? 'is-reached' : 'is-locked'}"
      style="--dc-tier:${tierAt(communityTiers, index)?.ring ?? '#888'}">${badgeHtml(index, 40)}
    <span class="dc-tier-name">${escapeHtml(communityTierName(index))}</span>
    <span class="dc-tier-req">${threshold > 0 ? cost(threshold) : ''}</span>
    ${current ? chip('current', 'hudChrome.discord.tierCurrent') : reached ? '' : chip('locked', 'hudChrome.discord.tierLocked')}</li>`;
}

function swagRowHtml({ id, key, cost: points, minTier, reason }: View['swag'][number]): string {
  const action =
    reason === 'ok'
      ? `<button type="button" class="btn btn-primary" data-swag="${id}" data-focus-key="${id}">${textHtml('hudChrome.discord.swag.claim')}</button>`
      : `<span class="dc-swag-state is-${reason}">${textHtml(`hudChrome.discord.swag.${reason}`, { tier: communityTierName(minTier) })}</span>`;
  return `<li class="dc-swag-row"><span><b>${textHtml(`hudChrome.discord.swag.items.${key}`)}</b><small class="muted">${cost(points)}</small></span>${action}</li>`;
}

function presenceHtml({ onlineCount, voiceChannelName: name, voice, inviteUrl, showJoinCta }: View): string {
  const channel = `<small class="muted">${textHtml('hudChrome.discord.voice.channel', { name })}</small>
    ${voice.length > 0 ? `<ul>${voice.map(communityVoiceRowHtml).join('')}</ul>` : `<small>${textHtml('hudChrome.discord.voice.empty')}</small>`}`;
  const invitation = textHtml(showJoinCta ? 'hudChrome.discord.joinCta' : 'hudChrome.discord.invite');
  return `<div class="dc-presence"><b>${textHtml('hudChrome.discord.online', { count: formatNumber(onlineCount) })}</b>
    ${name ? channel : ''}${linkHtml(inviteUrl, showJoinCta ? 'btn btn-primary' : 'btn', invitation)}</div>`;
}

function accountHtml(view: View): string {
  const { username, tierIndex, points, lifetimePoints, pointsToNext, characterName, characterUrl } = view;
  const badge = communityTierBadgeSvg(tierIndex);
  const figure = (key: TextKey, value: number) =>
    `<div class="dc-figure"><b>${formatNumber(value)}</b><small class="muted">${textHtml(key)}</small></div>`;
  const earned = lifetimePoints - (tierAt(communityTiers, tierIndex)?.threshold ?? 0);
  const share = pointsToNext === null ? 1 : earned / (earned + pointsToNext);
  const progress =
    pointsToNext === null
      ? textHtml('hudChrome.discord.maxed')
      : textHtml('hudChrome.discord.toNext', { points: formatNumber(pointsToNext) });
  return `<div class="dc-account">
    <img class="dc-avatar" src="${escapeHtml(safeAddress(view.avatar) || badge)}" data-fallback="${badge}" alt="" draggable="false" referrerpolicy="no-referrer">
    <div class="dc-who"><b>${escapeHtml(username ?? '')}</b>
      ${linkHtml(characterUrl, 'dc-page-link', textHtml('hudChrome.discord.viewCharacter', { name: characterName ?? '' }))}
      <button type="button" class="dc-unlink" data-unlink data-focus-key="unlink">${textHtml('hudChrome.discord.unlink')}</button></div>
    ${figure('hudChrome.discord.points', points)}${figure('hudChrome.discord.lifetime', lifetimePoints)}
    <div class="bar dc-progress"><i class="bar-fill" style="scale:${share} 1"></i><span class="bar-text">${progress}</span></div>
  </div>`;
}

/** `canLink`: Discord can be visited from here. */
export function communityPanelHtml(view: View, canLink: boolean): string {
  if (view.mode === 'disabled') return noteHtml('hudChrome.discord.disabled');
  if (view.mode === 'unlinked') {
    const action = canLink
      ? `<button type="button" class="btn btn-primary" data-link data-focus-key="link">${textHtml('hudChrome.discord.link.cta')}</button>`
      : `<p>${textHtml('hudChrome.discord.link.inBrowser')}</p>`;
    return `<div class="dc-pitch"><div>${communityTiers.map((_, at) => badgeHtml(at + 1, 40)).join('')}</div>
      ${heading('hudChrome.discord.link.heading')}<p class="muted">${textHtml('hudChrome.discord.link.benefits')}</p>
      ${action}
    </div>${presenceHtml(view)}`;
  }
  return `${accountHtml(view)}<div class="dc-columns">
    <div>${heading('hudChrome.discord.tiersTitle')}<ul>${view.tiers.map(communityTierRowHtml).join('')}</ul></div>
    <div>${heading('hudChrome.discord.swag.title')}<ul>${view.swag.map(swagRowHtml).join('')}</ul>${presenceHtml(view)}</div>
  </div>`;
}
