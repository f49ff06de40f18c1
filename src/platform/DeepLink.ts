/** The parameters of a link into the app. */
export type DeepLink = {
  /** An address to open outside the app. */
  external_url?: string;
  /** Where it leads; `action` is the stronger name for the same. */
  destination?: string;
  action?: string;
  objectId?: string;
  /** The company that it belongs to. */
  groupId?: string;
  userName?: string;
  code?: string;
  accessCode?: string;
  /** Epoch milliseconds of a week's first day. */
  detail?: string;
};

/** Other addresses come the same way, such as the answers of sign-in pages: those lead nowhere. */
export function readDeepLink(
  parameters: Record<string, unknown> | null | undefined,
): DeepLink | undefined {
  const link = Object.fromEntries(
    Object.entries(parameters ?? {}).filter(([, value]) => typeof value === 'string'),
  ) as DeepLink;
  return link.external_url || link.action || link.destination ? link : undefined;
}
