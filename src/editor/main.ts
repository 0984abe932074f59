// The start of the map editor.

import './editor.css';
import { editorWorldTemplate } from '../game/content/kal7/arc/editorWorldTemplate';
import type { Kal7ArcMapProjection } from '../game/content/kal7/arc/projection';
import { kal7CreatureKey } from '../game/content/kal7/creatureKeys';
import { renameCreatures } from '../game/language/contentText';
import '../game/language/en/editor';
import { getLanguage, languageTag, loadLocale, speakAlso, templateInUse, translate } from '../game/language/translate';
import { loadStories } from '../game/start/secondGame';
import { EditorApp } from './app/editorApp';
import { templateContent } from './app/saving';

const rightToLeft: ReadonlySet<string> = new Set(['ar', 'fa', 'he', 'ur']);
const isRtlLanguage = (code: string): boolean => rightToLeft.has(code.split(/[-_]/)[0]);

export async function bootEditor(): Promise<void> {
  const root = document.getElementById('editor-app');
  if (!root) return;
  const language = getLanguage();
  // English stays where another language can't be had.
  await Promise.allSettled([loadLocale(language), speakAlso('names', 'editor')]);
  // The land is the second game's, whose creatures and quests have names for players. The page needn't wait for them.
  renameCreatures((name) => templateInUse(kal7CreatureKey(name)));
  loadStories().catch(console.warn);
  void speakAlso('kal7');
  document.documentElement.lang = languageTag(language);
  document.documentElement.dir = isRtlLanguage(language) ? 'rtl' : 'ltr';
  document.title = translate('editor.docTitle');
  const worldTemplate = editorWorldTemplate();
  const questProjections = (worldTemplate.kal7ArcMapProjections ?? []) as Kal7ArcMapProjection[];
  const app = new EditorApp(root, templateContent({ worldTemplate }), {
    questProjections: structuredClone(questProjections),
    worldTemplate: structuredClone(worldTemplate),
  });
  Object.assign(window, { __editor: app });
}

void bootEditor();
