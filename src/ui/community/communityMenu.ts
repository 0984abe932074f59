import { translate } from '../../game/language/translate';
import { publicPagesOrigin } from '../../game/session/origin';
import { siteOrigin } from '../../game/settings/siteOrigin';
import type { HudOverlay, HudServices } from '../hud/services';
import { append, byId, makeElement } from '../kit/elements';
import { uiIconHtml } from '../kit/uiIcons';

/** A tray beside the minimap with the ways out of the game: its guide, and on a realm the player's own page. */
export class CommunityMenu implements HudOverlay {
  private readonly root = makeElement('details', { id: 'community-menu' });
  private readonly summary = append(this.root, 'summary', '');
  private readonly links = append(this.root, 'div', 'panel community-links');

  constructor(private readonly hud: Pick<HudServices, 'world' | 'optionsHooks'>) {
    this.summary.innerHTML = uiIconHtml('link');
    byId('minimap-wrap').append(this.root);
    // On a small screen it would cover what the next tap is meant for.
    document.addEventListener('pointerdown', ({ target }) => {
      if (document.body.classList.contains('mobile-touch') && !this.root.contains(target as Node)) this.close();
    });
    this.links.addEventListener('click', () => this.close());
    this.root.addEventListener('toggle', () => this.root.open && this.relocalize());
    this.relocalize();
  }

  relocalize(): void {
    const { name } = this.hud.world().player;
    this.summary.title = translate('hudChrome.community.menu');
    this.links.replaceChildren();
    this.add(`${siteOrigin()}/wiki`, translate('nav.wiki'));
    if (this.hud.optionsHooks?.online)
      this.add(
        `${publicPagesOrigin()}/c/${encodeURIComponent(name)}`,
        translate('hudChrome.community.ownPage', { name }),
      );
  }

  private close(): void {
    this.root.open = false;
  }

  /** In a tab of its own: a running game is never left. */
  private add(href: string, label: string): void {
    this.links.append(makeElement('a', { class: 'community-link', href, target: '_blank', rel: 'noopener' }, label));
  }
}
