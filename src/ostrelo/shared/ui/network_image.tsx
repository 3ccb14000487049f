import { type ReactNode, useEffect, useState } from 'react';
import css from './network_image.module.css';

type Props = {
  address: string;
  /** Said by screen readers; a picture that only decorates has none. */
  label?: string;
  fit?: 'cover' | 'contain';
  /** For pictures that only this passenger may see. */
  headers?: Readonly<Record<string, string>> | undefined;
  /** Stands there until the picture does. */
  placeholder?: ReactNode;
  /** Stands there when the picture can't be had. */
  fallback?: ReactNode;
};

/** A picture from the network; it fills the box around it. */
export function NetworkImage({ address, label = '', fit = 'cover', headers, placeholder, fallback }: Props) {
  const file = useFile(address, headers);
  const [state, setState] = useState<{ address: string; isLoaded: boolean }>();
  const isSettled = state?.address === address;
  if (file === 'failed' || (isSettled && !state.isLoaded)) return fallback;
  return (
    <span className={css.box}>
      {!isSettled && placeholder}
      {file && (
        <img
          src={file}
          alt={label}
          loading="lazy"
          decoding="async"
          className={css.image}
          data-fit={fit}
          onLoad={() => setState({ address, isLoaded: true })}
          onError={() => setState({ address, isLoaded: false })}
        />
      )}
    </span>
  );
}

/** The browser sends no headers of the app's along with a picture: such a one is fetched before. */
function useFile(address: string, headers: Props['headers']): string | undefined {
  const [file, setFile] = useState<string>();

  useEffect(() => {
    if (!headers) return;
    const request = new AbortController();
    let blob: string | undefined;
    fetch(address, { headers, signal: request.signal })
      .then((answer) => (answer.ok ? answer.blob() : Promise.reject(new Error(answer.statusText))))
      .then((picture) => setFile((blob = URL.createObjectURL(picture))))
      .catch(() => request.signal.aborted || setFile('failed'));
    return () => {
      request.abort();
      if (blob) URL.revokeObjectURL(blob);
    };
  }, [address, headers]);

  return headers ? file : address;
}
