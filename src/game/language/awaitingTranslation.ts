/**
 * Keys of stories that are told in English only, until somebody has written them in every language. Whoever adds a quest or a
 * greeting may leave it here; players read the English meanwhile.
 */
export const awaitingTranslation: readonly string[] = [];
