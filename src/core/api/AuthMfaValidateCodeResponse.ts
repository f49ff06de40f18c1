/*
 * Makes deserialize build account as an Account with working getters, while tokens stay plain
 * JSON.
 */
import type { AuthTokens } from '@/core/http/tokenStore';
import { Account } from './Account';

export class AuthMfaValidateCodeResponse {
  static nested = { account: Account };

  account!: Account;
  tokens!: AuthTokens;
}
