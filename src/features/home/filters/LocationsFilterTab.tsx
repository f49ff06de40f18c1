import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocations } from '@/model/organisation/lists/useLocations';
import { useSubLocations } from '@/model/organisation/lists/useSubLocations';
import type { Location } from '@/model/organisation/Location';
import { sortByText } from '@/model/collections/sortByText';
import { useNameOf } from '@/model/organisation/useNameOf';
import { SelectableSectionList } from '@/ui/selection/SelectableSectionList';
import { toggleId } from '@/ui/selection/selectedIds';
import { useFilterContext } from './FilterContext';
import { LocationFilterItem } from './LocationFilterItem';
import { useDivideByTeams } from './useDivideByTeams';

const textOf = (location: Location) => location.getAbbreviationOrName();

/** Locations with the areas inside them. */
export function LocationsFilterTab() {
  const { t, i18n } = useTranslation();
  const nameOf = useNameOf();
  const { state, dispatch } = useFilterContext();
  const { selectedLocationIds, selectedSubLocationIds } = state;
  const [search, setSearch] = useState('');
  const divide = useDivideByTeams('location');
  const read = useLocations();
  const subLocations = sortByText(useSubLocations('all').subLocations, nameOf, i18n.language);
  const associated = new Set(state.associatedLocationIds);
  return (
    <SelectableSectionList
      // Other teams have others listed first.
      key={state.selectedTeamIds.join()}
      items={read.data}
      read={read}
      search={search}
      onSearch={setSearch}
      textOf={textOf}
      divide={(found) => divide(found, ({ _id }) => associated.has(_id), !!search)}
      allLabel={t('filters:allLocations')}
      selectedIds={selectedLocationIds}
      onChange={(ids) => dispatch({ type: 'SELECT', payload: { selectedLocationIds: ids } })}
      renderItem={(location, isSelected) => (
        <LocationFilterItem
          location={location}
          isLocationSelected={isSelected}
          subLocations={subLocations.filter(({ _id }) =>
            location.orderedSubLocationIds?.includes(_id),
          )}
          selectedSublocationIds={selectedSubLocationIds}
          onPressItem={(id) =>
            dispatch({
              type: 'SELECT',
              payload: {
                selectedLocationIds: toggleId(selectedLocationIds, id),
                selectedSubLocationIds: [],
              },
            })
          }
          onPressSubItem={({ _id }) =>
            dispatch({
              type: 'SELECT',
              payload: { selectedSubLocationIds: toggleId(selectedSubLocationIds, _id) },
            })
          }
        />
      )}
    />
  );
}
