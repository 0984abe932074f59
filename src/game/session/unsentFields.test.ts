import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { type ESTree, parseSync, Visitor } from 'rolldown/utils';
import { expect, test } from 'vitest';
import { UNSENT } from './unitFields';

/** Other records have fields of these names too. */
const OTHERS = ['torchStyles.nythraxis', 'SpellVisual.windup'];

/** What a source reads by a name that no realm sends: `unit.field` or, where a unit is unpacked, `Type.field`. */
function unsentReads(source: string): string[] {
  const reads: string[] = [];
  const textOf = ({ start, end }: ESTree.Span) => source.slice(start, end);
  const note = (owner: string, field: ESTree.Span) => {
    const name = textOf(field).replace(/^['"]|['"]$/g, '');
    if ((UNSENT as readonly string[]).includes(name)) reads.push(`${owner}.${name}`);
  };
  new Visitor({
    MemberExpression({ object, property, computed }) {
      if (!computed || property.type === 'Literal') note(textOf(object), property);
    },
    ObjectPattern({ properties, typeAnnotation }) {
      const owner = typeAnnotation ? textOf(typeAnnotation.typeAnnotation) : '{}';
      for (const property of properties) if (property.type === 'Property') note(owner, property.key);
    },
  }).visit(parseSync('source.ts', source).program);
  return reads.filter((read) => !OTHERS.includes(read));
}

test('neither picture nor windows read of a unit what a realm never sends', () => {
  const sample = "mark(lair?.spawnPos.x, lair['gm']); const { aiState: mind, hp } = lair; const look = { gm: 1 };";
  expect(unsentReads(sample)).toEqual(['lair.spawnPos', 'lair.gm', '{}.aiState']);

  const files = ['src/render', 'src/ui', 'src/game/start'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((path) => join(folder, path)),
  );
  const shipped = files.filter((path) => path.endsWith('.ts') && !/^test|\.(test|story)\.ts$/.test(basename(path)));
  expect(shipped.length).toBeGreaterThan(500);
  const faults = shipped.flatMap((path) => unsentReads(readFileSync(path, 'utf8')).map((read) => `${path}: ${read}`));
  expect(faults, 'These work offline only: see UNSENT in unitFields.ts').toEqual([]);
});
