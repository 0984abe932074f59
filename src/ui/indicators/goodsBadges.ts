import { formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { HudOverlay } from '../hud/services';
import { append } from '../kit/elements';
import { addBadge, type IndicatorHost, showBadge } from './badge';

/** The letter and the scales under the minimap: something waits at a mailbox, or with the Merchant. */
export class GoodsBadges implements HudOverlay {
  private readonly mailIndicatorEl: HTMLElement;
  private readonly mailCount: HTMLElement;
  private readonly marketIndicatorEl: HTMLElement;

  constructor(private readonly hud: IndicatorHost) {
    // The world tells of a mailbox or a market only while the player stands at one. Elsewhere the badges only inform.
    const openIfNear = (window: string, reading: 'mailInfo' | 'marketInfo') => () => {
      if (hud.world()[reading] && !hud.isOpen(window)) hud.toggleWindow(window);
    };
    const mailTip = () => translate('hudChrome.mailbox.indicatorTip', { count: formatNumber(hud.world().mailUnread) });
    const marketTip = () => translate('hudChrome.marketIndicator.tip');
    this.mailIndicatorEl = addBadge(hud, 'mail-indicator', 'mail', mailTip, openIfNear('mailbox', 'mailInfo'));
    this.mailCount = append(this.mailIndicatorEl, 'b', 'mail-indicator-count');
    this.marketIndicatorEl = addBadge(hud, 'market-indicator', 'scales', marketTip, openIfNear('market', 'marketInfo'));
  }

  everyQuarter(): void {
    const { hud } = this;
    const { mailUnread, marketCollectPending } = hud.world();
    const count = mailUnread > 0 ? formatNumber(mailUnread) : '';
    hud.writer.setText(this.mailCount, count);
    showBadge(hud, this.mailIndicatorEl, count ? translate('hudChrome.mailbox.indicatorAria', { count }) : null);
    showBadge(hud, this.marketIndicatorEl, marketCollectPending ? translate('hudChrome.marketIndicator.tip') : null);
  }
}
