/*
 * Shows the picker sheets together with chips and avatars, all inside SignedIn. Pickers loads the
 * organisation lists through hooks and pairs each sheet with a tile that opens it. A single string
 * says which sheet is open, while the selections are kept apart from it, so closing a sheet loses
 * nothing. Chips and Avatars work on fixed samples.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useLocations } from '@/model/organisation/lists/useLocations';
import { useSkills } from '@/model/organisation/lists/useSkills';
import { useSubLocations } from '@/model/organisation/lists/useSubLocations';
import { useTeams } from '@/model/organisation/lists/useTeams';
import { useNameOf } from '@/model/organisation/useNameOf';
import { ValueTile } from '@/ui/controls/ValueTile';
import { Chip } from '@/ui/display/Chip';
import { Icon } from '@/ui/Icon';
import { Avatar } from '@/ui/people/Avatar';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Screen } from '@/ui/Screen';
import { DivisionTeamPickerBottomSheet } from '@/ui/selection/DivisionTeamPickerBottomSheet';
import { LocationPickerBottomSheet } from '@/ui/selection/LocationPickerBottomSheet';
import { SkillPickerBottomSheet } from '@/ui/selection/SkillPickerBottomSheet';
import { SubLocationPickerBottomSheet } from '@/ui/selection/SubLocationPickerBottomSheet';
import { TeamPickerBottomSheet } from '@/ui/selection/TeamPickerBottomSheet';
import { SignedIn } from './SignedIn';

const colors = ['primary', 'success', 'warning', 'neutral', 'error'] as const;
const variants = ['filled', 'standard', 'outlined'] as const;
/**
 * Given to chips that should look pressable or deletable while a press changes nothing.
 */
const none = () => undefined;

/**
 * The list hooks are called in Pickers and not here, so they run beneath SignedIn and not outside
 * it.
 */
export const PickersPage = () => (
  <SignedIn>
    <Screen scroll style={{ padding: 16, gap: 12 }}>
      <Pickers />
      <Chips />
      <Avatars />
    </Screen>
  </SignedIn>
);

/**
 * Each key becomes part of the tile title and of the name that the open and chosen states use. An
 * entry added here gets two tiles, a single and a multiple one, but the list its sheet needs must
 * also be merged into lists.
 */
const sheets = {
  teams: TeamPickerBottomSheet,
  skills: SkillPickerBottomSheet,
  locations: LocationPickerBottomSheet,
};

/**
 * Every sheet from the map receives all the lists and uses the same disabling rule: an _id ending
 * in 7 is disabled, so both 7 and 17 would be, but not 70.
 */
