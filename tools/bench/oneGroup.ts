// One group, on cores of its own and in a process in which nothing has run before it.
import { keepTo } from './cores';
import type { Row } from './table';

const [name, cores] = process.argv.slice(2);
keepTo(cores.split(',').map(Number));
const { measure } = await import(`./groups/${name}.ts`);
const rows: Row[] = await measure();
process.send?.(rows, () => process.exit());
