export type PadFamily = 'playstation' | 'xbox' | 'nintendo' | 'generic';

/** By the maker's number on the bus. */
const VENDORS: Record<string, PadFamily> = { '054c': 'playstation', '045e': 'xbox', '057e': 'nintendo' };

/** Whose signs are on the buttons, as far as the pad's own name tells. */
export function gamepadBrand(id: string): PadFamily {
  const name = id.toLowerCase();
  if (/dualsense|dualshock|playstation/.test(name)) return 'playstation';
  if (/xbox|x-box|xinput/.test(name)) return 'xbox';
  if (/switch|pro controller|joy-?con/.test(name)) return 'nintendo';
  const vendor = /vendor:\s*([0-9a-f]{4})/.exec(name) ?? /^([0-9a-f]{4})-[0-9a-f]{4}-/.exec(name);
  return VENDORS[vendor?.[1] ?? ''] ?? 'generic';
}
