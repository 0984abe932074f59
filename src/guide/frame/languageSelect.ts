import { escapeHtml } from '../../game/language/format';
import { languageLabels, supportedLanguages } from '../../game/language/languages';
import { getLanguage } from '../../game/language/translate';
import { frameText } from '../language/guideText';

export const LANGUAGE_SELECT_ID = 'guide-lang-select';

export function guideLanguageSelect(): string {
  const options = supportedLanguages.map((code) => {
    const selected = code === getLanguage() ? ' selected' : '';
    return `<option value="${escapeHtml(code)}"${selected}>${escapeHtml(languageLabels[code])}</option>`;
  });
  return `<div class="guide-lang">
    <label class="guide-lang-label" for="${LANGUAGE_SELECT_ID}">${escapeHtml(frameText('guide.language.label'))}</label>
    <select id="${LANGUAGE_SELECT_ID}" class="guide-lang-select" aria-label="${escapeHtml(frameText('guide.language.select'))}">${options.join('')}</select>
  </div>`;
}
