// The bodies of KAL7's classes: those of the classes that they borrow, with weapons and poses of their own.
import { kal7VisualClasses } from '../../game/content/kal7/visuals';
import { modularVisualKey } from '../../game/content/models/visualKeys';
import { clipFiles } from '../characters/bodies/bodyRows';
import { visualDefinitions } from '../characters/definitionTable';
import type { ClipSet, VisualDefinition } from '../characters/visualDefinition';

/** How a plain blow is struck. A bolt's gesture has its own row, since a plain one also names its spell. */
const plainBlows: Readonly<Record<number, readonly string[]>> = {
  1: ['2H_Melee_Attack_Chop', 'Wide_Cut'],
  2: ['Spellcast_Throw'],
  3: ['1H_Melee_Attack_Slice_Diagonal'],
  4: ['Ranged_Shoot'],
  5: ['Spear_Thrust', 'Wide_Cut'],
};

/** By skill, the gesture with which it begins. */
const GESTURES = `
skill_1102 Wide_Cut
skill_1104 2H_Melee_Attack_Chop
skill_1304 Offhand_Slice
skill_1401 Ground_Slam
skill_1501 Wide_Cut
skill_1302 Shout
skill_1103 Ground_Slam
skill_1201 Sky_Call
skill_1301 Rising_Cut
skill_1601 Ground_Slam
skill_1502 Shout
skill_1101 Wide_Cut
ultimate_1 Ground_Slam
basic_2 Spellcast_Throw
skill_2101 Palm_Push
skill_2111 Spellcast_Throw
skill_2501 Sky_Call
skill_2301 Sky_Call
skill_2503 Spellcast_Raise
skill_2203 Spellcast_Raise
skill_2303 Palm_Push
skill_2201 Spellcast_Raise
skill_2502 Palm_Push
skill_2103 Spellcast_Throw
skill_2204 Spellcast_Raise
skill_2202 Shout
ultimate_2 Sky_Call
basic_3 1H_Melee_Attack_Slice_Diagonal
skill_3506 Palm_Push
skill_3101 1H_Melee_Attack_Chop
skill_3301 Palm_Push
skill_3104 Sky_Call
skill_3503 Spellcast_Raise
skill_3103 Stab
skill_3501 Spellcast_Raise
skill_3201 Palm_Push
skill_3505 Spellcast_Throw
skill_3203 Rising_Cut
skill_3404 Sky_Call
skill_3504 Spellcast_Raise
ultimate_3 Sky_Call
basic_4 Ranged_Shoot
skill_4101 Ranged_Shoot
skill_4106 Ranged_Shoot
skill_4102 Ranged_Shoot
skill_4103 Ranged_Shoot
skill_4107 Ranged_Shoot
skill_4108 Shoot_High
skill_4111 Shout
skill_4105 Ranged_Shoot
skill_4109 Shoot_High
skill_4104 Shoot_High
skill_4110 Ranged_Shoot
skill_4112 Shout
ultimate_4 Shoot_High
skill_5201 Spear_Thrust
skill_5101 Wide_Cut
skill_5104 Hunter_Melee_Kick
skill_5301 Spear_Thrust
skill_5401 Wide_Cut
skill_5102 Wide_Cut
skill_5103 Rising_Cut
skill_5303 Ground_Slam
skill_5403 Sky_Call
skill_5205 Spellcast_Throw
skill_5304 Stab
skill_5202 Spear_Thrust
ultimate_5 Ground_Slam
`;

const attackByAbility: Readonly<Record<string, string>> = Object.fromEntries(
  GESTURES.trim()
    .split('\n')
    .map((row) => {
      const [id, clip] = row.split(' ');
      return [`kal7_${id}`, clip];
    }),
);

const clipsOf = (clips: ClipSet, classId: number): ClipSet => ({
  ...clips,
  attack: plainBlows[classId],
  attackByHand: {},
  attackByAbility,
});

export function kal7HeroBodies(): Record<string, VisualDefinition> {
  return Object.fromEntries(
    Object.entries(kal7VisualClasses).map(([classId, { visualClass }]) => {
      const key = modularVisualKey(visualClass);
      const usual = visualDefinitions[key];
      return [
        key,
        {
          ...usual,
          attach: [
            { model: 'sword_b', bone: 'handslot.r' },
            { model: 'spellbook_open', bone: 'handslot.l' },
          ],
          weaponSlots: [0],
          offhandSlot: 1,
          animUrls: [...(usual.animUrls ?? []), ...clipFiles('kal7')],
          clips: clipsOf(usual.clips, Number(classId)),
        },
      ];
    }),
  );
}
