import type { BankInfo, MailboxInfo, MarketInfo } from '../../content/shared/later';
import type { Viewer } from '../world/viewer';
import type { TradeView } from '../world/views';

export const economyReadings = {
  tradeInfo: (_: Viewer): TradeView | null => null,
  mailInfo: (_: Viewer): MailboxInfo | null => null,
  mailUnread: (_: Viewer) => 0,
  marketInfo: (_: Viewer): MarketInfo | null => null,
  /** Proceeds or unsold goods wait with the Merchant. */
  marketCollectPending: (_: Viewer) => false,
  bankInfo: (_: Viewer): BankInfo | null => null,
};
