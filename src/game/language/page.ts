// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function applyDomTranslations(..._: any[]): any {
  throw new Error('not built: applyDomTranslations');
}
export function switchLanguage(..._: any[]): any {
  throw new Error('not built: switchLanguage');
}
export function registerRelocalizer(..._: any[]): any {
  throw new Error('not built: registerRelocalizer');
}
