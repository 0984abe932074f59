import { relicPagesById } from '../../game/content/deeds/relics';
import type { HudOverlay, HudServices } from '../hud/services';
import { byId, makeElement } from '../kit/elements';
import { readPins } from '../windows/reliquary/pins';
import { pageName } from '../windows/reliquary/relicWords';
import {
  createReliquaryTrackerInput,
  newReliquaryTrackerView,
  type ReliquaryTrackerView,
  updateReliquaryTrackerView,
} from './reliquaryTrackerView';
import { isChipMode, TrackerPainter, type TrackerPainterDeps } from './trackerPainter';

class ReliquaryTrackerPainter extends TrackerPainter {
  constructor(deps: TrackerPainterDeps) {
    super(deps, {
      listId: 'reliquary-pin-list',
      label: 'hudChrome.reliquary.trackerLabel',
      progress: 'hudChrome.reliquary.progressText',
      open: 'hudChrome.reliquary.openWindowHint',
      expand: 'hudChrome.reliquary.expandHint',
      collapse: 'hudChrome.reliquary.collapseHint',
    });
  }

  update(view: ReliquaryTrackerView): void {
    this.paint(view, (index) => {
      const { pageId, owned, total, flash } = view.lines[index];
      return { name: pageName(relicPagesById[pageId]), made: { current: owned, target: total }, flash };
    });
  }
}

/** The pages that one has pinned, else those that are nearly full. */
export class ReliquaryTracker implements HudOverlay {
  private readonly root = makeElement('div', { id: 'reliquary-tracker', class: 'on-world' });
  private readonly painter: ReliquaryTrackerPainter;
  private readonly view = newReliquaryTrackerView();
  private readonly input = createReliquaryTrackerInput(() => this.hud.world());

  constructor(private readonly hud: HudServices) {
    byId('right-tracker-stack').append(this.root);
    this.painter = new ReliquaryTrackerPainter({ root: this.root, writers: hud.writer });
    this.painter.header.addEventListener('click', () => {
      const { settings } = hud;
      if (isChipMode()) hud.withWindow('reliquary', (window) => window.open());
      else settings.set('reliquaryTrackerCollapsed', !settings.get('reliquaryTrackerCollapsed'));
      this.everySecond();
    });
  }

  everySecond(): void {
    const { hud, view, input, painter } = this;
    input.pinned = new Set(readPins(hud.world()));
    input.collapsed = hud.settings.get('reliquaryTrackerCollapsed');
    input.enabled = hud.settings.get('showReliquaryTracker');
    updateReliquaryTrackerView(view, input);
    view.chip = isChipMode();
    painter.update(view);
  }

  relocalize(): void {
    this.everySecond();
  }
}
