import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import type { Kal7StatSet } from '../../../game/sim/kal7/stats/computeStats';
import { formatFixed } from '../../tooltips/itemParts';
import { kal7Percent, kal7StatusValueText } from '../statusText';
import type { Kal7CharacterView } from './characterView';
import '../../../game/language/en/kal7/stats';

type NumberField = { [Key in keyof Kal7StatSet]: Kal7StatSet[Key] extends number ? Key : never }[keyof Kal7StatSet];
type StatName = TextKey extends infer Key ? (Key extends `hudChrome.kal7.stats.${infer Name}` ? Name : never) : never;
type Reading = readonly [read: (stats: Kal7StatSet) => number, write: (value: number) => string];

const amount = (field: NumberField): Reading => [(stats) => stats[field], formatFixed];
const share = (field: NumberField): Reading => [(stats) => stats[field], kal7Percent];
/** The sum of statuses that have no field of their own. */
const statuses = (...ids: number[]): Reading => [
  ({ statusValues }) => ids.reduce((sum, id) => sum + (statusValues[id] ?? 0), 0),
  kal7Percent,
];

interface StatPanel {
  readonly className: string;
  readonly titleKey?: TextKey;
  readonly rows: readonly (readonly [name: StatName, reading: Reading])[];
}

const panels: readonly StatPanel[] = [
  {
    className: 'kal7-stat-tiles',
    rows: [
      ['combatPower', amount('combatPower')],
      ['maxHp', amount('maxHp')],
      ['maxMana', amount('maxMana')],
    ],
  },
  {
    className: 'kal7-stats-offense',
    titleKey: 'hudChrome.charSheet.offense',
    rows: [
      ['physicalAttack', amount('physicalAttack')],
      ['magicAttack', amount('magicAttack')],
      ['accuracy', amount('accuracy')],
      ['critical', amount('critical')],
      ['criticalOutcome', amount('criticalOutcome')],
      ['bossDamage', share('bossDamageBps')],
      ['skillDamage', share('skillDamageBps')],
      ['pvpDamage', share('pvpDamageBps')],
      ['monsterDamage', share('monsterDamageBps')],
      ['allDamage', share('allDamageBps')],
      ['penetration', share('penetrationBps')],
      ['stunSuccess', share('stunSuccessBps')],
      ['debilitationSuccess', statuses(50)],
      ['silenceSuccess', statuses(52)],
      ['healthDrain', statuses(80)],
      ['manaDrain', statuses(81)],
      ['basicAttackDamage', statuses(143, 159)],
    ],
  },
  {
    className: 'kal7-stats-defense',
    titleKey: 'hudChrome.charSheet.defense',
    rows: [
      ['physicalDefense', amount('physicalDefense')],
      ['magicDefense', amount('magicDefense')],
      ['dodge', amount('dodge')],
      ['avoidCritical', amount('avoidCritical')],
      [
        'criticalDamageReduction',
        [({ statusValues }) => statusValues[33] ?? 0, (value) => kal7StatusValueText(33, value)],
      ],
      ['pvpDamageReduction', share('pvpDamageReductionBps')],
      ['monsterDamageReduction', share('monsterDamageReductionBps')],
      ['bossDamageReduction', share('bossDamageReductionBps')],
      ['skillDamageReduction', share('skillDamageReductionBps')],
      ['allDamageReduction', share('allDamageReductionBps')],
      ['penetrationProtection', share('penetrationDefenseBps')],
      ['stunResistance', share('stunResistanceBps')],
      ['debilitationResistance', statuses(51)],
      ['silenceResistance', statuses(53)],
      ['basicDamageReduction', statuses(160)],
    ],
  },
  {
    className: 'kal7-stats-utility',
    titleKey: 'hudChrome.kal7.stats.utility',
    rows: [
      ['recoveryPotion', statuses(94)],
      ['healthPotionEffect', statuses(146)],
      ['manaPotionEffect', statuses(147)],
      ['skillCooldown', statuses(95)],
      ['mpCostReduction', statuses(97)],
      ['huntingXp', statuses(82, 161)],
      ['rewardXp', statuses(83)],
      ['dropChance', statuses(88)],
      ['energyGain', statuses(86)],
      ['energyGathering', statuses(92)],
    ],
  },
];

export function kal7StatTableHtml({ stats }: Kal7CharacterView): string {
  const sections = panels.map(({ className, titleKey, rows }) => {
    const lines = rows.map(([name, [read, write]]) => {
      const value = read(stats);
      const label = translate(`hudChrome.kal7.stats.${name}`);
      return `<div class="stat${value === 0 ? ' none' : ''}" data-kal7-stat="${name}"><span>${escapeHtml(label)}</span><b>${escapeHtml(write(value))}</b></div>`;
    });
    const title = titleKey ? `<h3 class="section">${textHtml(titleKey)}</h3>` : '';
    return `<section class="${className}">${title}${lines.join('')}</section>`;
  });
  return `<div class="kal7-stat-panels">${sections.join('')}</div>`;
}
