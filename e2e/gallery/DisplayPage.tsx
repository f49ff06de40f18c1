/*
 * Renders two gallery pages. One mixes display, layout, list and selection components, mostly with
 * fixed sample values, and the other stacks an empty state for each name in a list. The only state
 * sits in Selecting, which is kept apart so that DisplayPage itself can stay a plain expression
 * without hooks.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { View } from 'react-native';
import { Choice } from '@/ui/controls/Choice';
import { RadioOption } from '@/ui/controls/RadioOption';
import { ArcSpinner } from '@/ui/display/ArcSpinner';
import { AvatarGroup } from '@/ui/display/AvatarGroup';
import { DateBadge } from '@/ui/display/DateBadge';
import { EmptyState } from '@/ui/display/EmptyState';
import { LinkifiedText } from '@/ui/display/LinkifiedText';
import { AdjustableHeaderTitle } from '@/ui/header/AdjustableHeaderTitle';
import { LoadingIconButton } from '@/ui/header/LoadingIconButton';
import { Accordion } from '@/ui/layout/Accordion';
import { FormGroup } from '@/ui/layout/FormGroup';
import { FormLabel } from '@/ui/layout/FormLabel';
import { FormSection } from '@/ui/layout/FormSection';
import { FormValue } from '@/ui/layout/FormValue';
import { NoteItem } from '@/ui/layout/NoteItem';
import { SectionedList } from '@/ui/list/SectionedList';
import { Screen } from '@/ui/Screen';
import { DivisionSectionHeader } from '@/ui/selection/DivisionSectionHeader';
import { SelectAllRow } from '@/ui/selection/SelectAllRow';
import { TSLSelectableRow } from '@/ui/selection/TSLSelectableRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { LONG } from './LONG';

/**
 * Luxon counts months from 1, so DateTime.local(2024, 2, 9) is 9 February. The avatar group gets
 * five members with a max of 3, which puts it over its limit. The two accordions differ in
 * defaultOpened, so both starting states are on show. SectionedList sits in a View of height 200
 * to give it a bounded height inside a page that scrolls itself, and its middle section has no
 * rows, which puts an empty section between two filled ones.
 */
export const DisplayPage = () => (
  <Screen scroll backgroundColor={theme.colors.grey[100]} style={{ padding: 16, gap: 12 }}>
    <Selecting />
    <View style={{ flexDirection: 'row', gap: 16, alignItems: 'center' }}>
      <View style={{ width: 48, height: 48 }}>
        <ArcSpinner arcStrokeWidth={48} />
      </View>
      <DateBadge date={DateTime.local(2024, 2, 9)} />
      <AvatarGroup
        members={['A', 'B', 'C', 'D', 'E'].map((fName) => ({ _id: fName, fName }))}
        max={3}
        size={32}
      />
      <LoadingIconButton icon="material-community/check" label="Save" loading />
      <LoadingIconButton icon="material-community/check" label="Save" />
    </View>
    <LinkifiedText>
      Écrivez à jo@ex.org, appelez le 514-555-0134 ou lisez www.ex.org/plan. Merci !
    </LinkifiedText>
    <View style={{ backgroundColor: theme.colors.tintedGrey[700], padding: 12 }}>
      <AdjustableHeaderTitle tintColor={theme.colors.white}>
        Demandes de remplacement et d’échange
      </AdjustableHeaderTitle>
    </View>
    <FormSection title="Détails du quart de travail">
      <View style={{ flexDirection: 'row' }}>
        <FormGroup>
          <FormLabel>Équipe</FormLabel>
          <FormValue>Soins de nuit et urgences</FormValue>
        </FormGroup>
        <FormGroup>
          <FormLabel>Poste</FormLabel>
          <FormValue>Infirmière auxiliaire</FormValue>
        </FormGroup>
      </View>
    </FormSection>
    <Accordion headerContent={<Text weight="bold">Invitations envoyées</Text>} defaultOpened>
      <NoteItem
        title="Note de l’employé"
        note={LONG}
        iconName="material-community/alert"
        numberOfLines={2}
      />
    </Accordion>
    <Accordion headerContent={<Text weight="bold">Tâches</Text>}>
      <Text>{LONG}</Text>
    </Accordion>
    <View style={{ height: 200 }}>
      <SectionedList
        sections={[
          { header: 'Lundi', data: [{ name: 'Jour' }, { name: 'Nuit' }] },
          { header: 'Mardi', data: [] },
          { header: 'Mercredi', data: [{ name: 'Soir' }] },
        ]}
        renderItem={({ name }) => <Text>{name}</Text>}
        renderSectionHeader={(header) => <Text weight="bold">{header}</Text>}
      />
    </View>
  </Screen>
);

/**
 * Most of the statuses here are literals, so those controls keep their look whatever is pressed.
 * Only the two radio options and the selectable row follow state.
 */
function Selecting() {
  // setChosen is passed directly as onPress, so the argument an option calls it with becomes the
  // new choice. With 'b', the first comparison turns false and the second true, which keeps the
  // two options exclusive.
  const [chosen, setChosen] = useState('a');
  // Read only by TSLSelectableRow. The checkbox choices, the select-all row and the division
  // header flip it too, so pressing one of them shows up as a change in that row and not in the
  // control itself. The two radio choices have no handler.
  const [on, setOn] = useState(false);
  return (
    <View>
      <View style={{ flexDirection: 'row' }}>
        {(['checked', 'unchecked', 'indeterminate'] as const).map((status) => (
          <Choice
            key={status}
            kind="checkbox"
            status={status}
            label={status}
            onPress={() => setOn(!on)}
          />
        ))}
        <Choice kind="radio" status="checked" />
        <Choice kind="radio" status="unchecked" />
      </View>
      <RadioOption value="a" checked={chosen === 'a'} onPress={setChosen}>
        {LONG}
      </RadioOption>
      <RadioOption value="b" checked={chosen === 'b'} onPress={setChosen}>
        Autre
      </RadioOption>
      <SelectAllRow
        label="Tout sélectionner"
        selectionStatus="indeterminate"
        onSelectAll={() => setOn(!on)}
      />
      <DivisionSectionHeader selectionStatus="indeterminate" onPress={() => setOn(!on)}>
        Division des soins de longue durée
      </DivisionSectionHeader>
      <TSLSelectableRow item="x" isSelected={on} onSelect={() => setOn(!on)}>
        <Text style={{ flexShrink: 1 }}>{LONG}</Text>
      </TSLSelectableRow>
    </View>
  );
}

/**
 * Each name is passed on as the stats prop and also serves as the React key, so the entries must
 * stay distinct. EmptyStatesPage compares against 'conversations' literally, so renaming that
 * entry here alone would lose its title.
 */
const stats = [
  'unfilledShifts',
  'eventAssignmentsToApprove',
  'marketEventAssignmentsToApprove',
  'replacementAndSwapRequests',
  'leaveRequests',
  'availability',
  'announcements',
  'conversations',
  'planning',
];

/**
 * Every empty state gets a box of fixed height, because the boxes are stacked in a scrolling page
 * and have no screen of their own to fill. Nine names at 360 each make 3240 units, far more than a
 * phone shows at once. Only 'conversations' gets the title "Aucune conversation".
 */
export const EmptyStatesPage = () => (
  <Screen scroll>
    {stats.map((name) => (
      <View key={name} style={{ height: 360 }}>
        <EmptyState stats={name} title={name === 'conversations' ? 'Aucune conversation' : ''} />
      </View>
    ))}
  </Screen>
);
