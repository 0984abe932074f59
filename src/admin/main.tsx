import { render } from 'preact';
import './console.css';
import { currentAdminLocale, loadAdminLocale } from './language/adminText';
import { AdminApp } from './shell/AdminApp';
import { pingSitePresence } from './shell/presence';
import { applyAdminTheme } from './shell/theme';

applyAdminTheme();
pingSitePresence();
// Without its table the console speaks English.
await loadAdminLocale(currentAdminLocale()).catch(() => {});
render(<AdminApp />, document.getElementById('app') as HTMLElement);
