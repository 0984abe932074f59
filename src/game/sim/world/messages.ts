// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// all sentences to players; each folder keeps its own in a file of that name
export const messages: any = {};
