// The world's plain data as JSON can carry it. Maps, sets, infinity and "nothing" would be lost, so they wear a tag.

type Fields = Record<string, unknown>;

function mapFields(record: object, change: (value: unknown) => unknown): Fields {
  const result: Fields = {};
  for (const name in record) {
    const value = (record as Fields)[name];
    if (value !== undefined) result[name] = change(value);
  }
  return result;
}

export function pack(value: unknown): unknown {
  if (value === undefined) return { $none: 1 };
  if (typeof value === 'number') return Number.isFinite(value) ? value : { $number: String(value) };
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(pack);
  if (value instanceof Map) return { $map: pack([...value]) };
  if (value instanceof Set) return { $set: pack([...value]) };
  return mapFields(value, pack);
}

export function unpack(packed: unknown): unknown {
  if (typeof packed !== 'object' || packed === null) return packed;
  if (Array.isArray(packed)) return packed.map(unpack);
  const { $none, $number, $map, $set } = packed as Fields;
  if ($none) return undefined;
  if ($number) return Number($number);
  if (Array.isArray($map)) return new Map(unpack($map) as [unknown, unknown][]);
  if (Array.isArray($set)) return new Set($set.map(unpack));
  return mapFields(packed, unpack);
}

/** Whether a value still is as the copy that was made of it. Asked thousands of times a tick, so it makes nothing. */
export function isSame(value: unknown, copy: unknown): boolean {
  if (value === copy) return true;
  if (typeof value !== 'object' || typeof copy !== 'object' || !value || !copy) return Object.is(value, copy);
  if (Array.isArray(value)) {
    if (!Array.isArray(copy) || value.length !== copy.length) return false;
    for (let index = 0; index < value.length; index++) if (!isSame(value[index], copy[index])) return false;
    return true;
  }
  if (value instanceof Map) {
    if (!(copy instanceof Map) || value.size !== copy.size) return false;
    if (value.size > 0) for (const [key, entry] of value) if (!isSame(entry, copy.get(key))) return false;
    return true;
  }
  if (value instanceof Set) {
    if (!(copy instanceof Set) || value.size !== copy.size) return false;
    if (value.size > 0) for (const entry of value) if (!copy.has(entry)) return false;
    return true;
  }
  // A copy has no field that is undefined.
  let fields = 0;
  for (const name in value) {
    const field = (value as Fields)[name];
    if (!isSame(field, (copy as Fields)[name])) return false;
    if (field !== undefined) fields++;
  }
  for (const _ in copy) fields--;
  return fields === 0;
}
