import { Validators } from './Validators';
import { ValidatorsBuilder } from './ValidatorsBuilder';

const { required, email, minLength, maxLength, min } = Validators;

const builder = new ValidatorsBuilder({
  required: 'Required',
  email: 'No address',
  minlength: ({ requiredLength }) => `At least ${requiredLength}`,
  min: ({ min: limit, allowEqual }) => `${allowEqual ? 'From' : 'Above'} ${limit}`,
});

it.each([
  ['the first of the builder’s order, not of the rules', 'ab', [minLength(6), email], 'No address'],
  ['made from what the error tells', 0, [min(0, false)], 'Above 0'],
  ['absent for an error without a text', 'red', [Validators.hexColorValidator()], undefined],
  ['absent without rules', '', [], undefined],
])('the message is %s', (_, value, validators, expected) => {
  expect(builder.validate({ field: value }, { field: validators }).field).toBe(expected);
});

it('lets a form replace the text of the first error, for one field or for all', () => {
  const schema = { name: [required, email], mail: [required, email], note: [minLength(6), email] };
  const result = builder.validate({ name: '', mail: '', note: 'ab' }, schema, {
    customErrorMessages: { required: 'Fill it in', email: 'Not reached for the note' },
    errorMessagesOverrides: { name: { required: 'Who are you?' } },
  });
  expect(result).toEqual({ name: 'Who are you?', mail: 'Fill it in', note: 'No address' });
});

it('follows nested records and lists', () => {
  const schema = {
    address: { city: [required], line: [required] },
    answers: builder.array({ text: [required] }, [required]),
    breaks: builder.array({ minutes: [min(5)] }),
    extra: { text: [required] },
  };
  const values = {
    address: { city: '', line: '1 Main St' },
    answers: [],
    breaks: [{ minutes: 10 }, { minutes: 1 }],
  };
  expect(builder.validate(values, schema)).toEqual({
    address: { city: 'Required' },
    answers: 'Required',
    breaks: [undefined, { minutes: 'From 5' }],
  });
  expect(builder.validatePartial(values, ['address'], schema)).toEqual({
    address: { city: 'Required' },
  });
  expect(builder.validate(undefined, schema)).toEqual({});
});

it('keeps the order of the first failing rule when errors are merged', () => {
  const errors = builder.mergeErrors([null, maxLength(1)('ab'), required(''), maxLength(0)('ab')]);
  expect(Object.keys(errors ?? {})).toEqual(['maxlength', 'required']);
  expect(errors?.maxlength).toEqual({ requiredLength: 0, actualLength: 2 });
});
