import { wordsId } from '../content/textKeys';

/** The id of a spoken line, by what is said. */
export const voiceLineIds = {
  greeting: (npcId: string) => `greeting__${npcId}`,
  offer: (questId: string) => `quest__${questId}__offer`,
  completion: (questId: string) => `quest__${questId}__complete`,
  yell: (words: string) => `yell__${wordsId(words)}`,
};
