/** More than fits on a line. */
export const LONG =
  'Votre demande de remplacement sera envoyée à tous les employés disponibles qui remplissent les critères de ce quart de travail.';
