import { AxiosError, type AxiosResponse } from 'axios';
import { bodyOf, isNotFound, isRefusal, isWithoutAnswer, toHttpError } from './HttpError';

const bytes = (text: string) => Uint8Array.from(Buffer.from(text)).buffer;

it.each([
  ['an error', { message: 'No such report', errorCode: 7 }, 'No such report'],
  ['an error in place of a file', bytes('{"message": "No such report"}'), 'No such report'],
  ['half a file', bytes('%PDF'), ''],
])('takes its message from %s', (_, data, message) => {
  const response = { status: 404, data } as AxiosResponse;
  const failure = new AxiosError('', '', undefined, undefined, response);
  expect(toHttpError(failure)).toMatchObject({ status: 404, message });
});

it.each(['404 page not found', '<html>', bytes('Not Found')])(
  'takes %p for no answer of the service',
  (data) => {
    const response = { status: 404, data } as AxiosResponse;
    const error = toHttpError(new AxiosError('', '', undefined, undefined, response));
    expect([isWithoutAnswer(error), isRefusal(error), isNotFound(error)]).toEqual([
      true,
      false,
      false,
    ]);
  },
);

it('takes no page for an answer', () => {
  expect(() => bodyOf({ data: '<!doctype html>' } as AxiosResponse)).toThrow();
});
