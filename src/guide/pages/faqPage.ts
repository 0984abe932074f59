import { guideText } from '../language/guideText';
import { proseHtml, prosePlain } from '../prose';
import { guideArticle, guidePageHeader, guideSection } from './markup';
import type { GuidePage } from './page';

const QUESTIONS = [1, 2, 3, 4, 5, 6] as const;

/** As plain text, for search engines too. */
export const guideQuestions = () =>
  QUESTIONS.map((n) => ({ question: guideText(`faq.q${n}`), answer: prosePlain(`faq.a${n}`) }));

export const GuideFaqPage: GuidePage = {
  render: () =>
    guideArticle(
      guidePageHeader('faq') +
        QUESTIONS.map((n) => guideSection(`q${n}`, guideText(`faq.q${n}`), `<p>${proseHtml(`faq.a${n}`)}</p>`)).join(
          '',
        ),
    ),
};
