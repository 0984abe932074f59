import '../../../game/language/en/communityWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { swagItems } from '../../../game/content/community/tiers';
import { formatNumber, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import type { CommunityStatus } from '../../../game/session/api/records';
import { publicPagesOrigin } from '../../../game/session/origin';
import { fallBackFromAvatars } from '../../community/avatarFallback';
import type { CommunityService, HudServices } from '../../hud/services';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint } from '../../kit/repaint';
import { titleBarHtml } from '../goodsWindow';
import { PlainWindow } from '../plainWindow';
import { communityPanelHtml, noteHtml } from './communityMarkup';
import { communityPanelModel } from './communityPanelModel';
import './communityPanel.css';

export class CommunityPanel extends PlainWindow {
  /** The realm's last answer, or why there is none. */
  private shown: CommunityStatus | TextKey = 'hudChrome.discord.loading';
  private asked = 0;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    fallBackFromAvatars(root);
    delegate(root, 'click', '[data-swag]', ({ dataset }) => this.confirmClaim(dataset.swag));
    delegate(root, 'click', '[data-link]', () => {
      soundEffects.click();
      void this.change((service) => service.linkDiscord());
    });
    delegate(root, 'click', '[data-unlink]', () => {
      soundEffects.click();
      const { shown } = this;
      const hasPassword = typeof shown === 'object' && shown.status.passwordSet;
      void this.change((service) => service.unlinkDiscord(hasPassword));
    });
  }

  render(): void {
    const { shown } = this;
    const own = { characterName: this.hud.world().player.name, origin: publicPagesOrigin() };
    // The desktop app opens no second window, and a visit to Discord needs one.
    const canLink = !this.hud.optionsHooks?.desktop;
    const body =
      typeof shown === 'string'
        ? noteHtml(shown)
        : communityPanelHtml(communityPanelModel({ ...shown, ...own }), canLink);
    const title = titleBarHtml(
      `<span>${textHtml('hudChrome.discord.title')}</span>`,
      translate('hud.options.returnToGame'),
    );
    setDialogA11y(this.root, { label: translate('hudChrome.discord.title') });
    repaint(this.root, `${title}<div class="dc-body" data-scroll>${body}</div>`);
  }

  protected begin(): void {
    if (!this.service) this.shown = 'hudChrome.discord.needsRealm';
    this.render();
    void this.refresh();
  }

  private get service() {
    return this.hud.optionsHooks?.community;
  }

  private async change(work: (service: CommunityService) => Promise<void>): Promise<void> {
    if (!this.service) return;
    await work(this.service).catch(() => this.hud.showError(translate('hudChrome.discord.failed')));
    await this.refresh();
  }

  private async refresh(): Promise<void> {
    const request = ++this.asked;
    const answer = await this.service?.status().catch((): TextKey => 'hudChrome.discord.failed');
    if (!answer || request !== this.asked) return;
    this.shown = answer;
    this.render();
  }

  private confirmClaim(swagId: string | undefined): void {
    const { hud, service } = this;
    const swag = swagItems.find(({ id }) => id === swagId);
    if (!swag || !service) return;
    const name = translate(`hudChrome.discord.swag.items.${swag.key}`);
    const question = translate('hudChrome.discord.swag.confirm', { name, points: formatNumber(swag.cost) });
    hud.confirmDialog(
      name,
      question,
      translate('hudChrome.discord.swag.claim'),
      translate('hud.chat.context.cancel'),
      async () => {
        await service.claimSwag(swag.id).then(
          () => soundEffects.coin(),
          () => hud.showError(translate('hudChrome.discord.swag.failed')),
        );
        await this.refresh();
      },
    );
  }
}
