// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const mobTemplates: any = {};
export const questDefs: any = {};
export const worldQuestOrder: any = {};
export const escortDefs: any = {};
