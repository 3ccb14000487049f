import { afterEach, expect, test, vi } from 'vitest';
import { Bloc, Cubit, debounce, droppable, restartable, sequential, type Transformer, ValueCubit } from './state';

afterEach(() => void vi.unstubAllGlobals());

class Counter extends Cubit<{ count: number }> {
  set = (count: number) => this.emit({ count });
}

test('every listener hears of all states in their order, whatever another one does', () => {
  const errors: unknown[] = [];
  vi.stubGlobal('reportError', (error: unknown) => errors.push(error));
  const counter = new Counter({ count: 0 });
  counter.listen(({ count }) => {
    if (count === 1) counter.set(2);
    throw new Error(`at ${count}`);
  });
  const heard: number[][] = [];
  const stop = counter.listen(({ count }, previous) => heard.push([previous!.count, count]));
  counter.set(1);
  counter.set(2);
  stop();
  counter.set(3);
  counter.close();
  counter.set(4);
  expect(heard).toEqual([
    [0, 1],
    [1, 2],
  ]);
  expect(errors).toHaveLength(3);
  expect(counter.state).toEqual({ count: 3 });
});

class Asked {
  constructor(readonly name: string) {}
}
class Answers extends Bloc<Asked, string> {
  readonly begun: string[] = [];
  constructor(transformer?: Transformer) {
    super('');
    this.on(
      Asked,
      async ({ name }, emit) => {
        this.begun.push(name);
        await new Promise((resolve) => setTimeout(resolve, name === 'a' ? 30 : 10));
        emit(this.state + name);
      },
      transformer,
    );
  }
}

test.each([
  ['start at once', undefined, 'abc', 'bca'],
  ['wait for each other', sequential, 'abc', 'abc'],
  ['are left out while one is handled', droppable, 'a', 'a'],
  ['end the one before', restartable, 'abc', 'c'],
  ['wait until no more come', debounce({ duration: 20 }), 'c', 'c'],
])('events can %s', async (_, transformer, begun, state) => {
  const answers = new Answers(transformer);
  for (const name of 'abc') answers.add(new Asked(name));
  await vi.waitFor(() => expect(answers.state).toBe(state));
  expect(answers.begun.join('')).toBe(begun);
});

test('a value stays in sight while it is fetched again, and behind a failure', async () => {
  class Trip extends ValueCubit<string> {
    fetch = (value?: string) =>
      this.perform(async (ticket) => {
        await this.perform(async () => {}, ticket);
        if (!value) throw new Error('offline');
        this.emit({ kind: 'value', value, refreshing: true });
      });
  }
  const trip = new Trip();
  const kinds: string[] = [];
  trip.listen((state) => kinds.push(state.kind));
  await trip.fetch('Lyon');
  expect(trip.state).toEqual({ kind: 'value', value: 'Lyon', refreshing: false });
  await expect(trip.fetch()).rejects.toThrow('offline');
  expect(trip.state).toMatchObject({ kind: 'error', previous: { kind: 'value', value: 'Lyon' }, refreshing: false });
  expect(kinds[0]).toBe('pending');
});
