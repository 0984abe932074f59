// Every table of KAL7. Each adds itself when the part of the HUD that speaks it is fetched.
import type { kal7AchievementTexts } from './achievements';
import type { kal7CharacterTexts } from './character';
import type { kal7ClassChoiceTexts } from './classChoice';
import type { kal7CodexTexts } from './codex';
import type { kal7CreatureTexts } from './creatures';
import type { kal7GoodsTexts } from './goods';
import type { kal7NameTexts } from './names';
import type { kal7QuestTexts } from './quests';
import type { kal7ResultTexts } from './results';
import type { kal7SanctuaryTexts } from './sanctuaries';
import type { kal7SharedTexts } from './shared';
import type { kal7SkillTexts } from './skills';
import type { kal7SpellbookTexts } from './spellbook';
import type { kal7StatTexts } from './stats';
import type { kal7ToolTexts } from './tools';
import type { kal7TrainingTexts } from './training';
import type { kal7WorkshopTexts } from './workshop';

export type Kal7Texts = typeof kal7AchievementTexts &
  typeof kal7CharacterTexts &
  typeof kal7ClassChoiceTexts &
  typeof kal7CodexTexts &
  typeof kal7CreatureTexts &
  typeof kal7GoodsTexts &
  typeof kal7QuestTexts &
  typeof kal7ResultTexts &
  typeof kal7SanctuaryTexts &
  typeof kal7ToolTexts &
  typeof kal7TrainingTexts &
  typeof kal7WorkshopTexts &
  typeof kal7NameTexts &
  typeof kal7SharedTexts &
  typeof kal7SkillTexts &
  typeof kal7SpellbookTexts &
  typeof kal7StatTexts;
