import { createHash } from 'node:crypto';
import { copyFileSync, existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';
import { ART_CACHE, writeAtomically } from './bundles.ts';

/**
 * Lays a packed copy beside a file. A realm packs what it is asked for in a hurry; what everybody fetches on his way into the
 * world is worth the seconds that a tenth less costs.
 */
export async function packWell(file: string): Promise<void> {
  const bytes = await readFile(file);
  const kept = join(ART_CACHE, 'brotli', createHash('sha256').update(bytes).digest('hex').slice(0, 16));
  if (!existsSync(kept)) {
    const params = { [constants.BROTLI_PARAM_SIZE_HINT]: bytes.length, [constants.BROTLI_PARAM_LGWIN]: 24 };
    writeAtomically(kept, await promisify(brotliCompress)(bytes, { params }));
  }
  copyFileSync(kept, `${file}.br`);
}
