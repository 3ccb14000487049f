import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { ContentLoader } from './content_loader';
import { Loader } from './loader';
import { LoaderBar } from './loader_bar';
import { OverlayLoader } from './overlay_loader';

export const Dots = () => (
  <div style={{ padding: 16 }}>
    <Loader />
  </div>
);

export const Bar = () => <LoaderBar loading />;

export const Overlay = () => (
  <div style={{ position: 'relative', padding: 24 }}>
    Un contenu qui attend
    <OverlayLoader />
  </div>
);

export function Content() {
  const [loading, setLoading] = useState(false);
  return (
    <>
      <Button action={() => setLoading(!loading)}>Recharger</Button>
      <ContentLoader loading={loading}>
        <p>Premier billet</p>
        <p>Deuxième billet</p>
        <p>Troisième billet</p>
      </ContentLoader>
      <ContentLoader loading={loading} keep>
        <p>Ici, rien ne bouge</p>
        <p>autour du contenu.</p>
      </ContentLoader>
    </>
  );
}

export const Waiting = () => <ContentLoader loading />;
