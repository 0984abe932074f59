import '../../../game/language/en/touchControls';
import { soundEffects } from '../../../game/audio/soundEffects';
import type { KnownAbility } from '../../../game/content/abilities/ability';
import { contentText } from '../../../game/language/contentText';
import { translate } from '../../../game/language/translate';
import { slotIconCss } from '../../bars/actionBarPainter';
import { stanceOn, stancesAmong } from '../../bars/stanceRing';
import type { HudServices } from '../../hud/services';
import { byId, within } from '../../kit/elements';
import { DIRECTIONS, type Direction } from './gestureGeometry';
import { RadialPetalsPainter } from './radialPainter';
import { RingGesture } from './ringGesture';

export interface StanceRingModel {
  visible: boolean;
  activeId: string | null;
  anchorId: string;
  petals: readonly { direction: Direction; id: string }[];
  /** More than there are directions: they are reached from the bars. */
  overflow: readonly string[];
}

export function stanceRingModel(ids: readonly string[], activeId: string | null): StanceRingModel {
  const others = ids.filter((id) => id !== activeId);
  const directions = DIRECTIONS.slice(1);
  return {
    visible: ids.length > 0,
    activeId,
    anchorId: activeId ?? ids[0] ?? '',
    petals: others.slice(0, directions.length).map((id, i) => ({ direction: directions[i], id })),
    overflow: others.slice(directions.length),
  };
}

const nameOf = (id: string) => contentText({ kind: 'ability', id, field: 'name' });

/** The stances on one button beside the ring: it wears the one that is on, and opens to the others. */
export class StanceRadial {
  readonly gesture: RingGesture;
  private readonly anchor = byId('mobile-stance-anchor');
  private readonly anchorIcon = within(this.anchor, '.icon-label');
  private readonly radial;
  private model = stanceRingModel([], null);
  private known: readonly KnownAbility[] | null = null;
  private stances: readonly KnownAbility[] = [];

  constructor(private readonly hud: HudServices) {
    this.radial = new RadialPetalsPainter(hud.writer, 'mobile-stance-radial', 'mobile-stance-cancel');
    this.gesture = new RingGesture({
      buttons: [this.anchor],
      tapMenus: () => hud.settings.get('touchTapMenus'),
      anchorRole: 'toggle',
      metricsHost: this.radial.overlay,
      hasSlot: (_, direction) => this.stanceAt(direction) !== undefined,
      cast: (_, direction) => this.cast(this.stanceAt(direction)),
      onCancel: () => hud.hideTooltip(),
      repaint: () => this.paintOpen(),
    });
    this.gesture.attachPetals(this.radial.petals, this.radial.cancel);
  }

  everyTenth(): void {
    const { known, player } = this.hud.world();
    if (known !== this.known) {
      this.known = known;
      this.stances = stancesAmong(known);
    }
    this.render(stanceOn(this.stances, player));
  }

  relocalize(): void {
    this.known = null;
  }

  private render(activeId: string | null): void {
    const { writer } = this.hud;
    const { anchor, anchorIcon, stances } = this;
    writer.setDisplay(anchor, stances.length > 0 ? 'block' : 'none');
    if (stances.length === 0 || this.gesture.isOpen) return;
    this.model = stanceRingModel(
      stances.map(({ def }) => def.id),
      activeId,
    );
    writer.setStyleProp(anchorIcon, 'background-image', slotIconCss('ability', this.model.anchorId));
    writer.setAttr(anchor, 'aria-pressed', activeId ? 'true' : 'false');
    writer.setAttr(
      anchor,
      'aria-label',
      activeId
        ? translate('hudChrome.mobile.stanceAnchorAria', { stance: nameOf(activeId) })
        : translate('hudChrome.mobile.stanceAnchorEmptyAria'),
    );
  }

  private paintOpen(): void {
    const { writer } = this.hud;
    const { placement, liveDirection, cancelIsLive } = this.gesture;
    this.radial.paint(placement, liveDirection, cancelIsLive);
    if (!placement) return;
    for (const { direction, element } of this.radial.petals) {
      const id = this.stanceAt(direction);
      writer.setDisplay(element, id ? 'block' : 'none');
      writer.setAttr(element, 'aria-hidden', id ? 'false' : 'true');
      if (!id) continue;
      writer.setStyleProp(within(element, '.icon-label'), 'background-image', slotIconCss('ability', id));
      writer.setAttr(element, 'aria-label', nameOf(id));
    }
  }

  private stanceAt(direction: Direction): string | undefined {
    return this.model.petals.find((petal) => petal.direction === direction)?.id;
  }

  private cast(id: string | undefined): void {
    if (!id) return;
    soundEffects.click();
    this.hud.world().castAbility(id);
    this.anchor.blur();
  }
}
