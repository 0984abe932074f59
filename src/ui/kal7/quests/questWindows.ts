// In which window a lesson or an order of the workshop is carried out.
import '../../../game/language/en/kal7/workshop';
import type { Kal7ArcStage } from '../../../game/content/kal7/arc/arcQuest';
import { kal7StageFamily } from '../../../game/content/kal7/arc/arcQuest';
import type { TextKey } from '../../../game/language/translate';
import { matchesKal7Lesson } from '../../../game/sim/kal7/campaign/lessons';
import type { Kal7TutorialAction } from '../../../game/sim/kal7/progress/tutorial';

export interface NamedWindow {
  /** Of its key and button. */
  readonly action: string;
  readonly name: TextKey;
}

const workshop: NamedWindow = { action: 'crafting', name: 'hudChrome.kal7.progression.title' };
const bags: NamedWindow = { action: 'bags', name: 'hudChrome.sideBar.bags' };
const spirits: NamedWindow = { action: 'kal7Spirits', name: 'hudChrome.kal7.spiritCodex.title' };

const windowOfLesson: Readonly<Record<Kal7TutorialAction, NamedWindow>> = {
  'use-health-potion': bags,
  'equip-item': bags,
  'enhance-item': workshop,
  'craft-item': workshop,
  'resolve-enchantment': workshop,
  'resolve-blessing': workshop,
  'equip-spirit': spirits,
  'combine-spirit': spirits,
  'summon-mount': { action: 'kal7Mounts', name: 'hudChrome.kal7.mountCodex.title' },
  'portal-travel': { action: 'map', name: 'hudChrome.sideBar.map' },
};

/** Null for a stage that is played out in the world. */
export function kal7WindowOfStage({ kind, lesson }: Kal7ArcStage): NamedWindow | null {
  const family = kal7StageFamily(kind);
  if (family === 'craft') return workshop;
  if (family !== 'tutorial' || !lesson) return null;
  const taught = (Object.keys(windowOfLesson) as Kal7TutorialAction[]).find((action) =>
    matchesKal7Lesson(lesson, action, Number.POSITIVE_INFINITY),
  );
  return taught ? windowOfLesson[taught] : null;
}
