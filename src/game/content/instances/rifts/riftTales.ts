/** What a manifest tells the players of a rift. They are translated by these very words. */
export const riftTales = {
  descent: 'A {count}-stage descent whose environments converge on {boss}.',
  scars: '{theme} architecture carries scars from the neighboring floor.',
  concept:
    '{boss} is a boss shaped by unstable Rift energy, drawn from the {family} lineage. Its existing {abilities} mechanics form the climax.',
} as const;
