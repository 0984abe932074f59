// Directions in the texts are those of the player's compass: north is +z, east is -x.

import type { QuestDef } from '../quest';
import { causewayQuests } from './causewayQuests';
import { gravecallerQuests } from './gravecallerQuests';

export const mirefenQuests: Record<string, QuestDef> = { ...causewayQuests, ...gravecallerQuests };

/** The tables are written in the order of the story. */
export const mirefenQuestOrder: string[] = Object.keys(mirefenQuests);
