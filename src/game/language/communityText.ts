// The names of what a player has earned or been given, from the ids that a realm sends.
import { communityTiers, tierAt } from '../content/community/tiers';
import { mountDefOf } from '../content/riding/mountDefs';
import { translate, translateOptional } from './translate';

/** Empty for none, and for one that we don't know. */
export const titleName = (id: string | null | undefined): string =>
  (id && translateOptional(`game.milestone.${id}`)) || '';

export const mountName = (key: string): string =>
  translateOptional(`entities.mounts.${key}.name`) ?? mountDefOf(key)?.name ?? '';

export const roleLabel = (role: string | undefined): string =>
  (role && translateOptional(`hudChrome.discord.roles.${role}`)) || '';

export function communityTierName(index: number | undefined): string {
  const tier = tierAt(communityTiers, index);
  return tier ? translate(`hudChrome.discord.tiers.${tier.key}`) : '';
}
