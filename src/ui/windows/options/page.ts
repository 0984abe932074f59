import type { TextKey } from '../../../game/language/translate';
import type { HudServices, OptionsHooks } from '../../hud/services';
import type { RowHost } from './rows';

/** What a page is given: the settings as its rows reach them, and the game behind them. */
export interface PageHost extends RowHost {
  readonly hud: HudServices;
  readonly root: HTMLElement;
  readonly hooks: OptionsHooks;
  showMenu(): void;
  close(): void;
}

export interface PageContent {
  /** Stays in sight while the body scrolls. */
  head?: HTMLElement;
  body: HTMLElement[];
  /** Beside Back and Reset. */
  foot?: HTMLElement[];
}

/** A page of the game menu. It lives from the window's opening to its closing. */
export interface OptionsPage {
  readonly titleKey: TextKey;
  /** The window's `data-page` while it shows this page, by which a style sheet widens it. */
  readonly wide?: string;
  /** The window can't be left meanwhile. */
  readonly busy?: boolean;
  /** Nothing on it can be changed or reset. */
  readonly frozen?: boolean;
  /** What it shows has changed behind it. */
  readonly isStale?: boolean;
  draw(): PageContent;
  resetToDefaults?(): void;
  /** Before it is drawn in another language. */
  relocalize?(): void;
  leave?(): void;
}
