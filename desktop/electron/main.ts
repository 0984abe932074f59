// What the app starts with.
import { startShell } from '../startShell';
import { electronPlatform } from './platform';

startShell(electronPlatform);
