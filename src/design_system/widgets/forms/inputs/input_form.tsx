import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import { Submitting } from '#/design_system/widgets/forms/button';
import { useRunning } from '#/design_system/widgets/utils/running';
import css from './input_form.module.css';

type Field = {
  /** Brings what was entered into its final form. */
  tidy: () => void;
  /** Shows what is wrong, and tells whether nothing is. */
  judge: () => boolean;
};

const Fields = createContext(new Set<Field>());

type Props = {
  id?: string;
  children: ReactNode;
  /** Called when no field is wrong; until its promise is over, the button that submits shows a loader. */
  onSubmit: () => void | Promise<void>;
};

/** Judges its fields when it is submitted, and only then; the first wrong one gets the focus. */
export function InputForm({ id, children, onSubmit }: Props) {
  const [fields] = useState(() => new Set<Field>());
  const [submitting, run] = useRunning();
  // Tidying up changes the values that the owner submits.
  const latest = useRef(onSubmit);
  useLayoutEffect(() => {
    latest.current = onSubmit;
  });

  function submit(form: HTMLFormElement) {
    flushSync(() => fields.forEach(({ tidy }) => tidy()));
    let isRight = true;
    flushSync(() => fields.forEach(({ judge }) => (isRight = judge() && isRight)));
    if (isRight) return void run(latest.current);
    const wrong = form.querySelector<HTMLElement>('[aria-invalid="true"]')!;
    const control = wrong.querySelector('input') ?? wrong;
    control.focus({ preventScroll: true });
    control.scrollIntoView({ block: 'nearest' });
  }

  return (
    <form
      id={id}
      noValidate
      className={css.form}
      onSubmit={(event) => {
        event.preventDefault();
        if (!submitting) submit(event.currentTarget);
      }}
    >
      <Fields value={fields}>
        <Submitting value={submitting}>{children}</Submitting>
      </Fields>
    </form>
  );
}

type Judged = {
  /** What is wrong with the value, or nothing. */
  validate: () => string | undefined;
  tidy?: () => void;
  /** What the owner found wrong; it is shown until the field is judged again. */
  error?: string | undefined;
};

/** Makes a component a field of the form around it. Gives the problem to show, and a way to show another. */
export function useField({
  validate,
  tidy,
  error,
}: Judged): [problem: string | undefined, show: (problem?: string) => void] {
  const fields = use(Fields);
  const [problem, show] = useState(error);
  const [given, setGiven] = useState(error);
  if (given !== error) {
    setGiven(error);
    if (error) show(error);
  }

  const tidyUp = useEffectEvent(() => tidy?.());
  const judge = useEffectEvent(() => {
    const found = validate();
    show(found);
    return !found;
  });
  useEffect(() => {
    const field: Field = { tidy: () => tidyUp(), judge: () => judge() };
    fields.add(field);
    return () => void fields.delete(field);
  }, [fields]);
  return [problem, show];
}
