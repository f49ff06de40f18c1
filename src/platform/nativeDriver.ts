/** Whether the system can run animations by itself. */
export const nativeDriver = true;
