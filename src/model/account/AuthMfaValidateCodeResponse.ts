/*
 * Holds what a validated code gives back: the account and the tokens.
 */
import type { AuthTokens } from '@/http/tokenStore';
import { Account } from './Account';

export class AuthMfaValidateCodeResponse {
  /**
   * The key must match the field `account`, whose class it names.
   */
  static nested = { account: Account };

  account!: Account;
  tokens!: AuthTokens;
}
