import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { onboardingService } from '@/model/account/onboardingService';
import { queryClient } from '@/http/queryClient';
import { DialogsContext } from '@/http/DialogsContext';
import { startI18n } from '@/i18n/i18n';
import { getRecaptchaToken } from '@/platform/recaptcha';
import JoinScreen from './JoinScreen';

jest.mock('@/platform/recaptcha', () => ({ getRecaptchaToken: jest.fn() }));

it('says why no session starts without a reCAPTCHA token', async () => {
  await startI18n('en');
  jest.mocked(getRecaptchaToken).mockRejectedValue(new Error('reCAPTCHA cannot be reached'));
  const startSession = jest.spyOn(onboardingService, 'startSession');
  const alert = jest.fn();
  const props = { route: { params: { code: 'G3A2K' } } } as ComponentProps<typeof JoinScreen>;
  render(
    <QueryClientProvider client={queryClient}>
      <DialogsContext value={{ alert, confirm: jest.fn(), prompt: jest.fn() }}>
        <JoinScreen {...props} />
      </DialogsContext>
    </QueryClientProvider>,
  );
  fireEvent.press(screen.getByText('Continue'));
  await waitFor(() =>
    expect(alert).toHaveBeenCalledWith(
      undefined,
      expect.objectContaining({ message: 'reCAPTCHA cannot be reached' }),
    ),
  );
  expect(startSession).not.toHaveBeenCalled();
  expect(screen.getByDisplayValue('G3A2K')).toBeTruthy();
});
