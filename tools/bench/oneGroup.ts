// One group, in a process in which nothing has run before it.
import type { Row } from './table';

const { measure } = await import(`./groups/${process.argv[2]}.ts`);
const rows: Row[] = await measure();
process.send?.(rows, () => process.exit());
