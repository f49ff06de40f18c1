import * as Sentry from '@sentry/react-native';
import { startCrashReports } from './crashReports';

jest.mock('@sentry/react-native', () => ({ init: jest.fn() }));

it('reports nothing that belongs to a person', () => {
  startCrashReports('https://key@reports.example/1', 'PROD');
  const { beforeSend } = jest.mocked(Sentry.init).mock.calls[0]?.[0] ?? {};
  const texts = [
    'Cannot open tandro://open?destination=join&accessCode=SECRET',
    'No account of SECRET@lafleur.example at +1-514-555-0199',
    'Refused Bearer SECRET.eyJhbGciOiJIUzI1NiJ9',
    'Wrong code=SECRET or 123456',
  ];
  const report = beforeSend?.(
    {
      type: undefined,
      message: texts[0],
      exception: { values: texts.map((value) => ({ type: 'Error', value })) },
      request: { url: 'https://api.example/v1/session?code=SECRET' },
      breadcrumbs: [
        { category: 'console', message: 'GET v1/session {"status":500}' },
        { category: 'console', message: texts[1], data: { arguments: [texts[1]] } },
        { type: 'http', data: { url: 'https://api.example/v1/onboarding/session/SECRET' } },
      ],
    },
    {},
  );
  const sent = JSON.stringify(report);
  expect(sent).not.toMatch(/SECRET|0199|123456|eyJ/);
  expect(sent).toContain('Cannot open');
  expect(report).toMatchObject({ breadcrumbs: [{ message: 'GET v1/session {"status":500}' }, {}] });
});
