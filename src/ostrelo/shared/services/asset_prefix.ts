const languages =
  'ar az bg br bs by ca cz de dk et fl gr he hr hu hy id is it jp ka kk ky lt lv mk my nl no pl ro ru se sk sl sq sr th tr uk uz vi';
const regional = 'enAU enCA enGB enIN enSG enUS enZA es419 esES esUS frCA frFR zhHK zhTW';
const drawn = new Set([...languages.split(' '), ...regional.split(' ')]);

const otherwise: Readonly<Record<string, string>> = { fr: 'frFR', es: 'esES', zh: 'zhHK' };

/** How the files of the wallet's buttons begin that are drawn for a language: "frFR", "de", "es419". */
export function toAssetPrefix({ language, script = '', region = '' }: Intl.Locale): string {
  const own = language + script + region;
  if (drawn.has(own)) return own;
  return drawn.has(language) ? language : (otherwise[language] ?? 'enUS');
}
