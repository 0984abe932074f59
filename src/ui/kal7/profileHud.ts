// KAL7's side of the HUD. It is fetched before the HUD is built, so what a window needs comes with that window.
import '../../game/content/kal7/skills/pageAbilities';
import { KAL7_MAX_LEVEL, kal7XpToNextLevel } from '../../game/content/kal7/levelTable';
import { kal7MaterialKeys } from '../../game/content/kal7/materials';
import '../../game/language/en/kal7/achievements';
import { kal7CreatureKey } from '../../game/content/kal7/creatureKeys';
import { kal7ClassKeys, resolveProfileClass, SECOND_PROFILE } from '../../game/content/shared/profileClasses';
import { renameClasses, renameCreatures } from '../../game/language/contentText';
import '../../game/language/en/kal7/names';
import '../../game/language/en/kal7/shared';
import { type TextKey, templateInUse } from '../../game/language/translate';
import { addPageWords, addSentences } from '../../game/language/worldText';
import { kal7Messages, kal7SkillRefusals } from '../../game/sim/kal7/progress/messages';
import type { ProfileHud } from '../hud/profileHud';
import type { HudServices } from '../hud/services';
import { AutoPlayLine } from './bars/autoPlayLine';
import { AutoSkillSeats } from './bars/autoSkills';
import { RunningSkills } from './bars/runningSkills';
import { Kal7ToolStrip, toggleAutoBattle, toggleAutoCollect } from './bars/toolStrip';
import { UltimateGauge } from './bars/ultimateGauge';
import { forgetEarlierKal7Pieces, unseenBetterKal7Pieces } from './character/ownedGear';
import { GatherNews } from './gatherNews';
import { GrowthNews } from './growthNews';
import './quests/questGuide';
import { QuestNews } from './quests/questNews';
import { Kal7QuestTracker } from './quests/questTracker';
import { Kal7HudSystems } from './systems/kal7HudSystems';
import './tooltips/nodeYield';
import './tooltips/potionWords';
import { kal7AbilityTooltip } from './tooltips/skillTooltip';

addSentences({ kal7: kal7Messages, kal7Skills: kal7SkillRefusals });
addPageWords(kal7ClassKeys.map((key) => `classes.${key}` as const));
addPageWords(kal7MaterialKeys.map((key) => `hudChrome.kal7.materials.${key}` as const));
addPageWords(['hudChrome.kal7.currencies.energy']);
renameClasses(
  kal7ClassKeys.map((key) => [resolveProfileClass(key, SECOND_PROFILE) ?? key, `classes.${key}` satisfies TextKey]),
);
renameCreatures((name) => templateInUse(kal7CreatureKey(name)));

const toolActions: Readonly<Record<string, (hud: HudServices) => void>> = {
  toggleAutoBattle,
  toggleAutoCollect,
};

export const kal7Hud: ProfileHud = {
  levels: { max: KAL7_MAX_LEVEL, xpToNext: kal7XpToNextLevel, areLent: false, goOn: false },
  overlays: { questTracker: Kal7QuestTracker },
  standIns: {
    vendor: async () => (await import('./vendor/vendorWindow')).Kal7VendorWindow,
    questDialog: async () => (await import('./quests/questDialog')).Kal7QuestDialog,
    questlog: async () => (await import('./quests/questLogWindow')).Kal7QuestLogWindow,
    bags: async () => (await import('./bags/bagsWindow')).Kal7BagsWindow,
    spellbook: async () => (await import('./spellbook/spellbookWindow')).Kal7SpellbookWindow,
    char: async () => (await import('./character/characterWindow')).Kal7CharacterWindow,
    inspect: async () => (await import('./character/inspectWindow')).Kal7InspectWindow,
    deeds: async () => (await import('./achievements/achievementsWindow')).Kal7AchievementsWindow,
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
  calls: (hud) => (unseenBetterKal7Pieces(hud.world()).length > 0 ? ['bags'] : []),
  names: { deeds: 'hudChrome.kal7.achievements.title', crafting: 'hudChrome.kal7.progression.title' },
  without: ['talents', 'reliquary', 'professions', 'townFocus', 'arena', 'dungeonFinder', 'valecup', 'cardDuel'],
  withoutBoards: ['deeds'],
  keptWindows: (hud) => new Kal7HudSystems(hud),
  wearsSkins: false,
  timesSwings: false,
  celebratesQuests: true,
  keys: Object.keys(toolActions),
  act(action, hud) {
    if (!Object.hasOwn(toolActions, action)) return false;
    toolActions[action](hud);
    return true;
  },
  abilityTooltip: kal7AbilityTooltip,
  pieces(hud) {
    forgetEarlierKal7Pieces(hud.world());
    return [
      new Kal7ToolStrip(hud),
      new AutoPlayLine(hud),
      new UltimateGauge(hud),
      new AutoSkillSeats(hud),
      new RunningSkills(hud),
      new QuestNews(hud),
      new GatherNews(hud),
      new GrowthNews(hud),
    ];
  },
};
