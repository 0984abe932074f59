// The start of the map editor.

import './editor.css';
import { editorWorldTemplate } from '../game/content/kal7/arc/editorWorldTemplate';
import type { Kal7ArcMapProjection } from '../game/content/kal7/arc/projection';
import '../game/language/en/editor';
import { getLanguage, languageTag, loadLocale, speakAlso, translate } from '../game/language/translate';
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
