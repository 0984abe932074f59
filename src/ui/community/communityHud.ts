import { communityTierName } from '../../game/language/communityText';
import { safeAddress } from '../../game/settings/outsideAddress';
import type { Entity } from '../../game/sim/world/entity';
import { developerBadge } from '../../icons/emblems/badges';
import type { HudOverlay, HudServices } from '../hud/services';
import { append, byId, makeElement } from '../kit/elements';
import { aiTag, roleTag } from './flair';

const chip = (kind: string, label: string | undefined) =>
  label && makeElement('span', { class: `uf-dc-chip ${kind}` }, label);

function nameWithAvatar({ discordName = '', discordAvatar }: Entity): HTMLElement | null {
  const src = safeAddress(discordAvatar);
  if (!discordName && !src) return null;
  const avatar = src && makeElement('img', { referrerpolicy: 'no-referrer', alt: '', draggable: 'false', src });
  if (avatar) avatar.addEventListener('error', () => avatar.remove());
  return makeElement('span', { class: 'uf-dc-name' }, avatar, discordName);
}

/** A player's ties outside the world, on a line under the target frame. */
export class CommunityHud implements HudOverlay {
  private readonly targetDiscordEl = append(byId('target-frame'), 'div', 'uf-discord');
  private targetDiscordSig = '';

  constructor(private readonly hud: HudServices) {}

  everyTenth(): void {
    const { entities, player } = this.hud.world();
    this.updateTargetDiscordLine(entities.get(player.targetId ?? -1));
  }

  updateTargetDiscordLine(target: Entity | undefined): void {
    const player = target?.kind === 'player' ? target : undefined;
    const devTier = this.hud.settings.get('showDevBadges') ? player?.devTier : undefined;
    const shows =
      player && (player.discordTier || player.discordName || player.discordRole || devTier || player.aiAccount);
    const signature = shows
      ? [
          player.discordTier,
          player.discordName,
          player.discordRole,
          player.discordAvatar,
          devTier,
          player.aiAccount ? 1 : 0,
        ].join('|')
      : '';
    if (signature === this.targetDiscordSig) return;
    this.targetDiscordSig = signature;
    const parts = shows
      ? [
          nameWithAvatar(player),
          roleTag(player.discordRole, 'uf-dc-chip role'),
          chip('rank', communityTierName(player.discordTier)),
          chip('dev', developerBadge(devTier, 32)?.label),
          player.aiAccount && aiTag(),
        ]
      : [];
    this.targetDiscordEl.replaceChildren(...parts.filter((part) => part instanceof HTMLElement));
    this.targetDiscordEl.classList.toggle('show', Boolean(shows));
  }

  relocalize(): void {
    this.updateTargetDiscordLine(undefined);
  }
}
