import { useEffect, useEffectEvent, useRef } from 'react';
import { Illustration } from '#/design_system/widgets/icons/illustration';

export type Movement = {
  /** The name of an illustration. */
  picture: string;
  /** Milliseconds from the first to the last moment. */
  duration: number;
  /** The part of it after which the picture waits. */
  pauseAt: number;
};

type Props = Movement & {
  /** Lets it move on to its end. */
  isLeaving: boolean;
  onFinished: () => void;
};

const arrival: Keyframe[] = [
  { translate: '120% 0', easing: 'cubic-bezier(0.1, 0.8, 0.2, 1)' },
  { translate: '0 0', offset: 0.35 },
  { translate: '0 -4px', offset: 0.6, easing: 'ease-in-out' },
  { translate: '0 0' },
];
const departure: Keyframe[] = [
  { translate: '0 0', easing: 'cubic-bezier(0.7, 0, 0.9, 0.4)' },
  { translate: '-120% 0' },
];

/** Comes in like a train, waits, and leaves when it may. */
export function MovingPicture({ picture, duration, pauseAt, isLeaving, onFinished }: Props) {
  const box = useRef<HTMLDivElement>(null);
  const arriving = useRef<Animation>(undefined);
  const end = useEffectEvent(onFinished);

  const move = (frames: Keyframe[], part: number) => {
    const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
    return box.current!.animate(isStill ? [] : frames, { duration: isStill ? 0 : duration * part, fill: 'both' });
  };
  const arrive = useEffectEvent(() => move(arrival, pauseAt));
  const leave = useEffectEvent(() => move(departure, 1 - pauseAt));

  useEffect(() => {
    arriving.current = arrive();
    return () => arriving.current!.cancel();
  }, []);

  useEffect(() => {
    if (!isLeaving) return;
    let isOver = false;
    void (async () => {
      await arriving.current!.finished;
      if (!isOver) await leave().finished;
      if (!isOver) end();
    })().catch(() => {}); // cancelled with the page
    return () => {
      isOver = true;
    };
  }, [isLeaving]);

  return (
    <div ref={box}>
      <Illustration name={picture} />
    </div>
  );
}
