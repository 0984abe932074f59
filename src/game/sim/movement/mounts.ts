// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updateMount(..._: any[]): any {
  return null;
}
export function forceDismount(..._: any[]): any {
  return null;
}
export function learnRiding(..._: any[]): any {
  return null;
}
export function startLessonRide(..._: any[]): any {
  return null;
}
export function completeLessonObjective(..._: any[]): any {
  return null;
}
export function updateRidingLesson(..._: any[]): any {
  return null;
}
export function abandonMountTraining(..._: any[]): any {
  return null;
}
export function startMountRace(..._: any[]): any {
  return null;
}
export function tickMountRace(..._: any[]): any {
  return null;
}
