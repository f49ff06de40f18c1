import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Circle, Marker } from 'react-native-maps';
import { Icon } from '../Icon';
import type { Coordinates, MapRegion } from './getMapRegionForCoordinates';

export type Place = Required<Coordinates> & {
  icon: string;
  color: string;
  /** Of the circle around it, in metres. */
  radius?: number;
  /** Its tip shows the place, not its middle. */
  isPin?: boolean;
};

export interface PlacesMapProps {
  /** Where the map opens; from then on the person moves it. */
  region: MapRegion;
  places: readonly Place[];
}

const SIZE = 24;

export const PlacesMap = ({ region, places }: PlacesMapProps) => (
  <MapView initialRegion={region} pitchEnabled={false} style={styles.map}>
    {places.map(({ icon, color, radius, isPin, ...place }) => (
      <Fragment key={icon}>
        {!!radius && (
          <Circle center={place} radius={radius} strokeColor={color} fillColor={`${color}4D`} />
        )}
        <Marker
          coordinate={place}
          anchor={{ x: 0.5, y: isPin ? 1 : 0.5 }}
          // The same for iPhones.
          centerOffset={{ x: 0, y: isPin ? -SIZE / 2 : 0 }}
        >
          <Icon name={icon} size={SIZE} color={color} />
        </Marker>
      </Fragment>
    ))}
  </MapView>
);

const styles = StyleSheet.create({ map: { flex: 1 } });
