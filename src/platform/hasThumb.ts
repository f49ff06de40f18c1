/** Whether the screen is touched, so that what lies beside it can be swiped in. */
export const hasThumb = true;
