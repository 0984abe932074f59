// How long each blow of a boss can be seen coming, and how long it takes to run out of it.
import { playAreaBlows } from '../areaBlows';
import { type Row, row } from '../table';

export function measure(): Row[] {
  return playAreaBlows().map(({ foe, name, reach, warning, needed, isEscaped }) => ({
    ...row(`${name}, ${foe}`, warning, 's of warning', needed, `s to leave its ${reach} yards`),
    note: isEscaped ? '' : 'nobody gets out',
  }));
}
