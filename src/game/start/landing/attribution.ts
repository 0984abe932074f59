import { isRecord } from '../../content/shared/records';
import { parseAddress } from '../../settings/outsideAddress';
import { readJson, writeJson } from '../../settings/storage';

/** Field → its parameter in the address, and how many characters of it are kept. */
const CAMPAIGN = {
  fbclid: ['fbclid', 256],
  utmSource: ['utm_source', 100],
  utmMedium: ['utm_medium', 100],
  utmCampaign: ['utm_campaign', 100],
  utmContent: ['utm_content', 100],
  utmTerm: ['utm_term', 100],
} as const;
const LONGEST_ADDRESS = 300;

/** Where a visitor came from. It stays in his browser until he registers. */
export type AttributionRecord = Partial<Record<keyof typeof CAMPAIGN | 'landingUrl' | 'referrer', string>>;

/** Site and path only: a query, a fragment or a user name may be somebody's secret. */
function cleanAddress(text: unknown): string | undefined {
  const url = typeof text === 'string' ? parseAddress(text) : null;
  return url && /^https?:$/.test(url.protocol) ? (url.origin + url.pathname).slice(0, LONGEST_ADDRESS) : undefined;
}

export function readStoredAttribution(stored: unknown): AttributionRecord | null {
  if (!isRecord(stored)) return null;
  const campaign = Object.entries(CAMPAIGN).map(([field, [, longest]]) => {
    const value = stored[field];
    return [field, typeof value === 'string' && value.trim().slice(0, longest)];
  });
  const addresses = ['landingUrl', 'referrer'].map((field) => [field, cleanAddress(stored[field])]);
  const fields = [...campaign, ...addresses].filter(([, value]) => value);
  return fields.length > 0 ? Object.fromEntries(fields) : null;
}

/** Null for a visit that says nothing: no campaign, and no other site that led here. */
export function captureAttribution(query: string, landingUrl: string, referrer: string): AttributionRecord | null {
  const parameters = new URLSearchParams(query);
  // He was here before, and only comes back from signing in there.
  if (parameters.has('discord_code')) return null;
  const fromElsewhere = parseAddress(referrer)?.host !== parseAddress(landingUrl)?.host;
  const found = readStoredAttribution({
    ...Object.fromEntries(Object.entries(CAMPAIGN).map(([field, [name]]) => [field, parameters.get(name)])),
    referrer: fromElsewhere && referrer,
  });
  return found && readStoredAttribution({ ...found, landingUrl });
}

export const storedAttribution = (): AttributionRecord | null => readStoredAttribution(readJson('qel_attribution'));

/** The first visit that says anything is the one that counts. */
export function rememberAttribution(): void {
  const record = captureAttribution(location.search, location.href, document.referrer);
  if (record && !storedAttribution()) writeJson('qel_attribution', record);
}
