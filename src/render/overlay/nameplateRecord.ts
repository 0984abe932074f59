import type { Id } from '../../game/content/shared/constants';

export interface NameplateBadge {
  url: string;
  size: number;
  circular?: boolean;
  border?: string;
  glow?: string;
}

/** All that the painter needs to know of one plate. */
export class NameplateRecord {
  name = '';
  nameColor = '#fff';
  level = '';
  levelColor = '#fff';
  guildLabel = '';
  title = '';
  border: { edge: string; frame: string; glow: string } | null = null;
  marker = '';
  markerTone: 'none' | 'quest' | 'loot' | 'active' | 'repeat' | 'cooldown' = 'none';
  hpVisible = false;
  hpFill = 1;
  castVisible = false;
  castFill = 0;
  castChannel = false;
  /** The cast that `castLabel` was looked up for. */
  castSource = '';
  castLabel = '';
  currentTarget = false;
  hostile = false;
  deadEnemy = false;
  myPet = false;
  friendlyPet = false;
  /** A player of one's party or guild, or on one's list of friends. */
  friend = false;
  threat = false;
  opacity = 1;
  /** Only marks and bars, where a name would be in the way. */
  brief = false;
  frame: '' | 'elite' | 'boss' = '';
  comboPips = 0;
  aiLabel = '';
  cheaterLabel = '';
  devOutline: string | null = null;
  badges: NameplateBadge[] = [];
  raidMarkerUrl = '';
  emoteIconUrl = '';
  emoteLabel = '';
}

export class NameplatePlacement {
  hidden = true;
  /** Yards above the entity's feet. */
  anchorYOffset = 0;
  /** Its texts are looked up more often. */
  urgent = false;
  hasOverheadEmote = false;
  /** The anchor on the screen, in CSS pixels. */
  sx = 0;
  sy = 0;
  /** What the painted plate covers. */
  width = 0;
  height = 0;
  constructor(readonly id: Id) {}
}
