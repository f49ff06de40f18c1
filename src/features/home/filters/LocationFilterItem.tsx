import { StyleSheet, View } from 'react-native';
import type { Location } from '@/model/organisation/Location';
import type { SubLocation } from '@/model/organisation/SubLocation';
import { useNameOf } from '@/model/organisation/useNameOf';
import { Collapsible } from '@/ui/layout/Collapsible';
import { FilterRow } from './FilterRow';

interface Props {
  location: Location;
  isLocationSelected: boolean;
  subLocations: readonly SubLocation[];
  selectedSublocationIds: readonly string[];
  onPressItem: (locationId: string) => void;
  onPressSubItem: (subLocation: SubLocation) => void;
}

/** A location, and its areas as soon as it or one of them is selected. */
export function LocationFilterItem({
  location,
  isLocationSelected,
  subLocations,
  selectedSublocationIds,
  onPressItem,
  onPressSubItem,
}: Props) {
  const nameOf = useNameOf();
  const isPart = subLocations.some(({ _id }) => selectedSublocationIds.includes(_id));
  const status = isPart ? 'indeterminate' : isLocationSelected ? 'checked' : 'unchecked';
  return (
    <View>
      <FilterRow
        status={status}
        icon="material/location-on"
        onPress={() => onPressItem(location._id)}
      >
        {location.getAbbreviationOrName()}
      </FilterRow>
      <Collapsible in={status !== 'unchecked'}>
        <View style={styles.parts}>
          {subLocations.map((subLocation) => (
            <FilterRow
              key={subLocation._id}
              status={selectedSublocationIds.includes(subLocation._id) ? 'checked' : 'unchecked'}
              onPress={() => onPressSubItem(subLocation)}
            >
              {nameOf(subLocation)}
            </FilterRow>
          ))}
        </View>
      </Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({ parts: { paddingStart: 32 } });
