// What sets the two sanctuaries apart. All else they have in common.
import type { Kal7StatKey } from '../../../game/content/kal7/statuses';
import { own } from '../../../game/content/shared/records';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { hasTranslation, type TextKey, translate } from '../../../game/language/translate';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { UiIconName } from '../../kit/uiIcons';
import { kal7Percent } from '../statusText';
import { kal7MountName, kal7SpiritName, kal7SpiritSkillName } from './collectibleNames';
import { kal7MountPortraitUrl, kal7MountVisuals, kal7SpiritPortraitUrl, kal7SpiritVisuals } from './collectibleVisuals';
import {
  type Kal7MountEntry,
  type Kal7SpiritEntry,
  kal7MountCodexView,
  kal7SpiritCodexView,
  type SanctuaryEntry,
  type SanctuaryView,
} from './sanctuaryView';
import '../../../game/language/en/kal7/sanctuaries';
import '../../../game/language/en/kal7/shared';
import '../../../game/language/en/kal7/stats';

const PERCENT = 100; // basis points
const UP_TO_TWO: Intl.NumberFormatOptions = { maximumFractionDigits: 2 };
const WHOLE: Intl.NumberFormatOptions = { maximumFractionDigits: 0 };

export const percentOf = (bps: number): string => formatNumber(bps / PERCENT, UP_TO_TWO);
export const whole = (count: number): string => formatNumber(count, WHOLE);

export function kal7StatLabel(stat: Kal7StatKey): string {
  const key = `hudChrome.kal7.stats.${stat}`;
  return translate(hasTranslation(key) ? key : 'hudChrome.kal7.stats.unknown');
}

export interface Sanctuary<Entry extends SanctuaryEntry = SanctuaryEntry> {
  readonly kind: 'mount' | 'spirit';
  /** Of rituals and confirmations, and of whoever has no portrait. */
  readonly icon: UiIconName;
  readonly texts: Readonly<
    Record<
      | 'title'
      | 'summonHint'
      | 'noTickets'
      | 'confirm'
      | 'equip'
      | 'unequip'
      | 'grade'
      | 'combineHint'
      | 'combineAria'
      | 'combineAllAria',
      TextKey
    >
  >;
  readonly tickets: Readonly<Record<string, readonly [label: TextKey, description: TextKey]>>;
  view(state: Kal7ProfilePayload, selectedId?: string): SanctuaryView<Entry>;
  /** All that its window shows of the character. */
  shown(state: Kal7ProfilePayload): unknown;
  name(id: string): string;
  portraitUrl(id: string): string | null;
  visual(id: string): { readonly visualKey: string; readonly portraitMobId?: string } | undefined;
  statsHtml(entry: Entry): string;
  confirm(world: GameWorld, pendingId: string): unknown;
  confirmAll(world: GameWorld): unknown;
  equip(world: GameWorld, id: string | null): unknown;
  combine(world: GameWorld, grade: number, all?: boolean): unknown;
}

const statLine = (label: string, value: string): string =>
  `<div class="sanctuary-stat"><dt>${escapeHtml(label)}</dt><dd>${escapeHtml(value)}</dd></div>`;

const spiritStatKeys = {
  physicalAttack: 'hudChrome.kal7.stats.physicalAttack',
  magicAttack: 'hudChrome.kal7.stats.magicAttack',
  physicalDefense: 'hudChrome.kal7.stats.physicalDefense',
  magicDefense: 'hudChrome.kal7.stats.magicDefense',
  accuracy: 'hudChrome.kal7.stats.accuracy',
  critical: 'hudChrome.kal7.stats.critical',
  penetrationBps: 'hudChrome.kal7.stats.penetration',
} as const;

export function kal7SpiritSkillEffectText({ skill }: Pick<Kal7SpiritEntry, 'skill'>): string {
  const { bonusDamageBps = 0, targetHpThresholdBps = 0, healMaxHpBps = 0, restoreMaxMpBps = 0 } = skill;
  switch (skill.kind) {
    case 'bonus-damage':
      return translate('hudChrome.kal7.spiritSkillBonusDamage', { amount: percentOf(bonusDamageBps) });
    case 'execute':
      return translate('hudChrome.kal7.spiritSkillExecute', {
        threshold: percentOf(targetHpThresholdBps),
        amount: percentOf(bonusDamageBps),
      });
    case 'life-siphon':
      return translate('hudChrome.kal7.spiritSkillLifeSiphon', { amount: percentOf(healMaxHpBps) });
    case 'mana-surge':
      return translate('hudChrome.kal7.spiritSkillManaSurge', { amount: percentOf(restoreMaxMpBps) });
    case 'armor-rend':
      return translate('hudChrome.kal7.spiritSkillArmorRend', { amount: percentOf(skill.penetrationBps ?? 0) });
    case 'critical-focus':
      return translate('hudChrome.kal7.spiritSkillCriticalFocus');
  }
}

