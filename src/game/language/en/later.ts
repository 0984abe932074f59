// The tables that aren't in the first chunk. Each adds itself when the feature that speaks it is fetched.
import type { armoryTexts } from './armory';
import type { reliquaryWindowTexts } from './reliquaryWindow';
import type { storeTexts } from './store';
import type { walletTexts } from './wallets';

export type LaterTexts = typeof armoryTexts & typeof reliquaryWindowTexts & typeof storeTexts & typeof walletTexts;
