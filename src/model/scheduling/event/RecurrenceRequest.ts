/** How far an action on a recurring shift reaches. The service offers it, and it goes back as it came. */
export type RecurrenceRequest = {
  andTheFollowing?: boolean;
  /** The whole series. */
  all?: boolean;
  /** Where the following ones end, if the person chose an end. */
  toDate?: number;
};

/** A scope that the service offers for an action. */
export type RecurrenceOption = {
  text: string;
  disabled: boolean;
  warning?: string;
  /** Without it the scope cannot be chosen. */
  request?: RecurrenceRequest;
};
