/** Somebody else's service, such as a sign-in provider's, could not be reached. */
export class Unreachable extends Error {}
