import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { page } from '#/platform/router/page';
import { createRouter } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { Sheet } from './sheet';

/** An app of these pages, opened one above the other, for samples and tests. */
export function SampleApp({ screens }: { screens: readonly ComponentType[] }) {
  const [app, setApp] = useState<ReactNode>();

  useEffect(() => {
    const pages = screens.map((screen, index) => page(index ? `/${index}` : '/', async () => ({ default: screen })));
    const router = createRouter(pages, { ...pages });
    const open = async () => {
      router.app.still = true;
      for (const page of pages) await router.navigate(page());
      router.app.still = false;
      setApp(<RouterView router={router} Sheet={Sheet} />);
    };
    void open();
  }, [screens]);

  return <div style={{ position: 'relative', height: 560, contain: 'strict' }}>{app}</div>;
}
