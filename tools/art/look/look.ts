// Contact sheets of the art: `npm run art:look` draws all into looks/art, `npm run art:look people` one.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { askedNames } from '../../askedNames';
import { PROJECT_ROOT } from '../pipeline/bundles';
import { Workshop } from '../pipeline/workshop';
import { sheets } from './sheets';

const folder = join(PROJECT_ROOT, 'looks/art');
const asked = askedNames('sheet', Object.keys(sheets));
const workshop = new Workshop();
mkdirSync(folder, { recursive: true });

for (const name of asked) {
  const { draw } = await sheets[name]();
  await draw({
    files: async (pattern) => new Map((await workshop.makeAll(({ path }) => pattern.test(path))).sort()),
    save(file, bytes) {
      writeFileSync(join(folder, file), bytes);
      console.log(join(folder, file));
    },
  });
}
