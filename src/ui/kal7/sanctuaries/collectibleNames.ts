// What mounts, spirits and the spirits' blows are called. The tables name them in English; other languages by these keys.
import { kal7Mounts } from '../../../game/content/kal7/collections/mounts';
import { kal7SpiritSkill, kal7Spirits } from '../../../game/content/kal7/collections/spirits';
import { addEnglish, translateOptional } from '../../../game/language/translate';

type Kind = 'mounts' | 'spirits' | 'spiritSkills';
type Named = { readonly id: string; readonly name: string };

const keyOf = (kind: Kind, id: string) => `hudChrome.kal7.collectibles.${kind}.${id}`;
const texts = (kind: Kind, rows: readonly Named[]) => rows.map(({ id, name }) => [keyOf(kind, id), name]);
const spiritSkills = kal7Spirits.flatMap(({ id }) => kal7SpiritSkill(id) ?? []);

addEnglish(
  Object.fromEntries([
    ...texts('mounts', kal7Mounts),
    ...texts('spirits', kal7Spirits),
    ...texts('spiritSkills', spiritSkills),
  ]),
);

const nameOf = (kind: Kind, id: string): string => translateOptional(keyOf(kind, id)) ?? id;

export const kal7MountName = (id: string): string => nameOf('mounts', id);
export const kal7SpiritName = (id: string): string => nameOf('spirits', id);
export const kal7SpiritSkillName = (id: string): string => nameOf('spiritSkills', id);
