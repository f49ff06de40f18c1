import { timeZone } from './locale';

it('follows the device into another zone', () => {
  const { resolvedOptions } = Intl.DateTimeFormat.prototype;
  const settings = jest.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions');
  const zoneIn = (place: string) => {
    settings.mockImplementation(function (this: Intl.DateTimeFormat) {
      return { ...resolvedOptions.call(this), timeZone: place };
    });
    return timeZone();
  };
  expect([zoneIn('America/Toronto'), zoneIn('Europe/Paris')]).toEqual([
    'America/Toronto',
    'Europe/Paris',
  ]);
});
