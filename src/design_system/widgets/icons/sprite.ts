const sprite = globalThis.document?.createElementNS('http://www.w3.org/2000/svg', 'svg');
if (sprite) {
  sprite.ariaHidden = 'true';
  sprite.style.cssText = 'position: absolute; width: 0; height: 0';
  document.body.append(sprite);
}

/** Called by every file that names icons, with the drawings that the build has put into it. */
export const addIcons = (symbols: string) => sprite?.insertAdjacentHTML('beforeend', symbols);

/** Where an icon is drawn: in this page, else in the sheet of its family. */
export const addressOf = (name: string): string =>
  document.getElementById(name) ? `#${name}` : `/icons/${name.replace('/', '.svg#')}`;
