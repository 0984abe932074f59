import '../../../../game/language/en/craftWindows';
import { soundEffects } from '../../../../game/audio/soundEffects';
import { itemDefs } from '../../../../game/content/items/itemDefs';
import { escapeHtml } from '../../../../game/language/format';
import { translate } from '../../../../game/language/translate';
import type { HudServices } from '../../../hud/services';
import { delegate } from '../../../kit/repaint';
import { craftName, toolEffectTooltipHtml } from '../../../tooltips/craftWords';
import { itemDisplayName } from '../../../tooltips/itemParts';
import { CraftsWindow } from '../craftsWindow';
import { fullHtml, simplifiedHtml } from './professionsMarkup';
import { professionsViewModel } from './professionsModel';
import './professions.css';

/** Longer than a double click. It is kept by the window, not the button, which the world's answer paints away. */
const SENT_GUARD_MS = 600;

/** The player's crafts and gathering skills, and the charms on his tools. */
export class ProfessionsWindow extends CraftsWindow {
  /** The professions whose next charm is to ask before each use. */
  private slotModePrompt = new Set<string>();
  /** By what was pressed. */
  private readonly sentAt = new Map<string, number>();

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    this.onPress('[data-slot]', ({ slot = '', effect = '' }) =>
      this.sendOnce(`${slot} ${effect}`, () =>
        hud.world().slotToolEffect(slot, effect, this.slotModePrompt.has(slot) ? 'prompt' : undefined),
      ),
    );
    this.onPress('[data-recharge]', ({ recharge = '' }) =>
      this.sendOnce(recharge, () => hud.world().rechargeToolEffect(recharge)),
    );
    delegate(root, 'click', '[data-close]', () => soundEffects.click());
    delegate(root, 'change', '[data-slot-mode]', ({ dataset: { slotMode = '' } }) => {
      if (!this.slotModePrompt.delete(slotMode)) this.slotModePrompt.add(slotMode);
      soundEffects.click();
      this.render();
    });
  }

  /** For a charm that was clicked in the bags. */
  openAtGathering(): void {
    this.present();
    this.root.querySelector('.prof-gathering')?.scrollIntoView({ block: 'nearest' });
  }

  override toggle(): void {
    if (this.isOpen) soundEffects.click();
    super.toggle();
  }

  protected override present(): void {
    if (!this.isOpen) {
      soundEffects.click();
      const asking = this.hud.world().toolEffectSlots.filter(({ confirmMode }) => confirmMode === 'prompt');
      this.slotModePrompt = new Set(asking.map(({ professionId }) => professionId));
    }
    super.present();
  }

  protected signature(): unknown {
    const { craftingIdentity, professionsState, toolEffectSlots, inventory, player } = this.hud.world();
    const { knownRecipes, cadenceBlockedQuests, ...standing } = craftingIdentity;
    const toolsAndCharms = inventory.filter(({ itemId }) => itemDefs[itemId]?.kind === 'tool');
    return [standing, professionsState, toolEffectSlots, toolsAndCharms, player.name];
  }

  protected paint(): void {
    const view = professionsViewModel(this.hud.world(), this.slotModePrompt);
    const title = (text: string) => `<div class="tt-title">${escapeHtml(text)}</div>`;
    this.root.classList.toggle('prof-simplified', view.simplified !== null);
    this.paintPage(
      {
        title: translate('hudChrome.professions.title'),
        closeLabel: 'hudChrome.professions.close',
        body: `<div class="prof-scroll" data-scroll>${view.simplified ? simplifiedHtml(view) : fullHtml(view)}</div>`,
      },
      () => {
        this.tooltips('[data-craft]', ({ dataset: { craft = '' } }) => title(craftName(craft)));
        this.tooltips(
          '[data-effect]',
          ({ dataset: { effect = '' } }) => title(itemDisplayName(effect)) + toolEffectTooltipHtml(effect),
        );
      },
    );
  }

  private sendOnce(what: string, send: () => void): void {
    if (performance.now() - (this.sentAt.get(what) ?? -Infinity) < SENT_GUARD_MS) return;
    this.sentAt.set(what, performance.now());
    send();
    this.acted();
  }
}
