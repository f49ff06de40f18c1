import { languageOf, type Texts } from './frame/languages';

const title: Texts = {
  en: 'How can we help?',
  fr: 'Comment pouvons-nous vous aider?',
  es: '¿Cómo podemos ayudarle?',
};
const text: Texts = {
  en: 'Here the app shows the pages of whoever runs the service.',
  fr: 'L’application affiche ici les pages de l’exploitant du service.',
  es: 'Aquí la aplicación muestra las páginas de quien opera el servicio.',
};

/** Stands for every page with help, such as that for "fr-ca". */
export function showHelp(locale: string): string {
  const language = languageOf(locale);
  return `<!doctype html>
<html lang="${language}">
  <meta name="viewport" content="width=device-width" />
  <title>${title[language]}</title>
  <body style="margin: 24px; font-family: sans-serif; line-height: 1.5">
    <h1 style="font-size: 22px">${title[language]}</h1>
    <p>${text[language]}</p>
  </body>
</html>`;
}
