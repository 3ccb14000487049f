/*
 * Shows a tour of six stops inside a sheet and closes that sheet after the last one. At most two
 * stops are rendered: the one shown and, during a slide, the one leaving, which is inert until an
 * animation ends. A stop moves on in two ways: its progress control asks for a slide at once,
 * while its button goes through the departure hook, which is also told when the picture has
 * finished.
 */
import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { useDeparture } from '#/ostrelo/shared/tutorial/departure';
import { type Movement, MovingPicture } from '#/ostrelo/shared/tutorial/moving_picture';
import { TutorialContent } from '#/ostrelo/shared/tutorial/tutorial_template';
import { useClose } from '#/platform/router/view';
import { TutorialModalRouter } from '../tutorial_pages';
import css from './tutorial_screen.module.css';

/**
 * The order here is the order of the tour. Each texts value completes two translation keys, so
 * buy_tickets reads tutorial_buy_tickets_title and tutorial_buy_tickets_description; both must
 * exist for a new stop.
 */
const tour = [
  { texts: 'buy_tickets', picture: 'tickets', duration: 7000, pauseAt: 0.7 },
  { texts: 'more_than_train', picture: 'route', duration: 6000, pauseAt: 0.7 },
  { texts: 'experience', picture: 'coffee', duration: 6000, pauseAt: 0.55 },
  { texts: 'help', picture: 'help', duration: 7000, pauseAt: 0.7 },
  { texts: 'dark_theme', picture: 'bulb', duration: 6000, pauseAt: 0.75 },
  { texts: 'thanks', picture: 'enjoy', duration: 7000, pauseAt: 0.75 },
] as const;
/**
 * With six stops this is 5, both the index of the closing stop and the count that progress shows.
 */
const last = tour.length - 1;

/** Leads through what the app can do, one page after the other. */
export default function TutorialScreen() {
  const close = useClose(TutorialModalRouter);
  const [shown, setShown] = useState(0);
  /** The page that makes room for the one shown. */
  const [gone, setGone] = useState<number>();

  // Sliding on from stop 2 sets gone to 2 and shown to 3, so both are rendered. Without a slide
  // gone is cleared, and stop 3 appears alone with no data-moves.
  function goOn(isSliding: boolean) {
    if (shown === last) return close();
    setGone(isSliding ? shown : undefined);
    setShown(shown + 1);
  }

  return (
    <Page title={i18n('tutorial_modal_title')} isFilled>
      <div className={css.tour} aria-live="polite">
        {tour.map(
          (stop, index) =>
            (index === shown || index === gone) && (
              <div
                key={stop.texts}
                className={css.stop}
                data-moves={gone === undefined ? undefined : index === gone ? 'out' : 'in'}
                inert={index === gone}
                onAnimationEnd={() => setGone(undefined)}
              >
                <Stop {...stop} position={index} onNext={goOn} />
              </div>
            ),
        )}
      </div>
    </Page>
  );
}

type Props = Movement & {
  texts: (typeof tour)[number]['texts'];
  position: number;
  onNext: (isSliding: boolean) => void;
};

function Stop({ texts, position, onNext, ...movement }: Props) {
  const { isLeaving, press, finish } = useDeparture(onNext);
  return (
    <TutorialContent
      title={i18n(`tutorial_${texts}_title`)}
      description={i18n(`tutorial_${texts}_description`)}
      picture={<MovingPicture {...movement} isLeaving={isLeaving} onFinished={finish} />}
      progress={position < last ? { position, count: last, onPress: () => onNext(true) } : undefined}
    >
      <Button action={press}>{position < last ? i18n('proceed') : i18n('close')}</Button>
    </TutorialContent>
  );
}
