import { LoaderBar } from '#/design_system/widgets/components/loader_bar';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import css from './preview_file_button.module.css';

type Props = {
  name: string;
  mediaType: string;
  /** Its size in words. */
  size: string;
  /** The address of the picture, once it is here. */
  preview?: string | undefined;
  downloading?: boolean;
  onPress: () => void;
};

const icons = {
  pdf: 'NavigationAndAction/pdf',
  image: 'NavigationAndAction/images',
  other: 'NavigationAndAction/paperclip',
} as const;

/** A file that was sent, to be opened. */
export function PreviewFileButton({ name, mediaType, size, preview, downloading = false, onPress }: Props) {
  const kind = mediaType.includes('pdf') ? 'pdf' : mediaType.includes('image/') ? 'image' : 'other';
  return (
    <button type="button" className={css.file} aria-busy={downloading} onClick={onPress}>
      {kind === 'image' && preview && <img src={preview} alt="" />}
      <span className={css.row}>
        <Icon name={icons[kind]} size={20} label={kind} />
        <span className={css.name}>{name}</span>
        <small>
          <Spoken as={`, ${size}, ${i18n('external_link_srLabel')}`}>{size}</Spoken>
        </small>
      </span>
      <LoaderBar loading={downloading} />
    </button>
  );
}
