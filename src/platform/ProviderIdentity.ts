/** What Google and Apple tell about a person; names and address are "" when they keep them. */
export type ProviderIdentity = {
  idToken: string;
  email: string;
  givenName: string;
  familyName: string;
};
