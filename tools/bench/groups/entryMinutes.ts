// What comes behind the first step. `GAME_BEFORE` names the folder of an earlier build, as for the entry itself.
import { type Row, row } from '../table';
import { measureFirstMinutes, USUAL_LINE } from '../visits';

export async function measure(): Promise<Row[]> {
  const { GAME_BEFORE, GAME_DIST = 'dist' } = process.env;
  const before = GAME_BEFORE && (await measureFirstMinutes(GAME_BEFORE, USUAL_LINE));
  const now = await measureFirstMinutes(GAME_DIST, USUAL_LINE);
  return [row('  longest task in the first two minutes', now, 'ms', before || now, 'ms before')];
}
