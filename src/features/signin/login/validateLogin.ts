import { i18n } from '@/i18n/i18n';
import { usernameValidator } from '@/ui/form/validators';

export type LoginValues = { emailOrPhone: string; password: string };

/** One error at a time: the password is looked at once the user name is one. */
export function validateLogin({ emailOrPhone, password }: LoginValues): Partial<LoginValues> {
  if (!emailOrPhone || usernameValidator(emailOrPhone))
    return { emailOrPhone: i18n.t('login:formErrors.username') };
  return password ? {} : { password: i18n.t('login:formErrors.empty') };
}
