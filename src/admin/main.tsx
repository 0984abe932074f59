import { render } from 'preact';
import './console.css';
import { AdminApp } from './shell/AdminApp';
import { pingSitePresence } from './shell/presence';
import { applyAdminTheme } from './shell/theme';

applyAdminTheme();
pingSitePresence();
render(<AdminApp />, document.getElementById('app') as HTMLElement);
