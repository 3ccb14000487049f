import type { ComponentType, ReactNode } from 'react';
import { Snackbars } from '#/design_system/widgets/components/snackbar';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { page } from '#/platform/router/page';
import { createRouter } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import css from './gallery.module.css';

type Samples = Record<string, ComponentType>;

/** The files of samples, named by folder and component: `forms/button`. */
const files = new Map(
  Object.entries(import.meta.glob<Samples>('../widgets/**/*.samples.tsx')).map(([path, load]) => [
    path.replace(/^.*\/widgets\/|\.samples\.tsx$/g, ''),
    load,
  ]),
);
export const componentNames = [...files.keys()].sort();

/** The samples of these components as a small app of their own, so that they can open sheets, alerts and snack bars. */
export async function createGallery(names: readonly string[], header?: ReactNode): Promise<ReactNode> {
  const components = await Promise.all(names.map(async (name) => ({ name, samples: await files.get(name)!() })));
  const Gallery = page('/', async () => ({
    default: () => (
      <div className={css.gallery}>
        {header}
        {components.map(({ name, samples }) => (
          <section key={name} aria-label={name}>
            <h2>{name}</h2>
            {Object.entries(samples).map(([caption, Sample]) => (
              <figure key={caption} data-sample={`${name} ${caption}`}>
                <figcaption>{caption}</figcaption>
                <Sample />
              </figure>
            ))}
          </section>
        ))}
      </div>
    ),
  }));
  const router = createRouter([Gallery], { Gallery });
  await router.open('/');
  return (
    <>
      <RouterView router={router} Sheet={Sheet} />
      <Snackbars />
    </>
  );
}
