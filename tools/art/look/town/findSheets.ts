// The far lands' lamps, buildings and quest objects.
import { rows as estateRows } from '../../models/estates/estates';
import { rows as lampRows } from '../../models/props/farLamps';
import { rows as findRows } from '../../models/quest/farFinds';
import { rows as hallRows } from '../../models/quest/hallFinds';
import type { Desk } from '../sheets';
import { photograph } from '../studio';
import type { ModelSheet } from './townSheets';

export function draw(desk: Desk): Promise<void> {
  const sheets: Record<string, ModelSheet> = {
    'far-lamps': { paths: lampRows.map((row) => row.path), columns: 5, cell: 360 },
    estates: { paths: estateRows.map((row) => row.path), columns: 10, cell: 220 },
    'far-finds': { paths: findRows.map((row) => row.path), columns: 8, cell: 220 },
    'hall-finds': { paths: hallRows.map((row) => row.path), columns: 4, cell: 400 },
  };
  return photograph(desk, sheets, {
    stage: new URL('stage.ts', import.meta.url),
    files: /^\/models\/(props|quest)/,
  });
}
