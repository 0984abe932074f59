export interface StripQuest {
  id: string;
  title: string;
  complete: boolean;
  objectives: readonly { text: string; done: boolean }[];
}

const SHOWN_OBJECTIVES = 4;
/** Pixels to the side from which a lift is a swipe. */
const SWIPE_PX = 24;
/** For this long after the player has leafed himself, news of another quest don't turn the page for him. */
const CHOICE_KEPT_MS = 8000;

export function questStripView(quests: readonly StripQuest[], wanted: number) {
  const total = quests.length;
  const index = total > 0 ? ((wanted % total) + total) % total : 0;
  const quest = quests.at(index);
  return {
    quest: quest ?? null,
    index,
    counter: total > 1 ? { position: index + 1, total } : null,
    objectives: quest?.objectives.slice(0, SHOWN_OBJECTIVES) ?? [],
    hiddenObjectives: Math.max(0, (quest?.objectives.length ?? 0) - SHOWN_OBJECTIVES),
  };
}

/** A tap or a swipe to the left shows the next quest, a swipe to the right the one before. */
export const stepOfSwipe = (dx: number): 1 | -1 => (dx >= SWIPE_PX ? -1 : 1);

/** Which quest to show of a new list: the one that has just moved on, else the same as before, wherever it stands now. */
export function indexAfterChange(
  before: readonly StripQuest[],
  now: readonly StripQuest[],
  index: number,
  sinceChoiceMs: number,
): number {
  const known = new Map(before.map((quest) => [quest.id, JSON.stringify(quest)]));
  const moved = now.findIndex((quest) => known.get(quest.id) !== JSON.stringify(quest));
  if (moved >= 0 && before.length > 0 && sinceChoiceMs > CHOICE_KEPT_MS) return moved;
  const same = now.findIndex(({ id }) => id === before.at(index)?.id);
  return same >= 0 ? same : Math.max(0, Math.min(index, now.length - 1));
}

/** Pixels between the strip and whatever stands beside it. */
const SEAT_GAP = 10;
/** Longer lines are few, and the rest of the picture is wanted too. */
const MOST_SEAT = 430;

export interface SeatBox {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** How wide the strip may be: from its left edge as far as the first thing that stands in its band. */
export function questStripSeat(
  viewportWidth: number,
  { left, top }: Pick<SeatBox, 'left' | 'top'>,
  occupants: readonly SeatBox[],
  height: number,
): number {
  const isInTheWay = (box: SeatBox) => box.right > left && box.top < top + height && box.bottom > top;
  const edges = occupants.filter(isInTheWay).map((box) => box.left);
  return Math.min(MOST_SEAT, Math.max(0, Math.min(viewportWidth, ...edges) - left - SEAT_GAP));
}
