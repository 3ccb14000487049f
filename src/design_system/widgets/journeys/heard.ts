/** What a screen reader says of a part of the page, for tests. */
export const heard = (part: Element): string => read(part).replace(/\s+/g, ' ').trim();

function read(node: Node): string {
  if (!(node instanceof Element)) return node.nodeValue ?? '';
  if (node.ariaHidden === 'true' || node.closest('[inert]') || !node.checkVisibility({ visibilityProperty: true })) {
    return '';
  }
  return ` ${node.matches('svg') ? node.ariaLabel : Array.from(node.childNodes, read).join('')} `;
}
