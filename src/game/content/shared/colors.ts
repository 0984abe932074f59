// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const SCHOOL_COLORS: any = {};
export const itemQualityColors: any = {};
