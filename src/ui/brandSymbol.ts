/** The product's mark, a disc with a letter cut out of it, in a box of 24 by 24. */
export const brandSymbol =
  'M12 0a12 12 0 1 0 0 24 12 12 0 0 0 0-24zM8.1 4.6a1.6 1.6 0 0 1 3.2 0v3.5H17a1.6 1.6 0 0 1 0 3.2h-5.7V13a3.7 3.7 0 0 0 6.08 2.83a1.6 1.6 0 0 1 2.06 2.46A6.9 6.9 0 0 1 8.1 13v-1.7H5.6a1.6 1.6 0 0 1 0-3.2h2.5z';
