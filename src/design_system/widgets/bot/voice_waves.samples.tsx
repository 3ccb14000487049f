import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { VoiceWaves } from './voice_waves';

export const BotVocalWaves = () => {
  const [talking, setTalking] = useState(false);
  return (
    <>
      <VoiceWaves talking={talking} />
      <Button action={() => setTalking(!talking)}>Parler</Button>
    </>
  );
};
