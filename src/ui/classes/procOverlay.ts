// The sign that floats beside the hero: a bird that grows with a mage's charges, or a warlock's crystals and marks.

import '../../game/language/en/classPieces';
import type { AuraKind } from '../../game/content/abilities/auraKind';
import { artAddress } from '../../game/files/artAddress';
import { type TextKey, translate } from '../../game/language/translate';
import { findAura, hasAuraKind } from '../../game/sim/auras/find';
import type { Entity } from '../../game/sim/world/entity';
import type { HudServices } from '../hud/services';
import type { DomWriter } from '../kit/createDomWriter';
import { byId, makeElement } from '../kit/elements';
import { numberText } from '../kit/frameText';
import type { ClassPiece } from './classHud';
import { placeDraggableOverlay } from './draggableOverlay';
import { chargesOf } from './gaugeModels';
import { type ProcMode, procModeOf } from './procModes';
import './procOverlay.css';

const MOST_CHARGES = 5;
/** Right of the hero: clear of him, of his target ahead, and of the bars and gauges under him. */
const HOME = { fx: 0.64, fy: 0.5 };

const numbered = (prefix: string, count = MOST_CHARGES) =>
  Array.from({ length: count }, (_, index) => `${prefix}${index + 1}`);

interface ChargeMode {
  name: Exclude<ProcMode, 'fire'>;
  aura: AuraKind;
  /** The class that each charge adds. */
  steps: string[];
  /** A resource is read aloud; a bird only repeats an effect that the list of effects names already. */
  label?: TextKey;
}

const CHARGE_MODES: ChargeMode[] = [
  { name: 'chrono', aura: 'arcane_charge', steps: numbered('c', 4) },
  { name: 'frost', aura: 'icicles', steps: numbered('f') },
  { name: 'necromancy', aura: 'soul_fragments', steps: numbered('n'), label: 'hudChrome.warlock.soulFragments' },
  { name: 'destruction', aura: 'destruction_ruin', steps: numbered('r'), label: 'hudChrome.warlock.ruin' },
];

const span = (className: string) => makeElement('span', { class: className });
const fiveOf = (name: string) => numbered(`${name} ${name}-`).map(span);
const group = (name: string, ...pieces: Node[]) =>
  makeElement('div', { class: name, 'aria-hidden': 'true' }, ...pieces);

/** One picture serves all parts of a bird; the style sheet cuts them out. A bird that is never shown is never fetched. */
const birdParts = (bird: string, src: string, parts: string[]) =>
  parts.map((part) =>
    makeElement('img', { class: `${bird}-part ${bird}-${part}`, loading: 'lazy', src, alt: '', draggable: 'false' }),
  );

export function mountProcOverlay(label: string): HTMLElement {
  return makeElement(
    'div',
    {
      id: 'proc-overlay',
      role: 'meter',
      tabindex: '-1',
      'aria-label': label,
      'aria-hidden': 'true',
      'aria-valuemin': '0',
      'aria-valuemax': String(MOST_CHARGES),
      'aria-valuenow': '0',
      'aria-keyshortcuts': 'ArrowUp ArrowDown ArrowLeft ArrowRight',
    },
    group(
      'fire-bird',
      ...birdParts('fire', artAddress('/ui/procs/fire-phoenix-v2.webp'), ['embers', 'left', 'right', 'core']),
    ),
    group(
      'chrono-bird',
      ...birdParts('chrono', artAddress('/ui/procs/chronomancy-phoenix-v2.webp'), ['left', 'right', 'core', 'final']),
    ),
    group(
      'frost-bird',
      ...fiveOf('frost-crystal'),
      ...birdParts('frost', artAddress('/ui/procs/frost-phoenix-v1.webp'), ['tail', 'left', 'right', 'core', 'ready']),
    ),
    group('necromancy-bank', span('soul-rail'), ...fiveOf('soul-crystal')),
    group('ruin-ritual', span('ruin-ring'), ...fiveOf('ruin-mark')),
  );
}

export class ClassChargePainter {
  private readonly valueNow = numberText(String);
  private readonly valueText = numberText((value, max) => translate('hudChrome.procOverlay.charges', { value, max }));

  constructor(
    private readonly writer: DomWriter,
    private readonly overlay: HTMLElement,
  ) {}

  paint(mode: ProcMode | null, player: Entity): void {
    const { writer, overlay } = this;
    const isFire = mode === 'fire';
    const hot = isFire && findAura(player, 'hot_streak') !== undefined;
    const combustion = isFire && hasAuraKind(player, 'combustion');
    writer.toggleClass(overlay, 'heating', isFire && !hot && findAura(player, 'heating_up') !== undefined);
    writer.toggleClass(overlay, 'hot', hot);
    writer.toggleClass(overlay, 'combustion', combustion);
    writer.toggleClass(overlay, 'combustion-enter', combustion);

    let spoken = false;
    for (const { name, aura, steps, label } of CHARGE_MODES) {
      const count = name === mode ? chargesOf(player, aura) : 0;
      writer.toggleClass(overlay, name, name === mode);
      for (let step = 0; step < steps.length; step++) writer.toggleClass(overlay, steps[step], step < count);
      if (name !== mode || !label) continue;
      spoken = true;
      writer.setAttr(overlay, 'aria-label', translate(label));
      writer.setAttr(overlay, 'aria-valuenow', this.valueNow(count));
      writer.setAttr(overlay, 'aria-valuetext', this.valueText(count, MOST_CHARGES));
    }
    writer.setAttr(overlay, 'aria-hidden', spoken ? 'false' : 'true');
    writer.setAttr(overlay, 'tabindex', spoken ? '0' : '-1');
  }
}

export class ProcOverlay implements ClassPiece {
  private readonly painter;
  private readonly placement;

  constructor(private readonly hud: HudServices) {
    const overlay = byId('ui').appendChild(mountProcOverlay(translate('hudChrome.procOverlay.label')));
    this.painter = new ClassChargePainter(hud.writer, overlay);
    this.placement = placeDraggableOverlay(overlay, 'qel_proc_overlay', HOME);
  }

  everyTenth(): void {
    const world = this.hud.world();
    this.painter.paint(world.player.dead ? null : procModeOf(world), world.player);
  }

  layOut(): void {
    this.placement.apply();
  }

  resetPosition(): void {
    this.placement.reset();
  }
}
