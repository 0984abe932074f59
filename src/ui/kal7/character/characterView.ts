// A KAL7 character as his window shows him: the numbers that the rules go by, what he wears and who goes with him.
import { kal7ClassById } from '../../../game/content/kal7/classes';
import { type Kal7MountDef, kal7MountDef } from '../../../game/content/kal7/collections/mounts';
import { type Kal7SpiritDef, kal7SpiritDef } from '../../../game/content/kal7/collections/spirits';
import { kal7OffhandItem, kal7VisualClasses } from '../../../game/content/kal7/visuals';
import type { WornArmor } from '../../../game/content/models/bodyParts';
import type { PlayerClass } from '../../../game/content/shared/constants';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import { kal7PkReduction } from '../../../game/sim/kal7/stats/applyStats';
import { computeKal7Stats, type Kal7StatSet } from '../../../game/sim/kal7/stats/computeStats';
import { type Kal7EquipmentView, kal7SlotKeys, kal7WornPiece } from './equipmentView';

export interface Kal7SlotView {
  readonly slotId: number;
  readonly item?: Kal7EquipmentView;
}

export interface Kal7CharacterView {
  readonly classId: number;
  readonly classKey: string;
  readonly stats: Kal7StatSet;
  readonly slots: readonly Kal7SlotView[];
  readonly spirit?: Kal7SpiritDef;
  readonly mount?: Kal7MountDef;
}

/** The rules' own numbers. Who is marked sees what is left to him, as his health bar does. */
export function kal7StatsOf(state: Kal7ProfilePayload, level: number, isMarked = false): Kal7StatSet {
  const stats = computeKal7Stats({ ...state, level, rewardItems: state.kal7ArcRewards?.items });
  if (!isMarked) return stats;
  const halved = (values: object) =>
    Object.fromEntries(Object.entries(values).map(([key, value]) => [key, kal7PkReduction(value, true)]));
  const { statusValues, ...named } = stats;
  return { ...halved(named), statusValues: halved(statusValues) } as unknown as Kal7StatSet;
}

export function kal7CharacterView(
  state: Kal7ProfilePayload | null,
  level: number,
  isMarked = false,
): Kal7CharacterView | null {
  const playerClass = state && kal7ClassById(state.classId);
  if (!playerClass) return null;
  return {
    classId: state.classId,
    classKey: playerClass.key,
    stats: kal7StatsOf(state, level, isMarked),
    slots: kal7SlotKeys.map((_, index) => ({ slotId: index + 1, item: kal7WornPiece(state, index + 1) })),
    spirit: kal7SpiritDef(state.kal7Spirits?.equippedSpiritId ?? ''),
    mount: kal7MountDef(state.kal7Mounts?.equippedMountId ?? ''),
  };
}

export interface Kal7VisualLoadout {
  readonly visualClass: PlayerClass;
  readonly equipment: { readonly mainhand: string | null; readonly offhand: string | null };
  readonly worn: WornArmor;
}

export function kal7VisualLoadout({ classId, slots }: Kal7CharacterView): Kal7VisualLoadout {
  const visual = kal7VisualClasses[classId];
  const style = visual?.armorSet ?? 'knight';
  const shown = (slotId: number) => slots[slotId - 1].item;
  const dressed = (slotId: number) => (shown(slotId) ? style : null);
  return {
    visualClass: visual?.visualClass ?? 'warrior',
    equipment: { mainhand: shown(1)?.visualItemId ?? null, offhand: kal7OffhandItem(shown(4)?.item) },
    worn: {
      chest: dressed(5),
      arms: dressed(5),
      legs: dressed(5),
      back: dressed(5),
      head: dressed(6),
      hands: dressed(7),
      feet: dressed(8),
    },
  };
}
