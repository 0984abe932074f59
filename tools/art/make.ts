// Makes the art whose path matches a pattern, and prints where it lies: `npx tsx tools/art/make.ts wolf`.
import { statSync } from 'node:fs';
import { Workshop } from './pipeline/workshop';

const pattern = new RegExp(process.argv[2] ?? '');
const workshop = new Workshop();
const { faults } = await workshop.catalogue();
for (const fault of faults) console.error(fault.message);

const startedAt = performance.now();
const made = await workshop.makeAll(({ path }) => pattern.test(path));
for (const [, file] of made) console.log(`${String(Math.ceil(statSync(file).size / 1024)).padStart(6)} KB  ${file}`);
console.log(`${made.length} files in ${((performance.now() - startedAt) / 1000).toFixed(1)} s`);
process.exitCode = faults.length > 0 ? 1 : 0;
