// What kind of build this is. An installed app believes only the stamp that its packaging wrote into the manifest: no
// variable of the machine can make it another distribution or send it to another server.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { PRODUCTION_API_ORIGIN } from './identity';
import type { Environment } from './platform';
import { type Fields, isRecord } from './records';
import { updateChannelForOrigin } from './updates/updateGuard';

export const DISTRIBUTIONS = ['standalone', 'website', 'steam', 'epic'] as const;
export type Distribution = (typeof DISTRIBUTIONS)[number];

export interface DesktopConfig {
  distribution: Distribution;
  updaterEnabled: boolean;
  /** Empty when crash reports stay on the machine. */
  crashSubmitUrl: string;
  updateChannel: 'latest' | 'dev';
  /** As given; `effectiveApiOrigin` and `desktopLoginOrigin` are what to use. */
  apiOrigin: string;
  loginOrigin: string;
}

/** Where the build's kind is read from. Only a packaged run has exactly `true`. */
export interface BuildSources {
  packagedMetadata?: Fields | null;
  env?: Environment;
  isPackaged?: boolean;
}

export const API_ORIGIN_VARIABLE = 'QEL_API_ORIGIN';
export const LOGIN_ORIGIN_VARIABLE = 'QEL_LOGIN_ORIGIN';
export const DEV_SERVER_VARIABLE = 'QEL_DEV_SERVER_URL';

export function readPackagedMetadata(appFolder: string): Fields | null {
  try {
    const manifest: unknown = JSON.parse(readFileSync(join(appFolder, 'package.json'), 'utf8'));
    return isRecord(manifest) ? manifest : null;
  } catch {
    return null;
  }
}

export function buildStampOf(packagedMetadata?: Fields | null): Fields {
  const stamp = packagedMetadata?.qelDesktop;
  return isRecord(stamp) ? stamp : {};
}

/** What a developer's own run may say in its environment; nothing in an installed app. */
const overridesOf = ({ env = {}, isPackaged }: BuildSources): Environment => (isPackaged === true ? {} : env);

const firstText = (...candidates: unknown[]): string | undefined =>
  candidates.find((text): text is string => typeof text === 'string' && text !== '');

export function resolveDistribution(sources: BuildSources = {}): Distribution {
  const candidates = [overridesOf(sources).QEL_DISTRIBUTION, buildStampOf(sources.packagedMetadata).distribution];
  const named = candidates.flatMap((candidate) => DISTRIBUTIONS.find((name) => name === candidate) ?? []);
  return named[0] ?? 'website';
}

export function resolveDesktopOrigins(sources: BuildSources = {}): { apiOrigin: string; loginOrigin: string } {
  const overrides = overridesOf(sources);
  const stamp = buildStampOf(sources.packagedMetadata);
  const apiOrigin = firstText(overrides[API_ORIGIN_VARIABLE], stamp.apiOrigin) ?? PRODUCTION_API_ORIGIN;
  return { apiOrigin, loginOrigin: firstText(overrides[LOGIN_ORIGIN_VARIABLE], stamp.loginOrigin) ?? apiOrigin };
}

export function resolveCrashSubmitUrl(sources: BuildSources = {}): string {
  const candidates = [overridesOf(sources).QEL_CRASH_SUBMIT_URL, buildStampOf(sources.packagedMetadata).crashSubmitUrl];
  const isHttps = (url: unknown) => typeof url === 'string' && URL.canParse(url) && new URL(url).protocol === 'https:';
  return firstText(...candidates.filter(isHttps)) ?? '';
}

const isDirectDownload = (distribution: unknown): boolean =>
  distribution === 'standalone' || distribution === 'website';

/** Stores deliver their own updates. */
export function updaterAllowed(distribution: unknown, isPackaged: unknown): boolean {
  return isPackaged === true && isDirectDownload(distribution);
}

export function walletConnectionSupported(config: Pick<DesktopConfig, 'distribution'>): boolean {
  return isDirectDownload(config.distribution);
}

export function resolveDesktopConfig(sources: BuildSources = {}): DesktopConfig {
  const distribution = resolveDistribution(sources);
  const { apiOrigin, loginOrigin } = resolveDesktopOrigins(sources);
  return {
    distribution,
    updaterEnabled: updaterAllowed(distribution, sources.isPackaged),
    crashSubmitUrl: resolveCrashSubmitUrl(sources),
    updateChannel: updateChannelForOrigin(apiOrigin),
    apiOrigin,
    loginOrigin,
  };
}

export function effectiveApiOrigin({ apiOrigin }: Pick<DesktopConfig, 'apiOrigin'>): string {
  if (!URL.canParse(apiOrigin)) return PRODUCTION_API_ORIGIN;
  const { protocol, host } = new URL(apiOrigin);
  return host ? `${protocol}//${host}` : PRODUCTION_API_ORIGIN;
}

export function desktopLoginOrigin({ loginOrigin }: Pick<DesktopConfig, 'loginOrigin'>): string {
  return loginOrigin.replace(/\/+$/, '');
}
