import { translate } from '../../game/language/translate';
import type { DailyRewardStatus } from '../../game/sim/world/views';
import type { HudOverlay, HudServices } from '../hud/services';
import { append } from '../kit/elements';
import { addBadge, type IndicatorHost, showBadge } from './badge';

const ASK_EVERY_MS = 60_000;
const REWARDS_WINDOW = 'dailyRewards';

/** Also who isn't eligible yet has something to do there. */
const callsPlayer = ({ enabled = true, eligibility, spin }: DailyRewardStatus) =>
  enabled && (!eligibility.eligible || !spin.claimed);

/** The chest that opens the daily rewards: a small one for the mouse, and one with a label for thumbs. */
export class RewardLaunchers implements HudOverlay {
  private readonly buttons: HTMLElement[];
  private readonly mobileLabel: HTMLElement;
  private lastDailyRewardsLauncherRefreshAt = Number.NEGATIVE_INFINITY;
  /** Only the newest question's answer counts. */
  private dailyRewardsLauncherSeq = 0;
  private ready = false;

  constructor(private readonly hud: IndicatorHost & Pick<HudServices, 'optionsHooks' | 'store'>) {
    const open = () => hud.toggleWindow(REWARDS_WINDOW);
    this.buttons = ['daily-rewards-button', 'mobile-daily-rewards'].map((id) =>
      addBadge(hud, id, 'chest', () => this.title, open),
    );
    this.mobileLabel = append(this.buttons[1], 'span', 'mobile-label');
  }

  everyQuarter(now: number): void {
    if (this.isShown && now - this.lastDailyRewardsLauncherRefreshAt >= ASK_EVERY_MS)
      void this.refreshDailyRewardsLauncher(now);
    this.paint();
  }

  /** Asks at once: for after a spin. */
  async refreshDailyRewardsLauncher(now: number): Promise<void> {
    const question = ++this.dailyRewardsLauncherSeq;
    this.lastDailyRewardsLauncherRefreshAt = now;
    const ready = await this.hud
      .world()
      .dailyRewards()
      .then(callsPlayer, () => false);
    if (question !== this.dailyRewardsLauncherSeq) return;
    this.ready = ready;
    this.paint();
  }

  /** The rewards window has just been told, or the wheel has been spun. */
  applyDailyRewardsLauncherStatus(status: DailyRewardStatus): void {
    this.dailyRewardsLauncherSeq++;
    this.ready = callsPlayer(status);
    this.paint();
  }

  /** Where something is sold, the same window has the store, too. */
  private get hasStore(): boolean {
    return Boolean(this.hud.store?.sorviumHooks);
  }

  private get isShown(): boolean {
    return this.hud.optionsHooks?.online === true && this.hud.settings.get('showDailyRewardsChest');
  }

  private get title(): string {
    return translate(this.hasStore ? 'hudChrome.qelStore.title' : 'hudChrome.dailyRewards.title');
  }

  private paint(): void {
    const { hud, isShown } = this;
    hud.writer.setText(this.mobileLabel, this.hasStore ? translate('hudChrome.qelStore.storeTab') : this.title);
    for (const button of this.buttons) {
      showBadge(hud, button, isShown ? this.title : null);
      hud.writer.toggleClass(button, 'spin-ready', isShown && this.ready);
    }
  }
}
