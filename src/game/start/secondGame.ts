// The doors to the second game's code. They are a module of their own, since the list of files behind them is long, and
// a classic game has no need of it.
import { speakAlso } from '../language/translate';

export const loadRules = () => import('../sim/kal7/kal7Rules');
export const loadWorld = () => import('../content/kal7/arc/campaignWorld');
/** The same campaign in the classic land. */
export const loadComparison = () => import('../content/kal7/arc/comparison/comparisonWorld');
export const loadHud = () => inItsWords(import('../../ui/kal7/profileHud'));
export const loadPicture = () => import('../../render/kal7/kal7Picture');
export const loadClasses = () => inItsWords(import('./screens/kal7Classes'));

/** What its people say in the player's language, and what its creatures are called in any: too much for the first step. */
export const loadStories = () => Promise.all([speakAlso('kal7Stories'), import('../language/en/kal7/creatures')]);

async function inItsWords<Module>(code: Promise<Module>): Promise<Module> {
  await speakAlso('kal7');
  return code;
}
