import { actionTexts } from './en/actions';
import { figureTexts } from './en/figures';
import { frameTexts } from './en/frame';
import { moderationTexts } from './en/moderation';
import { peopleTexts } from './en/people';

/** The table that all others are held against. */
export const english = { ...frameTexts, ...peopleTexts, ...moderationTexts, ...actionTexts, ...figureTexts } as const;
