import { guideText } from '../language/guideText';
import { proseHtml, prosePlain } from '../prose';
import { guideArticle, guidePageHeader, guideSection } from './markup';
import type { GuidePage } from './page';

const QUESTIONS = [1, 2, 3, 4, 5, 6, 7, 8] as const;
/** The last are for who plays already, and asks here. */
const FOR_SEARCH_ENGINES = 6;

/** As plain text. */
export const guideQuestions = () =>
  QUESTIONS.slice(0, FOR_SEARCH_ENGINES).map((n) => ({
    question: guideText(`faq.q${n}`),
    answer: prosePlain(`faq.a${n}`),
  }));

export const GuideFaqPage: GuidePage = {
  render: () =>
    guideArticle(
      guidePageHeader('faq') +
        QUESTIONS.map((n) => guideSection(`q${n}`, guideText(`faq.q${n}`), `<p>${proseHtml(`faq.a${n}`)}</p>`)).join(
          '',
        ),
    ),
};
