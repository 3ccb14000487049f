import css from './web_frame.module.css';

type Props = {
  title: string;
  address: string;
  /** Hears of each page of this origin that the frame comes to; no other can be read. */
  onArrive?: ((address: string) => void) | undefined;
};

/** A web page inside the app. The browser's back goes through its pages first; it cannot lead the app away. */
export const WebFrame = ({ title, address, onArrive }: Props) => (
  <iframe
    className={css.frame}
    title={title}
    src={/^https?:$/.test(new URL(address, location.href).protocol) ? address : undefined}
    sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
    onLoad={({ currentTarget }) => {
      const shown = addressOf(currentTarget);
      if (shown) onArrive?.(shown);
    }}
  />
);

function addressOf({ contentWindow }: HTMLIFrameElement): string | undefined {
  try {
    return contentWindow?.location.href;
  } catch {
    return undefined; // of another origin
  }
}
