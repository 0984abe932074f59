// The small tags that go with a player's name, in the chat and under the target frame.
import { communityRoleColors, STREAM_PLATFORMS, type StreamerLinks } from '../../game/content/community/tiers';
import { own } from '../../game/content/shared/records';
import { roleLabel } from '../../game/language/communityText';
import { formatList } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { safeAddress } from '../../game/settings/outsideAddress';
import type { ChatFlair } from '../../game/sim/world/worldEvent';
import { makeElement } from '../kit/elements';
import './community.css';

const PLATFORM_NAMES = { twitch: 'Twitch', youtube: 'YouTube', kick: 'Kick', x: 'X' };

export function streamsOf(links: StreamerLinks | undefined): { platform: string; url: string }[] {
  const streams = STREAM_PLATFORMS.map((id) => ({ platform: PLATFORM_NAMES[id], url: safeAddress(links?.[id]) }));
  return streams.filter(({ url }) => url);
}

export function roleTag(role: string | undefined, className: string): HTMLElement | null {
  const label = roleLabel(role);
  if (!role || !label) return null;
  return makeElement('span', { class: className, style: `--role:${own(communityRoleColors, role) ?? '#888'}` }, label);
}

export function aiTag(): HTMLElement {
  const title = translate('hudChrome.playerMenu.aiTagTitle');
  return makeElement(
    'span',
    { class: 'ai-tag', role: 'img', 'aria-label': title, title },
    translate('hudChrome.playerMenu.aiTag'),
  );
}

function streamerBadge(links: StreamerLinks | undefined): HTMLElement | null {
  const platforms = streamsOf(links).map(({ platform }) => platform);
  if (platforms.length === 0) return null;
  const title = translate('hudChrome.playerMenu.streamerTitle', { platforms: formatList(platforms) });
  return makeElement('span', { class: 'streamer-badge', role: 'img', 'aria-label': title, title });
}

/** Of those who have spoken: one who is out of sight is known by nothing else, and his name's menu offers his streams. */
export const heardStreamers = new Map<string, StreamerLinks>();

/** The sender's name, behind his tags. */
export function withFlair(sender: HTMLElement, { role, ai, links }: ChatFlair = {}): Node {
  if (links) heardStreamers.set(sender.textContent, links);
  const whole = document.createDocumentFragment();
  whole.append(
    ...[roleTag(role, 'role-tag'), ai ? aiTag() : null, streamerBadge(links), sender].filter((part) => part !== null),
  );
  return whole;
}
