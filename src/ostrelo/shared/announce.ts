let region: HTMLElement | undefined;

/** Has screen readers say what no change of focus tells. It is heard also when the page that says it is closed. */
export function announce(text: string): void {
  if (!region?.isConnected) {
    region = document.createElement('p');
    region.setAttribute('role', 'status');
    Object.assign(region.style, { position: 'absolute', clipPath: 'inset(50%)' });
    document.body.append(region);
  }
  region.textContent = '';
  const target = region;
  // A region speaks of what changes in it, so it has to be there, and empty, before.
  setTimeout(() => (target.textContent = text), 100);
}
