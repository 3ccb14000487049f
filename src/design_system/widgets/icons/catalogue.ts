import families from 'virtual:icon-names';
import type { IconId } from '#/sdk_model/common/icons_and_links';
import type { IconName } from './icon';

const names = new Set(
  families.flatMap((family) => {
    const [group, ...icons] = family.split(' ');
    return icons.map((icon) => `${group}/${icon}`);
  }),
);

/** The icon that the backend names, unless the app has none of that name. */
export function findIcon(id: Pick<IconId, 'iconGroup' | 'iconName'> | undefined): IconName | undefined {
  const name: IconName = `${id?.iconGroup}/${id?.iconName}`;
  return names.has(name) ? name : undefined;
}
