/*
 * Puts three loads of rising size on a KAL7 tick and holds each mean to its allowance.
 */
import { measureAutoBattles, measureCampaignWorld, measureQuesters } from '../kal7Ticks';
import { type Row, row } from '../table';

export function measure(): Row[] {
  const tick = (what: string, ms: number, allowed: number) =>
    row(`KAL7 tick, ${what}`, ms, 'ms', allowed, 'ms allowed', 1);
  // Kept, as four figures below come from this one run: the mean, the creatures and both memory
  // readings.
  const battles = measureAutoBattles();
  return [
    tick('twenty maps, one who follows the story', measureCampaignWorld().mean, 1),
    tick('50 at different quests', measureQuesters().mean, 15),
    tick(`200 fighting by themselves, ${battles.fighting} creatures`, battles.mean, 15),
    row('  memory after 1,200 ticks more', battles.afterMb, 'MB', battles.beforeMb, 'MB before', 1.1),
  ];
}