export function kal7SpiritDetailsHtml(entry: Pick<Kal7SpiritEntry, 'stats' | 'skill'>): string {
  const { stats, skill } = entry;
  const lines = (Object.keys(spiritStatKeys) as (keyof typeof spiritStatKeys)[])
    .filter((key) => stats[key] > 0)
    .map((key) =>
      statLine(
        translate(spiritStatKeys[key]),
        key === 'penetrationBps' ? `+${kal7Percent(stats[key])}` : `+${whole(stats[key])}`,
      ),
    );
  const chance = translate('hudChrome.kal7.spiritSkillChanceCooldown', {
    chance: percentOf(skill.chanceBps),
    cooldown: formatNumber(skill.cooldownMs / 1000, UP_TO_TWO),
  });
  return `<dl class="sanctuary-stats">${lines.join('')}</dl>
    <div class="sanctuary-skill"><strong>${escapeHtml(kal7SpiritSkillName(skill.id))}</strong>
      <span class="muted">${escapeHtml(chance)}</span><span>${escapeHtml(kal7SpiritSkillEffectText(entry))}</span></div>`;
}

export function kal7MountStatsHtml({ stats }: Kal7MountEntry): string {
  const speeds = [
    textHtml('hudChrome.kal7.mountMoveSpeed', { amount: percentOf(stats.moveSpeedBps) }),
    textHtml('hudChrome.kal7.mountBasicAttackSpeed', { amount: percentOf(stats.basicAttackSpeedBps) }),
  ];
  const defences = (['physicalDefense', 'magicDefense'] as const).map((key) =>
    statLine(translate(spiritStatKeys[key]), `+${whole(stats[key])}`),
  );
  return `<div class="sanctuary-speeds">${speeds.map((text) => `<span>${text}</span>`).join('')}</div>
    <dl class="sanctuary-stats">${defences.join('')}</dl>`;
}

export const spiritSanctuary: Sanctuary<Kal7SpiritEntry> = {
  kind: 'spirit',
  icon: 'crown',
  texts: {
    title: 'hudChrome.kal7.spiritCodex.title',
    summonHint: 'hudChrome.kal7.spiritCodex.summonHint',
    noTickets: 'hudChrome.kal7.spiritCodex.noTickets',
    confirm: 'hudChrome.kal7.spiritCodex.confirm',
    equip: 'hudChrome.kal7.spiritCodex.equip',
    unequip: 'hudChrome.kal7.spiritCodex.unequip',
    grade: 'hudChrome.kal7.spiritGrade',
    combineHint: 'hudChrome.kal7.combineSpiritsHint',
    combineAria: 'hudChrome.kal7.combineSpiritsAria',
    combineAllAria: 'hudChrome.kal7.combineAllSpiritsAria',
  },
  tickets: {
    'spirit-ticket-dawn': ['hudChrome.kal7.spiritTicketDawn', 'hudChrome.kal7.spiritTicketDawnDescription'],
    'spirit-ticket-sunset': ['hudChrome.kal7.spiritTicketSunset', 'hudChrome.kal7.spiritTicketSunsetDescription'],
  },
  view: kal7SpiritCodexView,
  shown: ({ kal7Spirits, kal7ArcRewards }) => [kal7Spirits, kal7ArcRewards],
  name: kal7SpiritName,
  portraitUrl: kal7SpiritPortraitUrl,
  visual: (id) => own(kal7SpiritVisuals, id),
  statsHtml: kal7SpiritDetailsHtml,
  confirm: (world, pendingId) => world.kal7ConfirmSpirit(pendingId),
  confirmAll: (world) => world.kal7ConfirmAllSpirits(),
  equip: (world, id) => world.kal7EquipSpirit(id),
  combine: (world, grade, all) => world.kal7CombineSpirits(grade, all),
};

export const mountSanctuary: Sanctuary<Kal7MountEntry> = {
  kind: 'mount',
  icon: 'mount',
  texts: {
    title: 'hudChrome.kal7.mountCodex.title',
    summonHint: 'hudChrome.kal7.mountCodex.summonHint',
    noTickets: 'hudChrome.kal7.mountCodex.noTickets',
    confirm: 'hudChrome.kal7.mountCodex.confirm',
    equip: 'hudChrome.kal7.mountCodex.equip',
    unequip: 'hudChrome.kal7.mountCodex.unequip',
    grade: 'hudChrome.kal7.mountGrade',
    combineHint: 'hudChrome.kal7.combineMountsHint',
    combineAria: 'hudChrome.kal7.combineMountsAria',
    combineAllAria: 'hudChrome.kal7.combineAllMountsAria',
  },
  tickets: {
    'mount-ticket-dawn': ['hudChrome.kal7.mountTicketDawn', 'hudChrome.kal7.mountTicketDawnDescription'],
    'mount-ticket-twilight': ['hudChrome.kal7.mountTicketTwilight', 'hudChrome.kal7.mountTicketTwilightDescription'],
  },
  view: kal7MountCodexView,
  shown: ({ kal7Mounts, kal7ArcRewards }) => [kal7Mounts, kal7ArcRewards],
  name: kal7MountName,
  portraitUrl: kal7MountPortraitUrl,
  visual: (id) => own(kal7MountVisuals, id),
  statsHtml: kal7MountStatsHtml,
  confirm: (world, pendingId) => world.kal7ConfirmMount(pendingId),
  confirmAll: (world) => world.kal7ConfirmAllMounts(),
  equip: (world, id) => world.kal7EquipMount(id),
  combine: (world, grade, all) => world.kal7CombineMounts(grade, all),
};
