import { type RefObject, useEffect } from 'react';
import { useAppearance } from '#/platform/router/view';

let top: Element | null = null;

function paint() {
  const color = top && getComputedStyle(top).backgroundColor;
  for (const meta of document.querySelectorAll<HTMLMetaElement>('meta[name="theme-color"]')) meta.content = color ?? '';
}

/** Gives the system's status bar the colour of what stands at the top of the page, whenever that page is in view. */
export function useStatusBar(element: RefObject<Element | null>) {
  useAppearance(() => {
    top = element.current;
    paint();
  });

  useEffect(() => {
    const system = matchMedia('(prefers-color-scheme: dark)');
    const choice = new MutationObserver(paint);
    choice.observe(document.documentElement, { attributeFilter: ['data-theme'] });
    system.addEventListener('change', paint);
    return () => {
      choice.disconnect();
      system.removeEventListener('change', paint);
    };
  }, []);
}
