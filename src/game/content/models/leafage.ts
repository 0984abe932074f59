// Leaves that are painted and cut out, as those of the woods are. All share one sheet.

export const LEAFAGE_URL = '/textures/leafage.webp';
/** The name of the mesh and of the material by which a model says that it is cut from the sheet. */
export const LEAFAGE = 'Leafage';
