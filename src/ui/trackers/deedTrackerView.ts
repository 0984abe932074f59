import type { Deed } from '../../game/content/deeds/deed';
import { own } from '../../game/content/shared/records';
import type { DeedStatsView } from '../../game/sim/deeds/deedStats';
import { deedCriteriaProgress } from '../windows/deeds/deedsBook';
import type { TrackerView } from './trackerPainter';

export interface DeedTrackerView extends TrackerView {
  lines: { id: string; hasProgress: boolean; current: number; target: number }[];
}

export const newDeedTrackerView = (): DeedTrackerView => ({
  visible: false,
  collapsed: false,
  chip: false,
  count: 0,
  lines: [],
});

/** Written over in place. */
export function buildDeedTrackerView(
  view: DeedTrackerView,
  watched: Iterable<string>,
  deedsEarned: ReadonlyMap<string, string>,
  stats: DeedStatsView,
  deeds: Readonly<Record<string, Deed>>,
  collapsed: boolean,
): DeedTrackerView {
  view.count = 0;
  for (const id of watched) {
    const deed = own(deeds, id);
    if (!deed || deedsEarned.has(id)) continue;
    const made = deedCriteriaProgress(deed.trigger, stats);
    const { current = 0, target = 0 } = made ?? {};
    view.lines[view.count++] = { id, hasProgress: made !== null, current, target };
  }
  view.visible = view.count > 0;
  view.collapsed = collapsed;
  return view;
}
