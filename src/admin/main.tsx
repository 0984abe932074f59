import { render } from 'preact';
import { startSitePresence } from '../game/start/landing/sitePresence';
import './console.css';
import { adminFormatLocale, currentAdminLocale, loadAdminLocale } from './language/adminText';
import { AdminApp } from './shell/AdminApp';
import { applyAdminTheme } from './shell/theme';

applyAdminTheme();
startSitePresence('admin');
// Without its table the console speaks English.
await loadAdminLocale(currentAdminLocale()).catch(() => {});
document.documentElement.lang = adminFormatLocale();

/** Built anew for another language, so that nothing is left of the last one. */
const Console = () => <AdminApp key={currentAdminLocale()} />;
render(<Console />, document.getElementById('app') as HTMLElement);
