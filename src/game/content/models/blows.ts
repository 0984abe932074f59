/** Every attack clip touches its foe at this share of its length. Art is keyed to it, and the picture waits for it. */
export const BLOW_SHARE = 0.45;
