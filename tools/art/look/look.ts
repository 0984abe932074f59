// Contact sheets of the art: `npm run art:look` draws all into looks/art, `npm run art:look people` one.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { PROJECT_ROOT } from '../pipeline/bundles';
import { Workshop } from '../pipeline/workshop';
import { sheets } from './sheets';

const folder = join(PROJECT_ROOT, 'looks/art');
const workshop = new Workshop();
const asked = process.argv.slice(2);
mkdirSync(folder, { recursive: true });

for (const name of asked.length > 0 ? asked : Object.keys(sheets)) {
  if (!Object.hasOwn(sheets, name)) throw new Error(`No sheet "${name}". There are: ${Object.keys(sheets).join(', ')}`);
  const { draw } = await sheets[name]();
  await draw({
    files: async (pattern) => new Map((await workshop.makeAll(({ path }) => pattern.test(path))).sort()),
    save(file, bytes) {
      writeFileSync(join(folder, file), bytes);
      console.log(join(folder, file));
    },
  });
}
