import type { GuidePageId } from '../routes';
import { GuideClassesPage } from './classesPage';
import { GuideCompanionsPage } from './companionsPage';
import { GuideDungeonsPage } from './dungeonsPage';
import { GuideFaqPage } from './faqPage';
import { GuideGearPage } from './gearPage';
import { GuideHomePage } from './homePage';
import { GuideHowToPlayPage } from './howToPlayPage';
import type { GuidePage } from './page';
import { GuideQuestsPage } from './questsPage';
import { GuideWorldPage } from './worldPage';

const pages: Record<GuidePageId, GuidePage> = {
  home: GuideHomePage,
  'how-to-play': GuideHowToPlayPage,
  classes: GuideClassesPage,
  gear: GuideGearPage,
  companions: GuideCompanionsPage,
  world: GuideWorldPage,
  quests: GuideQuestsPage,
  dungeons: GuideDungeonsPage,
  faq: GuideFaqPage,
};

export const guidePageFor = (id: GuidePageId): GuidePage => pages[id];
