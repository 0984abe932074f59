/** What a manifest tells the players of a rift. They are translated by these very words. */
export const riftTales = {
  descent: 'A {count}-stage descent whose environments converge on {boss}.',
  scars: '{theme} architecture carries scars from the neighboring floor.',
  anchor: '{boss} anchors the fracture and must fall before it can be sealed.',
} as const;
