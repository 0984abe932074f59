// What the realm's routes answer. The realm is typed by these too, so neither end can change one alone.
import type { ModularAppearance } from '../../content/models/appearance';
import type { EquipSlot, PlayerClass } from '../../content/shared/constants';
import type { GameProfile } from '../../sim/world/worldContext';

/** On a request, the game whose realm it is for; without it the classic one's. */
export const PROFILE_HEADER = 'X-Game-Profile';

export interface Realm {
  name: string;
  /** Its server's origin; empty for the one that was asked. */
  url: string;
  /** "Normal", "PvP", "RP", "RP-PvP", or a text to show as it is. */
  type: string;
  /** The game that is played there. */
  profile: GameProfile;
}

export interface RealmList {
  current: string;
  realms: Realm[];
  /** Realm name → how many characters the account has there. */
  characters: Record<string, number>;
}

export interface RealmStatus {
  online: boolean;
  players: number;
  /** 0 when there is none. */
  cap: number;
}

export interface StatusAnswer {
  realm: string;
  players_online: number;
  players_cap: number;
  /** The outside services for which a stand-in answers, such as `apple`. */
  standIns: string[];
  /** The address of the game's token; null where the realm knows no chain. */
  tokenMint: string | null;
}

export interface SignedIn {
  token: string;
  username: string;
  emailMissing: boolean;
  accountId: number;
}

export interface SignInResult {
  twoFactorRequired: boolean;
}

export interface ProviderLoginResult {
  /** The outside identity has no account yet: the player makes one, or links one that he has. */
  choose: boolean;
  linkToken: string;
  username: string;
}

export interface RegisterOptions {
  attribution?: object | null;
  marketingOptIn?: boolean;
  locale?: string;
}

export interface AccountSummary {
  username: string;
  email: string;
  /** An ISO date. */
  createdAt: string;
  characterCount: number;
  twoFactorEnabled: boolean;
}

export interface TwoFactorSetup {
  secret: string;
  otpauthUri: string;
}

/** A row of the roster. */
export interface Character {
  id: number;
  name: string;
  class: PlayerClass;
  level: number;
  realm: string;
  skin: number;
  skinCatalog: string;
  appearance: ModularAppearance | null;
  helmHidden: boolean;
  equipped: Partial<Record<EquipSlot, string>>;
  weaponSkinId: string | null;
  zoneId: string;
  /** The name of a land that only its own game's tables know. */
  zoneName?: string;
  /** In the world at this moment. */
  online: boolean;
  /** He stays out of the world until he has another name. */
  mustRename?: boolean;
  /** Epoch milliseconds; null for one who has never entered. */
  lastPlayedAt: number | null;
  playtimeSeconds: number;
}

/** What anybody may know of a character. */
export interface PublicSheet {
  name: string;
  class: PlayerClass;
  classLabel: string;
  spec: string;
  level: number;
  guild: string | null;
  zone: string;
  skin: number;
  realm: string;
}

export interface NewsEntry {
  name: string;
  tag: string;
  /** In a little Markdown. */
  body: string;
  /** An ISO date. */
  publishedAt?: string;
  prerelease?: boolean;
  /** Since the reader's last visit. */
  isNew?: boolean;
}

export interface ProjectStats {
  characters_created: number | null;
}

export const MAX_BUG_DESCRIPTION = 2000; // characters
export const MAX_SCREENSHOT_BYTES = 1024 * 1024;

export interface BugReport {
  description: string;
  /** A data address of a PNG, JPEG or WebP picture. */
  screenshot: string | null;
  meta: object;
}

export type WalletHandoffRequest =
  { kind: 'link' } | { kind: 'transaction'; reference: string; expectedAddress: string };

export type WalletHandoffResult =
  | { status: 'pending' | 'missing' }
  | {
      status: 'complete';
      result:
        | { kind: 'link'; address: string; nonce: string; signature: string }
        | { kind: 'transaction'; address: string; signature: string };
    };

export interface Referrals {
  /** The published card's. */
  slug: string | null;
  count: number;
}

export interface CommunityMember {
  linked: boolean;
  username: string | null;
  avatar: string | null;
  /** Has joined the community's server. */
  guildMember: boolean;
  /** Still to spend. */
  points: number;
  lifetimePoints: number;
  statusTier: number;
  claimedSwagIds: string[];
}

export interface VoiceMember {
  name: string;
  speaking: boolean;
  selfMute: boolean;
}

export interface CommunityStatus {
  enabled: boolean;
  /** `passwordSet`: Discord isn't his only way in. */
  status: CommunityMember & { passwordSet: boolean };
  presence: { onlineCount: number; voiceChannelName: string; voice: VoiceMember[] };
  inviteUrl: string;
}

export interface GithubStatus {
  enabled: boolean;
  linked: boolean;
  login: string | null;
  devTier: number;
}

/** Apple's stand-in believes whoever says so: its identity token is this, and the name that the player typed. */
export const APPLE_STAND_IN_PREFIX = 'stand-in:';

export const REPORT_REASONS = ['harassment', 'spam', 'cheating', 'offensive_name_or_chat', 'other'] as const;
export type ReportReason = (typeof REPORT_REASONS)[number];
export const MAX_REPORT_DETAILS = 1000; // characters

export interface PlayerReport {
  reporterCharacterId: number;
  /** The id of his unit, or else his name. */
  targetPid?: number;
  targetCharacterName?: string;
  reason: string;
  details: string;
}
