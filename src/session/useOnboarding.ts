import { useMutation } from '@tanstack/react-query';
import type { InvitedPerson } from '@/model/account/endpoints';
import { onboardingService } from '@/model/account/onboardingService';
import { useShowError } from './useShowError';

type Invitation = { accessCode: string };

/** The road by which a new employee joins a company with an access code. */
export function useOnboarding() {
  const startSession = useMutation({
    mutationKey: ['onboarding-start-session'],
    mutationFn: ({ accessCode, token }: Invitation & { token: string }) =>
      onboardingService.startSession(accessCode, token),
    onError: useShowError(),
  });
  const availableEmail = useMutation({
    mutationKey: ['onboarding-validate-email'],
    mutationFn: ({ accessCode, email }: Invitation & { email: string }) =>
      onboardingService.availableEmail(accessCode, email),
  });
  const availablePhone = useMutation({
    mutationKey: ['onboarding-validate-phone'],
    mutationFn: ({ accessCode, phone }: Invitation & { phone: string }) =>
      onboardingService.availablePhone(accessCode, phone),
  });
  const validateAccount = useMutation({
    mutationKey: ['onboarding-validate-account'],
    mutationFn: ({ accessCode, ...person }: Invitation & InvitedPerson) =>
      onboardingService.validateAccount(accessCode, person),
  });
  const linkAccount = useMutation({
    mutationKey: ['onboarding-link-account'],
    mutationFn: ({ accessCode }: Invitation) => onboardingService.linkAccount(accessCode),
  });

  return {
    startSession: startSession.mutateAsync,
    isLoadingStartSession: startSession.isPending,
    availableEmail: availableEmail.mutateAsync,
    availablePhone: availablePhone.mutateAsync,
    validateAccount: validateAccount.mutateAsync,
    isLoadingValidateAccount: validateAccount.isPending,
    linkAccount: linkAccount.mutateAsync,
  };
}
