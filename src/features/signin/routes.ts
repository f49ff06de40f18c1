import { LoginRoute } from '@/core/navigation/routes';

/** The parameters of the screens that lead into the app. */
export type LoginParams = {
  [LoginRoute.Login]:
    | {
        username?: string;
        /** The password was just changed. */
        passwordSuccess?: boolean;
      }
    | undefined;
};
