import { takeWalletReturn } from './walletReturn';

const home = takeWalletReturn(location);
if (home === null) location.replace('/');
else {
  window.close();
  // A window that the player opened himself stays, and leads him back.
  if (!window.closed) location.replace(home);
}
