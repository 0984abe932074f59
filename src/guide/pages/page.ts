import type { FrameTextKey } from '../language/guideText';

export interface GuidePageContext {
  /** What the address has beyond the page's own path. */
  readonly params: readonly string[];
  readonly sub: string;
  readonly titleKey: FrameTextKey;
}

export interface GuidePage {
  render(context: GuidePageContext): string;
  readonly titleKey?: FrameTextKey;
  /** For a page whose title depends on its address. */
  titleFor?(context: GuidePageContext): string;
  /** Brings the page to life; answers how to end that. */
  mount?(main: HTMLElement, context: GuidePageContext): (() => void) | undefined;
}
