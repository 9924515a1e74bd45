export function setTextLanguage(language: string) {
  document.documentElement.lang = language;
}
