import { PreviewFileButton } from './preview_file_button';

const go = () => {};
const picture =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 28 10"><rect width="28" height="10" fill="teal"/></svg>';

export const Pdf = () => (
  <PreviewFileButton name="justificatif.pdf" mediaType="application/pdf" size="132 Ko" onPress={go} />
);
export const Downloading = () => (
  <PreviewFileButton
    name="attestation-de-voyage-2026.doc"
    mediaType="text/doc"
    size="1,2 Mo"
    onPress={go}
    downloading
  />
);
export const Picture = () => (
  <PreviewFileButton name="quai.jpg" mediaType="image/jpeg" size="2 Mo" preview={picture} onPress={go} />
);
