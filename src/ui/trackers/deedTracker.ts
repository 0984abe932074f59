import { deedTable } from '../../game/content/deeds/deedTable';
import { contentText } from '../../game/language/contentText';
import type { HudOverlay, HudServices } from '../hud/services';
import { byId, makeElement } from '../kit/elements';
import { readWatchList } from '../windows/deeds/watchList';
import { buildDeedTrackerView, type DeedTrackerView, newDeedTrackerView } from './deedTrackerView';
import { isChipMode, TrackerPainter, type TrackerPainterDeps } from './trackerPainter';

class DeedTrackerPainter extends TrackerPainter {
  constructor(deps: TrackerPainterDeps) {
    super(deps, {
      listId: 'deed-watch-list',
      label: 'hudChrome.deeds.trackerLabel',
      progress: 'hudChrome.deeds.progressText',
      open: 'hudChrome.deeds.openBookHint',
      expand: 'hudChrome.deeds.expandHint',
      collapse: 'hudChrome.deeds.collapseHint',
    });
  }

  update(view: DeedTrackerView): void {
    this.paint(view, (index) => {
      const { id, hasProgress, current, target } = view.lines[index];
      return {
        name: contentText({ kind: 'deed', id, field: 'name' }),
        made: hasProgress ? { current, target } : null,
      };
    });
  }
}

/** The deeds that one watches. */
export class DeedTracker implements HudOverlay {
  /** What he has done since he came, the oldest first. The book that lists it isn't there before he opens it. */
  readonly sessionUnlocks: string[] = [];
  private readonly root = makeElement('div', { id: 'deed-tracker', class: 'on-world' });
  private readonly painter: DeedTrackerPainter;
  private readonly view = newDeedTrackerView();

  constructor(private readonly hud: HudServices) {
    byId('right-tracker-stack').append(this.root);
    this.painter = new DeedTrackerPainter({ root: this.root, writers: hud.writer });
    this.painter.header.addEventListener('click', () => {
      const { settings } = hud;
      if (isChipMode()) hud.withWindow('deeds', (book) => book.open());
      else settings.set('deedTrackerCollapsed', !settings.get('deedTrackerCollapsed'));
      this.everySecond();
    });
  }

  everySecond(): void {
    const { hud, view, painter } = this;
    const world = hud.world();
    const { deedsEarned, deedStats } = world;
    const collapsed = hud.settings.get('deedTrackerCollapsed');
    buildDeedTrackerView(view, readWatchList(world), deedsEarned, deedStats, deedTable, collapsed);
    view.chip = isChipMode();
    painter.update(view);
  }

  relocalize(): void {
    this.everySecond();
  }
}
