import '../../game/language/en/socialWindows';
import { textHtml } from '../../game/language/format';
import { hudWallet } from '../../game/session/wallets/hudWallet';
import type { DailyRewardHistory } from '../../game/sim/world/views';
import type { HudServices } from '../hud/services';
import { repaint } from '../kit/repaint';
import {
  type DailyRewardsView,
  dailyRewardsView,
  endsInText,
  historyHtml,
  leaderboardHtml,
  spinHtml,
  summaryHtml,
  tasksHtml,
  walletHtml,
} from './dailyRewards';
import { openSpinOverlay } from './spinWheel';

const NO_HISTORY: DailyRewardHistory = { payouts: [] };

/** The rewards' tab: the day's contest, and its wheel. */
export class RewardsTab {
  /** Of the fetches, which a spin and a change of tab retire, too. */
  private renderSeq = 0;
  private lastHistory = NO_HISTORY;
  private spinOverlay: { close(): void } | null = null;
  /** For which the realm was last asked. */
  private linkedWallet: string | null = null;

  constructor(
    private readonly hud: HudServices,
    /** Null while something else is shown, or nothing. */
    private readonly body: () => HTMLElement | null,
    private readonly beforePainting: () => void,
  ) {}

  retire(): void {
    this.renderSeq++;
  }

  /** Whoever has just linked his wallet needn't wait for the next look to see that he may take part. */
  refreshIfChanged(): void {
    if (this.body() && hudWallet.current.linkedAddress !== this.linkedWallet) void this.render();
  }

  async render(): Promise<void> {
    const seq = ++this.renderSeq;
    this.linkedWallet = hudWallet.current.linkedAddress;
    const world = this.hud.world();
    const isCurrent = () => this.body() !== null && seq === this.renderSeq;
    try {
      const status = await world.dailyRewards();
      const history = status.enabled === false ? NO_HISTORY : await world.dailyRewardHistory();
      if (!isCurrent()) return;
      this.lastHistory = history;
      this.hud.overlays.rewardLaunchers.applyDailyRewardsLauncherStatus(status);
      this.paint(dailyRewardsView('status', status, history));
    } catch (error) {
      if (!isCurrent()) return;
      console.warn('The daily rewards could not be shown', error);
      this.paint(dailyRewardsView('error'));
    }
  }

  private paint(view: DailyRewardsView): void {
    const body = this.body();
    if (!body) return;
    this.beforePainting();
    if (view.kind !== 'status') {
      const role = view.kind === 'error' ? 'alert' : 'status';
      repaint(body, `<p class="dr-note" role="${role}">${textHtml(`hudChrome.dailyRewards.${view.kind}`)}</p>`);
      return;
    }
    const { status, history } = view;
    repaint(
      body,
      `${summaryHtml(view)}<div class="dr-columns"><div>${walletHtml(view, hudWallet.current.enabled)}${spinHtml(view)}${tasksHtml(view)}</div>
      <div>${leaderboardHtml(status)}${historyHtml(history)}</div></div>`,
    );
  }

  paintCountdowns(): void {
    for (const countdown of this.body()?.querySelectorAll<HTMLElement>('[data-daily-rewards-countdown]') ?? [])
      countdown.textContent = endsInText(countdown.dataset.dailyRewardsCountdown ?? '');
  }

  async spin(button: HTMLButtonElement): Promise<void> {
    button.disabled = true;
    try {
      const status = await this.hud.world().spinDailyReward();
      // What was asked before must not paint over what the spin gave.
      this.retire();
      this.hud.overlays.rewardLaunchers.applyDailyRewardsLauncherStatus(status);
      this.closeSpinOverlay();
      this.spinOverlay = openSpinOverlay(this.hud.focus, status.awardedPoints ?? 0, () => {
        this.spinOverlay = null;
      });
      this.paint(dailyRewardsView('status', status, this.lastHistory));
    } catch {
      if (this.body()) await this.render();
    }
  }

  closeSpinOverlay(): void {
    this.spinOverlay?.close();
  }
}
