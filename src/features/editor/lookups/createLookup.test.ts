import { createFormStore } from '@/ui/form/formStore';
import { createLookup, type LookupState } from './createLookup';

/** A form whose place is asked about; the test gives the answers. */
function open(known: { isAnswered?: boolean } = {}) {
  const form = createFormStore({
    initialValues: { place: 'a', note: '', answer: '' },
    onSubmit: () => undefined,
  });
  const asked: { place: string; resolve: () => void; reject: (error: Error) => void }[] = [];
  const states: LookupState[] = [];
  const lookup = createLookup(form, {
    questionOf: ({ place }) => place || undefined,
    ask: (place: string) =>
      new Promise<string>((resolve, reject) => {
        asked.push({ place, resolve: () => resolve(`about ${place}`), reject });
      }),
    apply: (answer) => form.setFieldValues({ answer }),
    onState: (state) => states.push(state),
    ...known,
  });
  form.subscribe(lookup.follow);
  lookup.follow();
  return {
    asked,
    lookup,
    form,
    state: () => states.at(-1),
    places: () => asked.map(({ place }) => place),
    answer: () => form.getState().values.answer,
  };
}
const settled = () => new Promise(setImmediate);

it('applies only what is said about the present values, in whatever order answers come', async () => {
  const { form, asked, places, answer } = open();
  form.setFieldValues({ place: 'b' });
  form.setFieldValues({ note: 'typed' });
  expect(places()).toEqual(['a', 'b']);
  asked[1]?.resolve();
  await settled();
  asked[0]?.resolve();
  await settled();
  expect(answer()).toBe('about b');

  // There and back: what shows is still right.
  form.setFieldValues({ place: 'c' });
  form.setFieldValues({ place: 'b' });
  asked[2]?.resolve();
  await settled();
  expect([places(), answer()]).toEqual([['a', 'b', 'c'], 'about b']);
});

it('asks nothing about values that were answered before, or that say too little', () => {
  const { form, places } = open({ isAnswered: true });
  form.setFieldValues({ place: '' });
  expect(places()).toEqual([]);
});

it('lets a save wait for the last answer, and ask again after a failure', async () => {
  const { form, asked, lookup, answer } = open();
  asked[0]?.reject(new Error('Gone'));
  await settled();
  form.setFieldValues({ note: 'typed' });
  expect(asked).toHaveLength(1);

  const failing = lookup.settle();
  asked[1]?.reject(new Error('Still gone'));
  await expect(failing).rejects.toThrow('Still gone');

  const saving = lookup.settle();
  form.setFieldValues({ place: 'b' });
  asked[2]?.resolve();
  await settled();
  expect(answer()).toBe('');
  asked[3]?.resolve();
  await saving;
  expect(answer()).toBe('about b');
});

it('says why there is no answer, and asks again when it is told to', async () => {
  const { asked, lookup, state, answer } = open();
  expect(state()).toEqual({ isLoading: true, error: null });
  const error = new Error('Gone');
  asked[0]?.reject(error);
  await settled();
  expect(state()).toEqual({ isLoading: false, error });
  lookup.retry();
  expect(state()).toEqual({ isLoading: true, error: null });
  asked[1]?.resolve();
  await settled();
  lookup.retry();
  expect([asked.length, state(), answer()]).toEqual([
    2,
    { isLoading: false, error: null },
    'about a',
  ]);
});
