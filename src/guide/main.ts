import { getLanguage, loadLocale, speakAlso } from '../game/language/translate';
import { startSitePresence } from '../game/start/landing/sitePresence';
import { GuideApp } from './guideApp';

startSitePresence('guide');
// Whoever has no connection to his language's texts reads English.
await Promise.allSettled([loadLocale(getLanguage()), speakAlso('names', 'deeds', 'kal7', 'guide')]);
new GuideApp(document.getElementById('guide-app') as HTMLElement).start();
