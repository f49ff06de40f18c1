import { Linking } from 'react-native';
import { openMap as openOnPhone } from './openMap';
import { openMap as openInBrowser } from './openMap.web';

const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

it.each([
  [openOnPhone, 45.5, 'geo:45.5,-73.5?q=45.5,-73.5(1%20Quay%20%26%20Co)'],
  [openOnPhone, undefined, 'geo:0,0?q=1%20Quay%20%26%20Co'],
  [openInBrowser, 45.5, 'https://www.openstreetmap.org/?mlat=45.5&mlon=-73.5#map=17/45.5/-73.5'],
  [openInBrowser, undefined, 'https://www.openstreetmap.org/search?query=1%20Quay%20%26%20Co'],
])(
  'shows the point, or looks for the address where none is known',
  async (openMap, latitude, url) => {
    await openMap({ address: '1 Quay & Co', latitude, longitude: -73.5 });
    expect(open).toHaveBeenLastCalledWith(url);
  },
);
