import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useAppConfigContext } from '@/startup/AppConfigContext';

/** What is written about a shift on the job portal, and where it stands there. */
export function useMarketShiftUtils() {
  const { language } = useTranslation().i18n;
  const { formatHourlyWages } = useLocalization();
  const { marketplaceUrl } = useAppConfigContext();
  return {
    getFormattedHourlyWages: formatHourlyWages,
    /** Nothing in builds that know of no job portal. */
    getMarketplaceUrl: (marketRequestId?: string) =>
      marketplaceUrl && marketRequestId
        ? `${marketplaceUrl}/${language}/shifts/details/${encodeURIComponent(marketRequestId)}`
        : marketplaceUrl,
  };
}
