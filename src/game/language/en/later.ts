// The tables that aren't in the first chunk. Each adds itself when the feature that speaks it is fetched.
import type { accountTexts } from './account';
import type { armoryTexts } from './armory';
import type { auraWindowTexts } from './auraWindows';
import type { classPieceTexts } from './classPieces';
import type { communityWindowTexts } from './communityWindows';
import type { contestWindowTexts } from './contestWindows';
import type { counterWindowTexts } from './counterWindows';
import type { craftWindowTexts } from './craftWindows';
import type { cupWindowTexts } from './cupWindows';
import type { deedsWindowTexts } from './deedsWindow';
import type { delveWindowTexts } from './delveWindows';
import type { desktopTexts } from './desktop';
import type { devCommandTexts } from './devCommands';
import type { editorTexts } from './editor';
import type { finderTexts } from './finder';
import type { groupWindowTexts } from './groupWindows';
import type { Kal7Texts } from './kal7/kal7Texts';
import type { meterTexts } from './meters';
import type { onlineScreenTexts } from './onlineScreens';
import type { optionPageTexts } from './optionPages';
import type { perfTexts } from './perf';
import type { refusalTexts } from './refusals';
import type { reliquaryWindowTexts } from './reliquaryWindow';
import type { socialWindowTexts } from './socialWindows';
import type { storeTexts } from './store';
import type { talentsWindowTexts } from './talentsWindow';
import type { touchControlTexts } from './touchControls';
import type { walletTexts } from './wallets';

export type LaterTexts = typeof accountTexts &
  typeof armoryTexts &
  typeof contestWindowTexts &
  typeof refusalTexts &
  typeof desktopTexts &
  typeof auraWindowTexts &
  typeof deedsWindowTexts &
  typeof talentsWindowTexts &
  typeof classPieceTexts &
  typeof counterWindowTexts &
  typeof craftWindowTexts &
  typeof optionPageTexts &
  typeof delveWindowTexts &
  typeof cupWindowTexts &
  typeof socialWindowTexts &
  typeof onlineScreenTexts &
  typeof groupWindowTexts &
  typeof communityWindowTexts &
  typeof devCommandTexts &
  typeof editorTexts &
  typeof finderTexts &
  Kal7Texts &
  typeof meterTexts &
  typeof perfTexts &
  typeof reliquaryWindowTexts &
  typeof storeTexts &
  typeof touchControlTexts &
  typeof walletTexts;