function Pickers() {
  // Holds the name of the open sheet. Each sheet compares it with its own distinct name, so two
  // can't be visible together, and one close function serves them all.
  const [open, setOpen] = useState('');
  // Selections by tile name; a name without an entry is read as an empty list. The sheets have
  // different item types, and never[] is assignable to each of them, so one record can serve all
  // three. The price is the cast where a new selection is stored.
  const [chosen, setChosen] = useState<Record<string, never[]>>({});
  const nameOf = useNameOf();
  // If two hooks return the same key, the later spread wins.
  const lists = { ...useTeams(), ...useSkills(), ...useLocations() };
  // Undefined while the list is empty, hence the optional access when its _id is passed to
  // useSubLocations. Sublocations are offered for this first location only.
  const [location] = lists.locations;
  const { subLocations } = useSubLocations(location?._id);
  const [subLocation, setSubLocation] = useState<(typeof subLocations)[number]>();
  // Used by the division picker alone and separate from the selections in chosen. When passed back
  // as initial ids, it is preceded by 'gone', an id that doesn't come from the chosen teams, so
  // the picker also has to cope with an id it may not find.
  const [teams, setTeams] = useState<typeof lists.teams>([]);
  const close = () => setOpen('');
  return (
    <View style={{ gap: 8 }}>
      {Object.entries(sheets).flatMap(([list, Sheet]) =>
        [false, true].map((multiple) => {
          // For the key teams this gives "teams" and then "several teams". The same string is the
          // React key, the title, the open marker and the key in chosen, so it must stay unique.
          const name = multiple ? `several ${list}` : list;
          const selected = chosen[name] ?? [];
          return (
            <View key={name}>
              <ValueTile
                arrow="down"
                title={name}
                label={selected.map(({ _id }) => _id).join(', ')}
                onPress={() => setOpen(name)}
              />
              <Sheet
                {...lists}
                visible={open === name}
                multiple={multiple}
                selected={selected}
                valueChanged={(items) => setChosen({ ...chosen, [name]: items as never[] })}
                onDismiss={close}
                getIsDisabled={({ _id }) => _id.endsWith('7')}
                disabledMessage="Le pointage est désactivé pour cette position"
              />
            </View>
          );
        }),
      )}
      <ValueTile
        arrow="down"
        title="sublocation"
        label={subLocation && nameOf(subLocation)}
        onPress={() => setOpen('sublocation')}
      />
      <SubLocationPickerBottomSheet
        visible={open === 'sublocation'}
        subLocations={subLocations}
        selected={subLocation}
        valueChanged={setSubLocation}
        onDismiss={close}
      />
      <ValueTile
        arrow="down"
        title="teams by division"
        label={teams.map(nameOf).join(', ')}
        onPress={() => setOpen('divisions')}
      />
      <DivisionTeamPickerBottomSheet
        visible={open === 'divisions'}
        initialSelectedTeamIds={['gone', ...teams.map(({ _id }) => _id)]}
        valueChanged={setTeams}
        onDismiss={close}
      />
    </View>
  );
}

/**
 * The crossed lists give 15 chips, and the three with a custom colour follow in a separate array,
 * so their shorter keys can't clash. Deleting doesn't remove the counting chip: each press raises
 * the number in its label.
 */
function Chips() {
  const [deleted, setDeleted] = useState(0);
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 6 }}>
      {variants.map((variant) =>
        colors.map((color) => (
          <Chip key={variant + color} {...{ variant, color }} startIcon="material-community/check">
            {color}
          </Chip>
        )),
      )}
      {variants.map((variant) => (
        <Chip key={variant} variant={variant} customColor="#0F766E" type="rounded" size="medium">
          Sur mesure
        </Chip>
      ))}
      <Chip onPressDelete={() => setDeleted(deleted + 1)}>{`Retiré ${deleted} fois`}</Chip>
      <Chip loading startIcon="material-community/check" endIcon="material-community/check">
        busy
      </Chip>
      <Chip onPress={none} disabled size="x-small" endIcon="material-community/chevron-down">
        x-small
      </Chip>
      <Chip onPressDelete={none}>Infirmière auxiliaire de nuit aux urgences</Chip>
      <Chip fullWidth onPress={none}>
        Infirmière auxiliaire de nuit aux urgences
      </Chip>
    </View>
  );
}

/**
 * The member samples differ in one or two respects each: size, an avatar version, an unknown id or
 * a missing last name.
 */
function Avatars() {
  // The base for the variants below. Properties written after the spread win, so the member with
  // _id 'gone' keeps the name Ana Roy.
  const ana = { _id: 'markets-0', fName: 'Ana', lName: 'Roy' };
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 }}>
      <MemberAvatar member={ana} />
      <MemberAvatar member={ana} size={32} />
      <MemberAvatar member={{ ...ana, avatarVersion: '1' }} />
      <MemberAvatar member={{ ...ana, _id: 'gone', avatarVersion: '1' }} size={33} />
      <MemberAvatar member={{ ...ana, lName: undefined }} size={24} />
      <Avatar showCircle={false}>
        <Icon name="custom/person-outline" size={32} />
      </Avatar>
      <Avatar size={48}>+12</Avatar>
    </View>
  );
}
