import { Suspense } from 'react';
import { NotLoaded } from '../display/NotLoaded';
import { lazyScreen } from '../lazyScreen';
import type { PlacesMapProps } from './PlacesMap';

/** The bundler would have an imported style sheet fetched at the start of the app. */
const loadStyle = () =>
  new Promise((onload, onerror) => {
    const link = { rel: 'stylesheet', href: '/leaflet.css', onload, onerror };
    document.head.append(Object.assign(document.createElement('link'), link));
  });

const LeafletMap = lazyScreen(async () => {
  const [module] = await Promise.all([import('./LeafletMap'), loadStyle()]);
  return module;
});

export const PlacesMap = (props: PlacesMapProps) => (
  <Suspense fallback={<NotLoaded />}>
    <LeafletMap {...props} />
  </Suspense>
);
