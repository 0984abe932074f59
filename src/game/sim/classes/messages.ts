import { TALENT_LEVEL_REFUSALS } from '../../content/classes/talents';

export const classMessages = {
  ...TALENT_LEVEL_REFUSALS,
  talentsInCombat: "You can't change talents in combat.",
  talentsInArena: "You can't change talents in an arena match.",
  invalidBuild: 'Invalid talent build.',
  prestiged: 'You have prestiged! Prestige Rank {rank}.',
  cannotPrestige: 'You are not ready to prestige.',
  emptyLoadoutName: 'Loadout name cannot be empty.',
  tooManyLoadouts: 'You can save at most 10 loadouts.',
  noSuchLoadout: 'No such loadout.',
  loadoutSaved: 'Saved build "{words}".',
  loadoutApplied: 'Loadout "{words}" applied.',
  loadoutDeleted: 'Deleted build "{words}".',
  cauterized: 'Cauterize saves you!',
  shellskin: "You can't attack inside Shellskin.",
  needsImbue: 'Your weapon is not imbued.',
  needsImmolate: 'Your Immolate is not on that target.',
  enoughSoulStones: 'You have enough of those.',
} as const;
