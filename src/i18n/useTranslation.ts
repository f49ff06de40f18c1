import { i18n } from './i18n';

const translation = { t: i18n.t, i18n };

/** For components. The language never changes while the app runs, so nothing is subscribed to. */
export const useTranslation = () => translation;
