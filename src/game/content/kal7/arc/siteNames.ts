// What the six sites of a map are called, in the order of its story. The first four maps name theirs with their land.

const ROWS = `
5|The Rift's Edge|The Coughing Spark|The Moon Pools|The Robbed Graves|The Ring of Lamps|The Mouth of the Rift
6|The Third Row|The Long Stair|The Vigil|The Council's Tombs|The Great Stair|Isabel's Rest
7|The Lower Store|The Hall of Rolls|The Great Scale|The Dark Gallery|The Clerk's Desk|The Golden Sum
8|The Ring of the Dead|The Fog Road|The Wall of Broken Blades|The Infirmary|The Deep Gate|The River Landing
9|The False Lantern|The Wrecked Ferry|Luzia's Still|The Lampwright's Hut|The Ferry Channel|The Old Chain
10|The Royal Posts|The King's Stair|The Slow Fire|The Treasurer's Toll|The Sluices|The Drowned Throne
11|Ada's Lamps|The Bargemen's Camp|The Still Water|The Circle of Leeches|The Iron Roots|The Mother's Pool
12|Pier Three|The Customs House|The Rope Walk|The Answering Lamps|The Boa Aurora|The Signal Tower
13|The Field of Glass|The Covered Wells|Leila's Kiln|The Testing Ground|The Great Awning|The Six Shadows
14|Khemet's Reading Place|The Kings' Door|The Court of the Kings|The Silent Throne|The Linen Store|The Valley Gate
15|The Thin Crust|The Mirror Rim|Kael's Anvil|The Saddle|The Gaoler's Post|The Old Vent
16|The Bellows|The Chalk Way|The Slag Heaps|The Casting Floor|The Speaking Tubes|The Broken Sun
17|The Great Crossing|The Sleepers|The Last Milestone|Yrsa's Woodpile|The Howling Stones|The White One's Road
18|The Jarl's Gate|The Granaries|The Old Glacier|The Ice Bridge|The Long Hall|The Wind's Door
19|The Hour Candles|The Thread|The Warm Footprints|The Gate Nobody Sees|The Three Winches|The Bastion's Bridge
20|The Yellow Houses|The Road of Lanterns|Solan's House|The Keeper's Door|The Lantern Tower|Under the Lid
`;

const bySequence: ReadonlyMap<number, readonly string[]> = new Map(
  ROWS.trim()
    .split('\n')
    .map((row) => {
      const [sequence, ...names] = row.split('|');
      return [Number(sequence), names];
    }),
);

export const kal7SiteNames = (sequence: number): readonly string[] => bySequence.get(sequence) ?? [];
