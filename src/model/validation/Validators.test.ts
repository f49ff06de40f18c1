import { DateTime, Duration } from 'luxon';
import { Validators } from './Validators';

const limit = DateTime.fromISO('2025-10-14T09:00', { zone: 'utc' });
const hours = (count: number) => Duration.fromObject({ hours: count });

type Check = (value: never) => unknown;

it.each<[string, Check, unknown[], unknown[]]>([
  ['required', Validators.required, [0, false, ' ', ['a']], ['', [], null, undefined]],
  ['requiredTrue', Validators.requiredTrue, [true], ['true', 1, undefined]],
  ['dateTime', Validators.dateTime, [limit, null], [DateTime.invalid('typed'), '2025-10-14']],
  ['min(0)', Validators.min(0), [0, '0', 'abc', '1.5', '', null], [-1, '-0.5']],
  ['min(0, false)', Validators.min(0, false), [0.1, '12abc'], [0, '0']],
  ['max(10)', Validators.max(10), [10, '10', 'abc', undefined], ['10.5', 11]],
  ['minLength(6)', Validators.minLength(6), ['', null, 'secret'], ['short']],
  ['maxLength(3)', Validators.maxLength(3), [null, 'abc'], ['abcd', [1, 2, 3, 4]]],
  ['minDateTime', Validators.minDateTime(limit), [limit, null], [limit.minus(1)]],
  ['maxDateTime', Validators.maxDateTime(limit), [limit, null], [limit.plus(1)]],
  [
    'minDuration',
    Validators.minDuration(hours(1)),
    [Duration.fromObject({ minutes: 60 }), undefined],
    [hours(0.5), hours(0)],
  ],
  ['minDuration, longer', Validators.minDuration(hours(1), false), [hours(2)], [hours(1)]],
  ['maxDuration, shorter', Validators.maxDuration(hours(1), false), [hours(0)], [hours(1)]],
  ['a pattern text', Validators.pattern('[0-9]+'), ['12', ''], ['12a']],
  ['a pattern expression', Validators.pattern(/[0-9]+/g), ['12a', 'b1', 'c2'], ['a']],
  ['no pattern', Validators.pattern(), ['anything'], []],
  [
    'rangeValidator',
    Validators.rangeValidator,
    [[3, 5], [0, 3], [], { from: 0, to: 0 }],
    [[5, 3], { from: 3 }, { from: 3, to: 2 }, null, ''],
  ],
  [
    'fileExtension',
    Validators.fileExtension(['jpg', 'readme']),
    [{ name: 'Photo.JPG' }, { name: 'README' }, null],
    [{ name: 'photo.png' }, {}],
  ],
  ['fileType', Validators.fileType(['image/png']), [{ type: 'image/png' }, null], [{}]],
  ['maxFileSize', Validators.maxFileSize(100), [{ size: 100 }, undefined], [{ size: 101 }]],
  [
    'fileListMaxSize',
    Validators.fileListMaxSize(100),
    [[{ size: 60 }, { size: 60 }], undefined],
    [[{ size: 60 }, { size: 101 }]],
  ],
  ['hexColorValidator', Validators.hexColorValidator(), ['#fff', '#12ab34'], ['', '#ffff']],
  [
    'email',
    Validators.email,
    [
      '',
      'a@b.co',
      "o'neil.x+y@hr.4you.example.co.uk",
      'Ann <ann@mail.org>',
      `x@${'a'.repeat(63)}.ca`,
    ],
    [
      'ann@mail',
      'ann@-mail.org',
      'ann@mail.o',
      'ann@mail.org.1',
      'ann',
      '@mail.org',
      'a'.repeat(300),
    ],
  ],
  [
    'passwordSOC2',
    Validators.passwordSOC2,
    ['Abcdef1!', 'aB3 defgh', '\\Abcdef1'],
    ['', undefined, 'Abcde1!', 'Abcdefghijk1', 'abcdef1!', 'ABCDEF1!', 'Abcdefg!', 'Abcdef1!é'],
  ],
  ['passwordMatch', Validators.passwordMatch('a'), ['a'], ['A', '', undefined]],
])('%s tells valid values from others', (_, validator, valid, invalid) => {
  const isValid = (value: unknown) => validator(value as never) === undefined;
  expect(valid.filter((value) => !isValid(value))).toEqual([]);
  expect(invalid.filter(isValid)).toEqual([]);
});

it('tells what a message needs', () => {
  expect(Validators.minLength(6)('four')).toEqual({
    minlength: { requiredLength: 6, actualLength: 4 },
  });
  expect(Validators.minDateTime(limit)(limit.minus(1))).toEqual({
    minDateTime: { minDateTime: 'Oct 14, 2025' },
  });
  expect(Validators.minDuration(Duration.fromObject({ minutes: 90 }))(hours(1))).toEqual({
    minDuration: { minDuration: 1.5, allowEqual: true },
  });
  expect(Validators.fileExtension(['jpg', 'png'])({ name: 'a.PDF' })).toEqual({
    fileExtension: { allowedExtensions: 'jpg, png', actualExtension: 'pdf' },
  });
  expect(Validators.pattern('^a+')('b')).toEqual({
    pattern: { requiredPattern: '^a+$', actualValue: 'b' },
  });
});
