// Which spell a skill is drawn as. The first class has looks of its own, the others borrow those of classic abilities.
import type { School } from '../../shared/constants';

export interface Kal7SkillVisual {
  readonly ability: string;
  readonly school: School;
  readonly fx: string;
}

const ROWS = `
1101 - physical nova
1102 - physical selfCast
1103 - physical nova
1104 - physical selfCast
1201 - physical nova
1301 - physical selfCast
1302 - physical shout
1304 - physical selfCast
1401 - physical nova
1501 - physical nova
1502 - physical selfCast
1601 - physical selfCast
2101 fireball fire projectile
2103 immolate fire projectile
2111 frostbolt frost projectile
2201 flamestrike fire nova
2202 ice_block frost nova
2203 blizzard frost nova
2204 combustion fire selfCast
2301 lightning_bolt nature projectile
2303 chain_lightning nature projectile
2501 shadow_bolt shadow nova
2502 shadow_bolt shadow projectile
2503 power_word_shield holy selfCast
3101 stormstrike holy selfCast
3103 chain_lightning arcane projectile
3104 earthquake holy nova
3201 earth_shock nature nova
3203 stormstrike physical selfCast
3301 earthbind arcane nova
3404 elemental_mastery holy selfCast
3501 power_word_shield nature nova
3503 renew holy selfCast
3504 chain_heal holy selfCast
3505 flame_shock shadow projectile
3506 frost_shock arcane projectile
4101 aimed_shot physical projectile
4102 multi_shot physical projectile
4103 arcane_shot arcane projectile
4104 rain_of_fire nature nova
4105 frost_trap frost nova
4106 concussive_shot physical projectile
4107 fireball fire projectile
4108 volley physical nova
4109 arcane_shot fire projectile
4110 aimed_shot physical projectile
4111 trueshot_aura physical selfCast
4112 prowl physical selfCast
5101 mortal_strike physical selfCast
5102 whirlwind physical nova
5103 chain_lightning nature nova
5104 whirlwind physical nova
5201 storm_bolt physical projectile
5202 charge physical projectile
5205 aimed_shot physical projectile
5301 charge physical projectile
5303 thunder_clap physical nova
5304 siphon_life shadow projectile
5401 thunder_clap physical nova
5403 power_word_shield nature nova
`;

export const kal7SkillAbilities: Readonly<Record<number, Kal7SkillVisual>> = Object.fromEntries(
  ROWS.trim()
    .split('\n')
    .map((line) => {
      const [id, ability, school, fx] = line.split(' ');
      return [id, { ability: ability === '-' ? `kal7_skill_${id}` : ability, school: school as School, fx }];
    }),
);
