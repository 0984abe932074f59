// KAL7's side of the HUD. It is fetched before the HUD is built, so what a window needs comes with that window.
import '../../game/content/kal7/skills/pageAbilities';
import '../../game/language/en/kal7/shared';
import type { ProfileHud } from '../hud/profileHud';
import type { HudServices } from '../hud/services';
import { AutoSkillSeats } from './bars/autoSkills';
import { Kal7ToolStrip, toggleAutoBattle, toggleAutoCollect } from './bars/toolStrip';
import { UltimateGauge } from './bars/ultimateGauge';
import { Kal7QuestTracker } from './quests/questTracker';
import { Kal7HudSystems } from './systems/kal7HudSystems';
import { kal7AbilityTooltip } from './tooltips/skillTooltip';

const toolActions: Readonly<Record<string, (hud: HudServices) => void>> = {
  toggleAutoBattle,
  toggleAutoCollect,
};

export const kal7Hud: ProfileHud = {
  overlays: { questTracker: Kal7QuestTracker },
  standIns: {
    char: {
      id: 'char-window',
      besideBags: 'char-bags-paired',
      early: true,
      load: async () => (await import('./character/characterWindow')).Kal7CharacterWindow,
    },
    deeds: {
      id: 'deeds-window',
      load: async () => (await import('./achievements/achievementsWindow')).Kal7AchievementsWindow,
    },
  },
  windows: {
    crafting: {
      id: 'crafting-window',
      load: async () => (await import('./workshop/workshopWindow')).Kal7WorkshopWindow,
    },
  },
  buttons: [
    ['kal7Mounts', 'mm-mount-codex', 'mount', 'hudChrome.kal7.mountCodex.title'],
    ['kal7Spirits', 'mm-spirit', 'crown', 'hudChrome.kal7.spiritCodex.title'],
    ['kal7Codex', 'mm-codex', 'book', 'hudChrome.kal7.codex.title'],
    ['kal7Training', 'mm-training', 'character', 'hudChrome.kal7.training.title'],
  ],
  without: [],
  keptWindows: (hud) => new Kal7HudSystems(hud),
  act(action, hud) {
    if (!Object.hasOwn(toolActions, action)) return false;
    toolActions[action](hud);
    return true;
  },
  abilityTooltip: kal7AbilityTooltip,
  pieces: (hud) => [new Kal7ToolStrip(hud), new UltimateGauge(hud), new AutoSkillSeats(hud)],
};
