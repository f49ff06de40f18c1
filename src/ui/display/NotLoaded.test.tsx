import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { HttpError } from '@/http/HttpError';
import { startI18n } from '@/i18n/i18n';
import { NotLoaded } from './NotLoaded';

beforeAll(() => startI18n('en'));

it.each([
  ['tries again what has failed', 500, 'Refresh', true, true],
  ['leads back from a record that no longer exists', 404, 'Back', true, true],
  ['tries again where there is no way back', 404, 'Refresh', true, false],
  ['leaves the screen around a list open', 404, 'Refresh', false, true],
])('%s', (_, status, name, leadsBack, canGoBack) => {
  const goBack = jest.fn();
  const refresh = jest.fn();
  const navigation = { canGoBack: () => canGoBack, goBack };
  render(
    <NavigationContext
      value={navigation as unknown as ComponentProps<typeof NavigationContext>['value']}
    >
      <NotLoaded error={new HttpError('', status, {})} refresh={refresh} leadsBack={leadsBack} />
    </NavigationContext>,
  );
  fireEvent.press(screen.getByRole('button', { name }));
  expect(name === 'Back' ? goBack : refresh).toHaveBeenCalledTimes(1);
});
