// Which items belong to the rifts, for the rules that drop, socket and salvage them.

export const riftEssenceItem = 'rift_essence';
export const RIFT_MOUNT = 'aether_hover_cycle';
/** The only gems that a rift item keeps in its sockets. */
export const riftGemIds = ['rift_gem_crimson', 'rift_gem_azure', 'rift_gem_verdant'] as const;
export const riftboundBandIds = [
  'riftbound_band_of_might',
  'riftbound_band_of_insight',
  'riftbound_band_of_guile',
] as const;
export const riftEpicItemIds = [
  'emberforged_bulwark',
  'stormsunder_hood',
  'voidweave_mantle',
  'abysswrought_band',
  'rimefang',
] as const;
export const riftLegendaryItemIds = ['heart_of_the_rift', 'voidsong_dirk'] as const;
export const riftRareItemIds = [
  'hoarfrost_edge',
  'emberforge_gauntlets',
  'broodmother_carapace',
  'bonelord_mantle',
  'graskbreaker_girdle',
  'voidscar_handwraps',
  'stormscale_treads',
  'abyssal_loop',
  'pactbound_vestments',
  'pitlords_cleaver',
] as const;
