import { languageLabels } from '../../game/language/languages';
import { currentAdminLocale, loadAdminLocale, lookupAdminText, setAdminLocale } from '../language/adminText';

export function LanguageMenu() {
  async function choose(menu: HTMLSelectElement): Promise<void> {
    const wanted = menu.value;
    try {
      await loadAdminLocale(wanted);
    } catch {
      menu.value = currentAdminLocale();
      return;
    }
    // Arrow keys change the choice faster than a table loads.
    if (menu.value === wanted) setAdminLocale(wanted);
  }

  return (
    <select
      class="language-menu"
      aria-label={lookupAdminText('app.language')}
      value={currentAdminLocale()}
      onChange={({ currentTarget }) => void choose(currentTarget)}
    >
      {Object.entries(languageLabels).map(([code, label]) => (
        <option key={code} value={code}>
          {label}
        </option>
      ))}
    </select>
  );
}
