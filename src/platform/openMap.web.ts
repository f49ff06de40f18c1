import type { Place } from './openMap';
import { openOutside } from './openOutside';

const MAP = 'https://www.openstreetmap.org';

export const openMap = ({ address, latitude, longitude }: Place): Promise<void> =>
  openOutside(
    latitude && longitude
      ? `${MAP}/?mlat=${latitude}&mlon=${longitude}#map=17/${latitude}/${longitude}`
      : `${MAP}/search?query=${encodeURIComponent(address)}`,
  );
