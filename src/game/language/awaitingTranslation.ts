/**
 * Keys of stories and of the console's texts that are in English only, until somebody has written them in every language.
 * Whoever adds a quest, a greeting or a page of the console may leave them here; everybody reads the English meanwhile.
 */
export const awaitingTranslation: readonly string[] = [];
