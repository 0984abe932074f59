export type Fields = Record<string, unknown>;

/** What JSON calls an object. */
export function isRecord(value: unknown): value is Fields {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export const fieldsOf = (value: unknown): Fields => (isRecord(value) ? value : {});

export const isNumber = (value: unknown): value is number => Number.isFinite(value);

export const clamp = (value: number, least: number, most: number): number => Math.min(Math.max(value, least), most);

export const messageOf = (error: unknown): string => (error instanceof Error ? error.message : String(error));

/** For the factories: wrong wiring shows at once, not at the first use. */
export function requirePositive(owner: string, options: Record<string, number>): void {
  for (const [name, value] of Object.entries(options)) {
    if (!isNumber(value) || value <= 0)
      throw new TypeError(`${owner}: ${name} must be a finite number greater than zero`);
  }
}
