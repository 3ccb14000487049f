import { useAppearance } from '#/platform/router/view';
import { Provide, scope, useScoped } from '#/platform/state-react';
import { HomeCubit } from '../logic/home_cubit';

const Home = scope<HomeCubit>();

/** What the backend has chosen for the passenger, each part in a section of its own. */
export default function HomeContent() {
  return (
    <Provide scope={Home} create={() => new HomeCubit()}>
      <Sections />
    </Provide>
  );
}

function Sections() {
  const home = useScoped(Home);
  useAppearance(() => void home.init());
  return null;
}
