/** Tells the browser the language, which decides how characters look and where lines break. */
export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language === 'cn' ? 'zh-CN' : language
}
