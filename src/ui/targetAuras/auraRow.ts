import '../../game/language/en/auraWindows';
import { formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { localizeSimLabel } from '../../game/language/worldText';
import { isHarmfulAura } from '../../game/sim/auras/auraKinds';
import type { Aura } from '../../game/sim/world/aura';
import { AuraPicture, auraTooltipHtml, EXPIRING_SECONDS, isToggle, stackCount } from '../frames/auraIcons';
import { unitName } from '../frames/unitWords';
import type { HudServices } from '../hud/services';
import { append, makeElement } from '../kit/elements';
import { cssScaleX, numberText, shortDuration } from '../kit/frameText';

/** One effect on the target, with a bar that drains as its time does. */
export class AuraRow {
  readonly root = makeElement('div', { class: 'ta-row', tabindex: '0' });
  /** Null while the row is spare. */
  aura: Aura | null = null;
  private readonly fill = append(this.root, 'div', 'ta-fill');
  private readonly icon = append(this.root, 'div', 'ta-icon');
  private readonly stacks = append(this.icon, 'span', 'ta-stacks');
  private readonly name = append(this.root, 'span', 'ta-name');
  private readonly source = append(this.root, 'span', 'ta-source');
  private readonly time = append(this.root, 'span', 'ta-time');
  private readonly ownMarker = append(this.root, 'span', 'ta-own-marker visually-hidden');
  private readonly picture = new AuraPicture(this.icon);
  private readonly stacksText = numberText((count) => (count > 0 ? formatNumber(count) : ''));
  private readonly timeText = numberText(shortDuration);

  constructor(private readonly hud: HudServices) {
    hud.attachTooltip(this.root, () => (this.aura ? auraTooltipHtml(this.aura, hud.world()) : ''));
  }

  paint(aura: Aura | null): void {
    const { root } = this;
    const { writer } = this.hud;
    this.aura = aura;
    writer.setDisplay(root, aura ? 'grid' : 'none');
    if (!aura) return;
    const { playerId, entities } = this.hud.world();
    const own = aura.sourceId === playerId;
    const source = entities.get(aura.sourceId);
    const lasting = isToggle(aura);
    this.picture.show(aura);
    writer.toggleClass(root, 'debuff', isHarmfulAura(aura));
    writer.toggleClass(root, 'own', own);
    writer.toggleClass(root, 'expiring', !lasting && aura.remaining < EXPIRING_SECONDS);
    writer.setAttr(root, 'data-school', aura.school);
    writer.setTransform(this.fill, cssScaleX(lasting || aura.duration <= 0 ? 1 : aura.remaining / aura.duration));
    writer.setText(this.name, localizeSimLabel(aura.name));
    writer.setText(this.source, source ? unitName(source) : '');
    writer.setText(this.time, lasting ? '' : this.timeText(Math.ceil(aura.remaining)));
    writer.setText(this.stacks, this.stacksText(stackCount(aura)));
    writer.setText(this.ownMarker, own ? translate('hudChrome.targetAuras.own') : '');
  }
}
