import { i18n } from '@/i18n/i18n';
import { roundNumber } from './roundNumber';

/** "37.5h", in French "37,5h". */
export const formatHours = (hours: number, decimals = 2): string =>
  `${i18n.writeNumber(roundNumber(hours, decimals))}${i18n.t('formats.duration.tokens.hour')}`;
