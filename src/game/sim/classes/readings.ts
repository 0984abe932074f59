import type { Viewer } from '../world/viewer';

export const classReadings = {
  talents: ({ record }: Viewer) => record.talents,
  talentMods: ({ record }: Viewer) => record.talentMods,
  talentSpec: ({ record }: Viewer) => record.talentMods.spec,
  talentRole: ({ record }: Viewer) => record.talentMods.role,
  loadouts: ({ record }: Viewer) => record.loadouts,
  activeLoadout: ({ record }: Viewer) => record.activeLoadout,
  xp: ({ record }: Viewer) => record.xp,
  restedXp: ({ record }: Viewer) => record.restedXp,
  lifetimeXp: ({ record }: Viewer) => record.lifetimeXp,
  prestigeRank: ({ record }: Viewer) => record.prestigeRank,
};
