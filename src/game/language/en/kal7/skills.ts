import { kal7SkillSentences } from '../../../content/kal7/skills/skillSentences';
import { addEnglish } from '../../translate';

/** They stand with the content, whose rows describe themselves where there is no page. */
export const kal7SkillTexts = kal7SkillSentences;
addEnglish(kal7SkillTexts);
