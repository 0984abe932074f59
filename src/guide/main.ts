import { getLanguage, loadLocale } from '../game/language/translate';
import { startSitePresence } from '../game/start/landing/sitePresence';
import { GuideApp } from './guideApp';

startSitePresence('guide');
// Whoever has no connection to his language's texts reads English.
await loadLocale(getLanguage()).catch(() => {});
new GuideApp(document.getElementById('guide-app') as HTMLElement).start();
