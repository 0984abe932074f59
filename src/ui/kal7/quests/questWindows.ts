// In which window a lesson or an order of the workshop is carried out.
import '../../../game/language/en/kal7/shared';
import '../../../game/language/en/kal7/workshop';
import { soundEffects } from '../../../game/audio/soundEffects';
import type { Kal7ArcStage } from '../../../game/content/kal7/arc/arcQuest';
import { kal7StageFamily } from '../../../game/content/kal7/arc/arcQuest';
import { kal7CurrentStage } from '../../../game/content/kal7/arc/arcQuests';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { matchesKal7Lesson } from '../../../game/sim/kal7/campaign/lessons';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import type { Kal7TutorialAction } from '../../../game/sim/kal7/progress/tutorial';
import type { HudServices } from '../../hud/services';
import { delegate } from '../../kit/repaint';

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

function taughtBy({ lesson }: Kal7ArcStage): Kal7TutorialAction | undefined {
  const actions = Object.keys(windowOfLesson) as Kal7TutorialAction[];
  return actions.find((action) => lesson && matchesKal7Lesson(lesson, action, Number.POSITIVE_INFINITY));
}

/** Null for a stage that is played out in the world. */
export function kal7WindowOfStage(stage: Kal7ArcStage): NamedWindow | null {
  if (kal7StageFamily(stage.kind) === 'craft') return workshop;
  const taught = taughtBy(stage);
  return taught ? windowOfLesson[taught] : null;
}

/** The button that opens it, for tracker and quest log; '' for a stage without one. */
export function stageWindowHtml(
  state: Parameters<typeof kal7CurrentStage>[0] | undefined,
  questId: string,
  className: string,
): string {
  const stage = state && kal7CurrentStage(state);
  const opens = stage && kal7WindowOfStage(stage);
  if (!opens) return '';
  const quest = escapeHtml(questId);
  return `<button type="button" class="${className}" data-window="${opens.action}" data-focus-key="open:${quest}"${
    stage.kind === 'system-tutorial' ? ` data-lesson="${quest}"` : ''
  }>${textHtml('hudChrome.questTracker.kal7.openWindow', { window: translate(opens.name) })}</button>`;
}

export function wireStageWindows(root: HTMLElement, hud: HudServices): void {
  delegate(root, 'click', '[data-window]', ({ dataset }) => {
    soundEffects.click();
    // What a lesson asks for may have been done long before.
    if (dataset.lesson) hud.world().kal7AcknowledgeTutorial(dataset.lesson);
    const action = dataset.window ?? '';
    // An open one is opened anew: it turns to the page that is asked for, and comes to the front.
    if (hud.isOpen(action)) hud.toggleWindow(action);
    hud.toggleWindow(action);
  });
}

const pageOfLesson = {
  'enhance-item': 'refinement',
  'resolve-enchantment': 'enchantment',
  'resolve-blessing': 'blessing',
  'craft-item': 'scrolls',
} as const;

/** What the workshop is needed for by the first quest that asks for it. */
export function kal7WorkshopPage(quests: Kal7ProfilePayload['kal7ArcQuests']) {
  for (const state of Object.values(quests ?? {})) {
    const stage = kal7CurrentStage(state);
    if (stage && kal7StageFamily(stage.kind) === 'craft') return 'orders';
    const taught = stage && taughtBy(stage);
    if (taught && taught in pageOfLesson) return pageOfLesson[taught as keyof typeof pageOfLesson];
  }
  return null;
}
