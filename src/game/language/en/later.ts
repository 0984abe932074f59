// The tables that aren't in the first chunk. Each adds itself when the feature that speaks it is fetched.
import type { armoryTexts } from './armory';
import type { editorTexts } from './editor';
import type { Kal7Texts } from './kal7/kal7Texts';
import type { reliquaryWindowTexts } from './reliquaryWindow';
import type { storeTexts } from './store';
import type { walletTexts } from './wallets';

export type LaterTexts = typeof armoryTexts &
  typeof editorTexts &
  Kal7Texts &
  typeof reliquaryWindowTexts &
  typeof storeTexts &
  typeof walletTexts;
