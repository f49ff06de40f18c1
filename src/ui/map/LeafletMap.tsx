import {
  circle,
  divIcon,
  layerGroup,
  map as createMap,
  type Map,
  marker,
  tileLayer,
} from 'leaflet';
import { type CSSProperties, useCallback, useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { useTranslation } from '@/i18n/useTranslation';
import { MAP_TILES_URL } from '@/startup/config';
import { Icon } from '../Icon';
import { theme } from '../theme';
import type { Place, PlacesMapProps } from './PlacesMap';

const SIZE = 24;
const attribution =
  '© <a href="https://www.openstreetmap.org/copyright" target="_blank" rel="noreferrer">OpenStreetMap</a>';

/** Only browsers have it. */
export default function LeafletMap({ region, places }: PlacesMapProps) {
  const { t } = useTranslation();
  const [map, setMap] = useState<Map>();
  const [first] = useState(region);
  // React would open the map anew whenever this function changed.
  const open = useCallback(
    (frame: HTMLDivElement) => {
      const { latitude, longitude, latitudeDelta, longitudeDelta } = first;
      const opened = createMap(frame, { zoomControl: false }).fitBounds([
        [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
        [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
      ]);
      opened.attributionControl.setPrefix(false);
      tileLayer(MAP_TILES_URL, { attribution, maxZoom: 19 }).addTo(opened);
      setMap(opened);
      const sizes = new ResizeObserver(() => opened.invalidateSize());
      sizes.observe(frame);
      return () => {
        sizes.disconnect();
        setMap(undefined);
        opened.remove();
      };
    },
    [first],
  );

  return (
    <div ref={open} role="region" aria-label={t('event:detail.location')} style={style}>
      {map && places.map((place) => <PlaceLayer key={place.icon} map={map} {...place} />)}
    </div>
  );
}

function PlaceLayer({
  map,
  latitude,
  longitude,
  radius,
  icon,
  color,
  isPin,
}: Place & { map: Map }) {
  const [html] = useState(() => document.createElement('div'));
  useEffect(() => {
    const middle = SIZE / 2;
    const still = { interactive: false, keyboard: false };
    const layer = layerGroup().addTo(map);
    marker([latitude, longitude], {
      ...still,
      icon: divIcon({
        html,
        className: '',
        iconSize: [SIZE, SIZE],
        iconAnchor: [middle, isPin ? SIZE : middle],
      }),
    }).addTo(layer);
    if (radius)
      circle([latitude, longitude], {
        ...still,
        radius,
        color,
        weight: 1,
        fillOpacity: 0.3,
      }).addTo(layer);
    return () => {
      layer.remove();
    };
  }, [map, html, latitude, longitude, radius, color, isPin]);
  return createPortal(<Icon name={icon} size={SIZE} color={color} />, html);
}

const style: CSSProperties = {
  flex: 1,
  // The map's own layers stay among themselves.
  isolation: 'isolate',
  backgroundColor: theme.colors.grey[100],
};
