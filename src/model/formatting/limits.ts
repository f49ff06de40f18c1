/**
 * Holds constants only; the megabyte is 1024 × 1024 bytes.
 */
export const COMPANY_DESC_MAX_LENGTH = 1500;
export const NUMBER_OF_BYTES_IN_MEGA_BYTE = 1_048_576;

export const CurrencyShortFormException = { BRL: 'R$', HKD: 'HK$' } as const;
