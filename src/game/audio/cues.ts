// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function abilityFxSoundCue(..._: any[]): any {
  throw new Error('not built: abilityFxSoundCue');
}
